import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { setAway } from './setAway';
import { enterCode, logIn, openSignIn } from './signIn';

const UNLOCK = 'POST /customer-api/unlock-purchase';
const SPEND = 'GET /customer-api/v2/spend';
const PRODUCTS = 'GET /customer-api/v1/customers/purchases/products';
const RETAILER = 'GET /customer-api/retailer/{id}';
/** This customer has signed the credit agreement. */
const FELIX = 'felix@varbo.example';
/** Felix has bought here before, but not last. */
const PATINA_HOUSE = 1218;

test.use({ locale: 'en-GB' });

test.beforeEach(async ({ page }) => {
  await openSignIn(page);
  await logIn(page, FELIX);
  await enterCode(page);
});

/** Chooses to pay over six weeks at a shop that has vouchers and costs no fee. */
async function chooseShop(page: Page) {
  await page.getByRole('button', { name: 'Trundle Cases', exact: true }).first().click();
  await page.getByRole('button', { name: /Pay over 6 weeks/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('the fee at a shop shows before the customer can go on, even if it loads slowly or fails to load', async ({
  page,
  backEnd,
}) => {
  const openLink = (path: string) => page.evaluate(`varbo.openLink('com.payvarbo.app://${path}')`);
  const shop = page.getByRole('button', { name: /^Handset Harbour.*£1.50 fee/ });
  const drawer = page.getByRole('dialog', { name: 'How do you want to pay?' });
  const overSixWeeks = drawer.getByRole('button', { name: /^Pay over 6 weeks.*£1.50 fee/ });
  await seeScreen(page, 'Dashboard');
  await openLink('retailer_list?sort=popularity');
  await expect(shop).toBeVisible();
  await backEnd.tell('faults', { call: SPEND, status: 500, times: 1 });
  await shop.dblclick();
  await expect(overSixWeeks).toBeDisabled();
  await page.goBack();
  await expect(drawer).toBeHidden();

  await backEnd.tell('faults', { call: PRODUCTS, delay: 1000, times: 1 });
  await shop.click();
  await expect(drawer.getByTestId('ecj-sheet-loading-placeholder')).toBeVisible();
  await expect(overSixWeeks).toBeEnabled();
  await expectAccessible(page);
  await openLink('retailer/12');
  await seeScreen(page, 'RetailerAnywhere');
  await expect(drawer).toBeHidden();

  await openLink('retailer_list?sort=popularity');
  await shop.click();
  await overSixWeeks.click();
  await drawer.getByRole('button', { name: 'Continue' }).click();
  await seeScreen(page, 'ECJEnableCard');
  await expect(page.getByTestId('payment-details-how-you-pay-section')).toContainText('£1.50 fee');
  await page.goBack();
  await expect(shop).toBeVisible();
});

/** Runs in the page, which then opens other pages only during a press, as in Safari. */
function holdPagesBack() {
  const { open } = window;
  const isPress = () => ['click', 'submit'].includes(window.event?.type ?? '');
  window.open = (...page) => (isPress() ? open(...page) : null);
}

test('the card enables itself after a while, and then pays in the shop', async ({ page, backEnd }) => {
  await backEnd.tell('faults', { call: RETAILER, status: 500, times: 1 });
  await page.evaluate(holdPagesBack);
  await chooseShop(page);
  await press(page, 'Try again');
  await expect(page.getByRole('button', { name: 'Copy TRUNDL10' })).toBeVisible();
  await expectAccessible(page);

  const shop = page.waitForEvent('popup');
  await page.getByRole('dialog', { name: 'Open this page?' }).getByRole('button', { name: 'Open' }).click();
  const till = await shop;
  await expect(page.getByRole('heading', { name: 'Pay with Varbo' })).toBeVisible();
  await expectAccessible(page);
  await till.getByRole('button', { name: 'Buy for 60.00' }).click();
  await expect(till.getByText('Thank you!')).toBeVisible();
  await setAway(page, true);
  await setAway(page, false);
  await seeScreen(page, 'Dashboard');
});

test('the card pays in a store once it is enabled, whatever gets lost on the way', async ({
  page,
  backEnd,
}) => {
  const cardNumber = page.getByRole('button', { name: /^Virtual Card Number 5390/ });
  await press(page, 'Varbo Anywhere');
  await page.getByRole('button', { name: 'In-store' }).click();
  await press(page, 'Continue');
  // After the press the button is disabled for a moment and loses the focus, so the dialog takes it.
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.getByRole('button', { name: /Pay over 6 weeks/ }).click();
  await press(page, 'Continue');
  await expectAccessible(page);
  await backEnd.tell('faults', { call: UNLOCK, loseAnswer: true, times: 1 });
  await backEnd.tell('faults', { call: SPEND, status: 500, times: 1 });
  await press(page, 'Enable card');
  await press(page, 'Try again');
  await expect(cardNumber).toBeVisible();

  await press(page, 'Close');
  await seeScreen(page, 'Dashboard');
  await press(page, 'Varbo Anywhere');
  await expect(cardNumber).toBeVisible();
  await press(page, 'Close');

  await backEnd.tell('card-payments', { emailId: FELIX, amount: 12, retailerId: PATINA_HOUSE });
  await press(page, 'Varbo Anywhere');
  await expect(page.getByText('Where do you want to pay?')).toBeVisible();
  await page.goBack();

  // The shop where the customer has just been now comes first, and the row still begins with its first shop.
  const shopsToVisitAgain = page.getByTestId('shop-again-retailer-slider').getByRole('button');
  await expect(shopsToVisitAgain.first()).toHaveAccessibleName('Patina House');
  expect((await shopsToVisitAgain.first().boundingBox())?.x).toBeGreaterThan(0);
});

test('a refused unlock is explained, or leads to what is missing', async ({ page, backEnd }) => {
  const refuse = (errorCode: string) =>
    backEnd.tell('faults', { call: UNLOCK, status: 400, times: 1, body: { error: { errorCode } } });
  await refuse('purchase-card-no-active-card-found');
  await chooseShop(page);
  await press(page, 'Enable card');
  await expect(page.getByRole('dialog', { name: 'Card not ready yet' })).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('modal-close-icon').click();

  await refuse('idv-required');
  await press(page, 'Enable card');
  await expect(page.getByRole('dialog', { name: 'Verifying your ID' })).toBeVisible();
  await page.getByTestId('modal-close-icon').click();

  await refuse('customer-not-eligible');
  await press(page, 'Enable card');
  await seeScreen(page, 'INELIGIBLE');
  await page.getByTestId('nav-header-back-btn').filter({ visible: true }).click();
  await seeScreen(page, 'ECJEnableCard');

  await refuse('customer-account-setup-ongoing');
  await press(page, 'Enable card');
  await expectAccessible(page);
  await press(page, 'Back to Storefront');
  await seeScreen(page, 'Dashboard');

  await refuse('customer-needs-email-verification');
  await chooseShop(page);
  await press(page, 'Enable card');
  await seeScreen(page, 'SendEmailVerificationScreen');
});
