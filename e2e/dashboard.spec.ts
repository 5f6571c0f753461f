import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { PASSCODE, setPasscode, signIn, signInAs } from './signIn';

const SPEND = '**/customer-api/v2/spend*';
const PLAN = 'GET /customer-api/customer-plan';
const DEBIT_CARD = 'GET /customer-api/card-detail';
const OVERDUE = 'GET /customer-api/transactiondetail';
const RETURNS = 'POST /customer-api/returns';

/** Leaves the dashboard and comes back, which makes the app fetch its content again. */
async function leaveAndReturn(page: Page) {
  await page.getByRole('tab', { name: 'Help' }).click();
  await page.getByRole('tab', { name: 'Shop' }).click();
}

const openPush = (page: Page, id: string, params?: object) => {
  const notification = { notificationId: id, title: 'Varbo', additionalData: { action: { id, params } } };
  return page.evaluate(`varbo.openPush(${JSON.stringify(notification)})`);
};

test.describe('in the UK', () => {
  test.use({ locale: 'en-GB' });

  test('banners appear and disappear with their causes, and a dismissed banner never comes back', async ({
    page,
    backEnd,
  }) => {
    test.slow();
    const nextMonth = new Date();
    nextMonth.setMonth(nextMonth.getMonth() + 1, 1);
    const [year, month] = nextMonth.toISOString().split('-');
    const card = { cardType: 'visa', cardNumber: '1111', cardExpDate: `${month}${year?.slice(2)}` };
    await backEnd.tell('faults', { call: DEBIT_CARD, status: 200, body: { data: card } });
    await signIn(page);
    const dismiss = page.getByRole('button', { name: 'Dismiss' });
    const cardBanner = page.getByText('Your payment card expires soon');
    const friendBanner = page.getByText('Refer a friend to Varbo');
    await expect(cardBanner).toBeVisible();
    await expectAccessible(page);
    await dismiss.focus();
    await page.keyboard.press('Enter');
    await expect(friendBanner).toBeInViewport({ ratio: 1 });
    await expect(cardBanner).toBeHidden();
    await dismiss.focus();
    await page.keyboard.press('Enter');
    await expect(friendBanner).toBeHidden();

    await setPasscode(page);
    await page.reload();
    await expect(page.getByText('Enter your passcode')).toBeVisible();
    await page.keyboard.type(PASSCODE);
    await expect(page.getByText('Available credit limit')).toBeVisible();

    const tab = page.getByRole('tab', { name: 'In-Store' });
    await backEnd.tell('faults', {
      call: PLAN,
      times: 1,
      status: 200,
      body: { data: { idvRequired: true } },
    });
    await leaveAndReturn(page);
    await expect(page.getByText('Almost there')).toBeVisible();
    // The storefront can't be used by mouse, keyboard or screen reader.
    await expect(tab).toBeHidden();
    await page.getByRole('button', { name: 'Add now' }).click();
    // The back end asked for the identity check only once, so by now nothing is left to do.
    await seeScreen(page, 'AllDone');
    const owed = { totalOverdueAmount: 42.5, currency: 'GBP' };
    await backEnd.tell('faults', { call: OVERDUE, times: 1, status: 200, body: { data: owed } });
    await page.getByRole('button', { name: 'Start Shopping' }).click();
    await expect(page.getByText('clear your balance of £42.50')).toBeVisible();
    await expect(tab).toBeVisible();
    await page.getByRole('button', { name: 'Pay now' }).click();
    await seeScreen(page, 'UpcomingPurchases');
    // The notification leads to the dashboard, whatever is open.
    await openPush(page, 'open-storefront-page');
    await seeScreen(page, 'Dashboard');
    await expect(page.getByText('Overdue payments')).toBeHidden();
    await expect(friendBanner).toBeHidden();
  });

  test('a blocked dashboard leads to help, and nowhere else', async ({ page }) => {
    await signInAs(page, 'dev');
    await expect(page.getByText('Account on hold')).toBeVisible();
    await expectAccessible(page);
    await page.mouse.click(195, 600);
    await seeScreen(page, 'Dashboard');
    await page.getByRole('button', { name: 'More' }).click();
    const help = page.getByRole('dialog', { name: 'Help centre' });
    await expect(help.frameLocator('iframe').getByText('Your account is on hold')).toBeVisible();
    await help.getByRole('button', { name: 'Close' }).click();
    await expect(help).toBeHidden();
  });

  test('a failed call is made again on a return, and notifications open their screens', async ({ page }) => {
    await page.route(SPEND, (route) => route.abort());
    await signIn(page);
    await expect(page.getByTestId('loading-placeholder-available-balance')).toBeVisible();
    await page.unroute(SPEND);
    await leaveAndReturn(page);
    await expect(page.getByText('Available credit limit')).toBeVisible();

    await openPush(page, 'handle-upgrade-account', { defaultExposure: '900' });
    await seeScreen(page, 'OpenBankingCreditIncreased');
    await openPush(page, 'open-open-banking-modal');
    await seeScreen(page, 'OpenBankingConnectAccount');
  });

  test.describe('on a new phone with a wallet', () => {
    test.use({ hasWallet: true, isNewPhone: true });

    test('only one dialog opens at a time', async ({ page }) => {
      await signInAs(page, 'kate');
      await expect(page.getByRole('dialog')).toHaveCount(1);
      await page.getByRole('button', { name: 'Not right now' }).click();
      await expect(page.getByText('Please link a new debit card')).toBeVisible();
      await expect(page.getByRole('dialog')).toHaveCount(1);
      await page.getByRole('button', { name: 'Remind me later' }).click();
      await expect(page.getByRole('heading', { name: 'Varbo with Apple Pay' })).toBeVisible();
    });
  });
});

