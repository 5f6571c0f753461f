import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { enterCode, logIn, openSignIn } from './signIn';

const UNLOCK = 'POST /customer-api/unlock-purchase';

async function enter(page: Page, email: string) {
  await openSignIn(page);
  await logIn(page, email);
  await enterCode(page);
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test.describe('a voucher', () => {
  test.use({ locale: 'en-US', permissions: ['clipboard-read', 'clipboard-write'] });

  test('is copied for the shop once the customer has agreed to the loan and enabled the card', async ({
    page,
    backEnd,
  }) => {
    await enter(page, 'olivia@varbo.example');
    await page.getByRole('button', { name: 'Trundle Cases', exact: true }).first().click();
    await page.getByRole('button', { name: /^Pay over 6 weeks/ }).click();
    await press(page, 'Continue');
    await expectAccessible(page);
    await press(page, 'Continue');
    await press(page, '3 Vouchers found');

    const drawer = page.getByRole('dialog', { name: 'Trundle Cases Vouchers' });
    const enableCard = drawer.getByRole('button', { name: 'Enable card' });
    await drawer.getByText('Loan Agreement').click();
    await seeScreen(page, 'LoanAgreementTerms');
    await press(page, 'Back');
    await press(page, '3 Vouchers found');
    await expect(enableCard).toBeDisabled();
    await drawer.getByRole('checkbox', { name: /^I have reviewed/ }).press('Space');
    await drawer.getByRole('checkbox', { name: /^20% off selected lines/ }).press('Space');
    await expectAccessible(page);

    await backEnd.tell('faults', { call: UNLOCK, status: 400, times: 1 });
    await enableCard.click();
    await expect(page.getByText('Oops, something went wrong')).toBeVisible();
    await seeScreen(page, 'RetailerAnywhere');

    const shop = page.waitForEvent('popup');
    await press(page, '3 Vouchers found');
    await enableCard.click();
    const till = await shop;
    expect(await till.evaluate(() => navigator.clipboard.readText())).toBe('TRUNDL10');
    await till.getByRole('button', { name: 'Buy for 60.00' }).click();
    await expect(till.getByText('Thank you!')).toBeVisible();

    await expect(page.getByRole('button', { name: 'Copy TRUNDL10' })).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Finished shopping?');
    await seeScreen(page, 'Dashboard');
  });
});

test.describe('in Ireland', () => {
  test.use({ locale: 'en-IE' });

  test('a customer has to sign the agreement before a purchase with a fee', async ({ page }) => {
    await enter(page, 'niamh@varbo.example');
    await page.getByRole('button', { name: 'Handset Harbour', exact: true }).first().click();
    await page.getByRole('button', { name: /^Pay over 6 weeks/ }).click();
    await press(page, 'Continue');
    await press(page, '3 Vouchers found');
    await page.getByRole('dialog').getByRole('button', { name: 'Enable card' }).click();
    await seeScreen(page, 'RCAAgreementTerms');
    await press(page, 'Back');
    await seeScreen(page, 'RetailerAnywhere');

    await press(page, 'Enable card');
    const shop = page.waitForEvent('popup');
    await press(page, 'Sign and agree');
    await expect((await shop).getByText('Welcome to Handset Harbour')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Finished shopping?' })).toBeVisible();
  });
});

/** Pulls the page of a purchase down, which refreshes it. */
async function pullDown(page: Page) {
  const { x, y } = (await page.getByTestId('retailer-main-section').boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 100, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 100, y + 120, { steps: 5 });
  await page.mouse.up();
}

/** Waits for the next unlock, and gives what its request asks for. */
const nextUnlock = async (page: Page) =>
  (await page.waitForRequest((request) => request.url().endsWith('/unlock-purchase'))).postDataJSON();

test.describe('auto billing', () => {
  test.use({ locale: 'en-US' });

  test('can be switched off for a single purchase, and later switched on for all new ones', async ({
    page,
    backEnd,
  }) => {
    test.slow();
    const payOverSixWeeks = page.getByRole('button', { name: /^Pay over 6 weeks/ });
    const agreement = page.getByRole('checkbox', { name: /^I have reviewed/ });
    await enter(page, 'riley@varbo.example');
    await backEnd.tell('faults', { call: 'GET /customer-api/retailer/{id}', status: 500, times: 1 });
    await page.getByRole('button', { name: 'Handset Harbour', exact: true }).first().click();
    await press(page, 'Try again');
    await expect(payOverSixWeeks).toContainText('$1.50 fee');
    await payOverSixWeeks.click();
    await expect(page.getByText('50% held at checkout*')).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Continue' }).press('Enter');
    // A second press right away does nothing on the next page, which nobody can have read yet.
    await page.keyboard.press('Enter');
    await page.getByRole('switch', { name: 'Auto billing enabled' }).click();
    await page.getByText('Auto Billing terms').click();
    await expect(
      page.frameLocator('[title="Auto billing terms"]').getByText('Revoking this authorization.'),
    ).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Back');
    await pullDown(page);
    await expect(page.getByRole('switch', { name: 'Auto billing disabled' })).toBeVisible();
    await press(page, 'Continue');
    await agreement.click();

    const shop = page.waitForEvent('popup');
    const unlock = nextUnlock(page);
    await page.getByRole('button', { name: 'Enable card' }).dblclick();
    expect((await unlock).signatures).toEqual([
      { agreementType: 'US_LOAN_AGREEMENT', version: expect.any(String) },
    ]);
    await (await shop).getByRole('button', { name: 'Buy for 60.00' }).click();
    await expect((await shop).getByText('Thank you!')).toBeVisible();

    // The purchase has been made, so the next one begins with nothing chosen.
    await expect(page.getByRole('button', { name: 'Finished shopping?' })).toBeVisible();
    await pullDown(page);
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await page.evaluate("varbo.setFlag('autobilling-master-toggle', true)");
    await payOverSixWeeks.click();
    await press(page, 'Continue');
    await page.getByRole('button', { name: /^Disable for all new purchases/ }).click();
    await expectAccessible(page);
    await backEnd.tell('faults', { call: 'POST /customer-api/v3/setting', status: 500, times: 1 });
    await press(page, 'Continue');
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await page.getByRole('button', { name: /^Enable for all new purchases/ }).click();
    await press(page, 'Continue');
    await agreement.click();
    await press(page, 'Back');
    await expect(page.getByText('Auto Billing is ENABLED')).toBeVisible();
    await press(page, 'Continue');
    const next = nextUnlock(page);
    await press(page, 'Enable card');
    expect((await next).signatures).toEqual([
      { agreementType: 'US_CPA', version: '2.0.0' },
      { agreementType: 'US_LOAN_AGREEMENT', version: expect.any(String) },
    ]);
  });
});

test.describe('Varbo Anywhere', () => {
  test.use({ locale: 'en-US', hasWallet: true });

  test('pays in a store from the phone’s wallet, once the card has been added to it', async ({
    page,
    backEnd,
  }) => {
    const olivia = 'olivia@varbo.example';
    await enter(page, olivia);
    await press(page, 'Skip For Now');
    await press(page, 'Varbo Anywhere');
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await page.getByRole('button', { name: /^In store/ }).click();
    await expectAccessible(page);
    await press(page, 'Continue');
    await page.getByRole('button', { name: /^Pay it all now/ }).click();
    await press(page, 'Continue');
    await press(page, 'Add to Apple Wallet');
    await press(page, 'Add card');
    await press(page, 'Start shopping');

    await backEnd.tell('faults', { call: UNLOCK, loseAnswer: true, times: 1 });
    await press(page, 'Pay with Apple Pay');
    await expect(page.getByText('simply tap and pay with Apple Pay')).toBeVisible();
    await expectAccessible(page);
    await backEnd.tell('card-payments', { emailId: olivia, amount: 12, retailerName: 'Corner Shop' });
    await pullDown(page);
    await expect(page.getByText('Where would you like to pay?')).toBeVisible();
  });
});

test.describe('a link to a shop', () => {
  test.use({ locale: 'en-GB' });

  test('opens it with nothing chosen yet, whatever the customer chose at the shop before', async ({
    page,
    backEnd,
  }) => {
    const openLink = (path: string) => page.evaluate(`varbo.openLink('com.payvarbo.app://${path}')`);
    const chooseLoan = async () => {
      await page.getByRole('button', { name: /^Pay over 6 weeks/ }).click();
      await press(page, 'Continue');
    };
    await enter(page, 'felix@varbo.example');
    await seeScreen(page, 'Dashboard');
    await openLink('retailer/1112');
    await chooseLoan();
    await expect(page.getByText('Engraved cases cannot be returned.')).toBeVisible();

    const action = { id: 'open-retailer-page', params: { retailerId: 1038 } };
    const notification = { notificationId: '1', title: 'Varbo', additionalData: { action } };
    await page.evaluate(`varbo.openPush(${JSON.stringify(notification)})`);
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await expectAccessible(page);
    await page.getByRole('button', { name: /^Pay now/ }).click();
    await press(page, 'Continue');

    await backEnd.tell('faults', { call: UNLOCK, status: 400, times: 1 });
    await press(page, 'Enable card');
    await expect(page.getByText('Oops, something went wrong')).toBeVisible();
    const unlock = nextUnlock(page);
    const shop = page.waitForEvent('popup');
    await press(page, 'Enable card');
    expect(await unlock).toMatchObject({ retailerId: 1038, varboNow: true });
    await expect((await shop).getByText('Welcome to Handset Harbour')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Finished shopping?' })).toBeVisible();

    await openLink('retailer/1112');
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await openLink('retailer_list?sort=popularity');
    await page.getByRole('button', { name: /^Wristworthy/ }).click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /^Pay now/ })
      .click();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.goBack();
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await chooseLoan();
    await expect(page.getByText('Engraved cases cannot be returned.')).toBeVisible();
  });
});

test.describe('on a small phone', () => {
  test.use({ locale: 'en-US', viewport: { width: 320, height: 568 } });

  test('customers see the fee before they agree to the loan, even below a banner', async ({ page }) => {
    await enter(page, 'olivia@varbo.example');
    await seeScreen(page, 'Dashboard');
    await page.evaluate("varbo.openLink('com.payvarbo.app://retailer/1038')");
    await page.getByRole('button', { name: /^Pay over 6 weeks/ }).click();
    await press(page, 'Continue');
    await press(page, 'Continue');
    await expect(page.getByRole('checkbox', { name: /^I have reviewed/ })).toBeVisible();
    await expect(page.getByTestId('basket-banner')).toBeInViewport();
    await expect(page.getByText('+ $1.50 fee')).toBeInViewport({ ratio: 1 });
  });
});