test.describe('in the US', () => {
  test.use({ locale: 'en-US' });

  test('an expired debit card can be updated, and a new limit shows over the dashboard', async ({ page }) => {
    await signInAs(page, 'umar');
    await expect(page.getByText('Payment card expired')).toBeVisible();
    await openPush(page, 'handle-upgrade-account', { defaultExposure: '900' });
    await expect(page.getByRole('dialog')).toContainText('$900');
    await page.getByRole('button', { name: 'Shop Now' }).click();
    await page.getByRole('button', { name: 'Update' }).click();
    await seeScreen(page, 'UpdatedCard');
    await openPush(page, 'open-open-banking-modal');
    await seeScreen(page, 'PlaidStart');
  });
});

test.describe('a customer on a new phone', () => {
  test.use({ locale: 'en-GB', isNewPhone: true });

  test('enables the login by Face ID, and says which purchase each refund belongs to', async ({
    page,
    backEnd,
  }) => {
    await signInAs(page, 'rosa');
    const dialog = page.getByRole('dialog');
    await expectAccessible(page);
    await dialog.getByRole('button', { name: 'Enable Face ID' }).dblclick();
    await expect(dialog).toContainText('Where would you like it to go?');
    const available = page.getByRole('button', { name: /^Available credit limit/, includeHidden: true });
    const before = await available.innerText();

    const press = (name: string) => dialog.getByRole('button', { name }).dblclick();
    const choose = async (refund: string, shop: RegExp) => {
      await expect(dialog.getByRole('heading')).toContainText(refund);
      await dialog.getByRole('radio', { name: shop }).click();
      await press('Next');
    };
    await choose('Fellside Kit return', /^Alder & Wren/);
    // No purchase is left for the refund from Alder & Wren, so the app asks about the next refund.
    await expect(dialog.getByRole('heading')).toContainText('Stridewell return');
    await expectAccessible(page);
    await press('Previous');
    await choose('Fellside Kit return', /^Fellside Kit/);
    await choose('Alder & Wren return', /^Alder & Wren/);
    await choose('Stridewell return', /^Stridewell/);
    await expect(dialog.getByRole('heading')).toHaveText('Returns £117.50');
    await expectAccessible(page);
    await backEnd.tell('faults', { call: RETURNS, status: 500, times: 1 });
    await press('Do it');
    await expect(page.getByText('Oops, something went wrong')).toBeVisible();
    await press('Do it');
    await expect(dialog).toBeHidden();
    await expect(available).not.toHaveText(before);
  });
});

test.describe('a customer who needs more time to pay', () => {
  test.use({ locale: 'en-GB' });

  test('reads about snoozing, signs for it and is told that it is ready', async ({ page }) => {
    await signInAs(page, 'mina');
    await page.getByRole('tab', { name: 'Purchases' }).click();
    await page.getByRole('button', { name: 'Unlock Snooze' }).click();
    const sheet = page.getByRole('dialog', { name: /Introducing Snooze/ });
    await expect(sheet).toBeVisible();
    await expectAccessible(page);
    await sheet.getByRole('button', { name: 'View agreement' }).dblclick();
    await seeScreen(page, 'RCAAgreementTerms');
    await page.getByRole('button', { name: 'Sign and agree' }).click();
    await expect(page.getByText("You're ready to snooze")).toBeVisible();
    await seeScreen(page, 'Dashboard');
  });
});
