import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { signInAs } from './signIn';

const SNOOZE = 'POST /customer-api/v3/loans/instalments/snooze';
const SNOOZE_ALLOWED = 'GET /customer-api/v3/loans/{id}/snooze-allowed';
const DETAILS = 'GET /customer-api/transactiondetail/{id}';
const AUTO_BILLING = 'PATCH /customer-api/purchases/{id}';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Opens a purchase by a tap on a notification about it. */
function openPurchase(page: Page, transactionId: string) {
  const action = { id: 'open-purchase-page', params: { transactionId } };
  const notification = { notificationId: transactionId, title: 'Varbo', additionalData: { action } };
  return page.evaluate(`varbo.openPush(${JSON.stringify(notification)})`);
}

test.describe('one purchase in the UK', () => {
  test.use({ locale: 'en-GB' });

  test('opens from a notification, can be snoozed only once, and offers help', async ({ page, backEnd }) => {
    await signInAs(page, 'ella');
    await backEnd.tell('faults', { call: DETAILS, status: 500, times: 1 });
    await openPurchase(page, '1005001');
    await press(page, 'Try again');
    await expect(page.getByRole('heading', { name: 'Spokeshire' })).toBeVisible();
    await expectAccessible(page);

    // Opening another purchase replaces this one, and closes its sheet.
    const sheet = page.getByRole('dialog');
    await press(page, 'Snooze everything');
    await expect(sheet).toContainText('all remaining payments by four days for a £2.00 fee');
    await expectAccessible(page);
    await openPurchase(page, '1005002');
    await expect(page.getByRole('heading', { name: 'Quiltmoor' })).toBeVisible();
    await expect(sheet).toHaveCount(0);
    await expect(page.getByText('Get help with this transaction?')).toBeVisible();
    await expect(page.getByText('Snooze everything')).toBeHidden();

    // The purchase is snoozed, but the answer gets lost, and the app can't find out whether another snooze is allowed.
    await openPurchase(page, '1005001');
    await backEnd.tell('faults', { call: SNOOZE, loseAnswer: true, times: 1 });
    await press(page, 'Snooze everything');
    await backEnd.tell('faults', { call: SNOOZE_ALLOWED, status: 500, times: 1 });
    await sheet.getByRole('button', { name: 'Snooze everything' }).click();
    await expect(sheet).toContainText('Something went wrong');
    await sheet.getByRole('button', { name: 'Got it' }).click();
    await expect(sheet).toHaveCount(0);
    await expect(page.getByRole('img', { name: 'Payment snoozed' })).toHaveCount(3);
    await expect(page.getByText('Snooze everything')).toBeHidden();

    await page.getByText('Get help with this transaction?').click();
    await press(page, 'Read on');
    await expect(
      page.frameLocator('iframe[title="Help centre"]').getByText('When does my refund arrive?'),
    ).toBeVisible();
    await press(page, 'Close');
    await expectAccessible(page);
    await press(page, 'Report fraud');
    await expect.poll(() => page.evaluate("varbo.told('liveChat', 'present').length")).toBe(1);
  });

  test('can be snoozed as soon as the agreement is signed on the card page', async ({ page }) => {
    await signInAs(page, 'mina');
    await page.getByRole('tab', { name: 'My Account' }).click();
    await press(page, 'Varbo card');
    await press(page, 'Snooze');
    await expect(page.getByText('You can only snooze once per purchase')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'View Agreement');
    await press(page, 'Sign and agree');
    await expect(page.getByText("You're ready to snooze")).toBeVisible();
    await page.getByRole('tab', { name: 'Purchases' }).click();
    await expect(page.getByRole('button', { name: 'Snooze me' }).first()).toBeVisible();
  });
});

test.describe('one purchase in the US', () => {
  test.use({ locale: 'en-US' });

  test('shows whether Auto Billing is on, even if an answer got lost', async ({ page, backEnd }) => {
    await signInAs(page, 'olivia');
    await openPurchase(page, '1014001');
    const toggle = page.getByRole('switch', { name: 'Auto Billing' });
    await expect(toggle).toBeChecked();
    await expectAccessible(page);
    await backEnd.tell('faults', { call: AUTO_BILLING, loseAnswer: true, times: 1 });
    await toggle.click();
    await press(page, 'Switch Auto Billing off');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(toggle).not.toBeChecked();

    await backEnd.tell('faults', { call: AUTO_BILLING, status: 400, times: 1 });
    await toggle.click();
    await press(page, 'Switch Auto Billing on');
    await expect(page.getByText("We couldn't enable Auto Billing")).toBeVisible();
    await press(page, 'Got it');
    await expect(toggle).not.toBeChecked();
  });
});

test.describe('in the list of all purchases', () => {
  test.use({ locale: 'en-GB' });

  const HISTORY = 'GET /customer-api/v2/transactionhistory';
  const DECIDE = 'POST /customer-api/3ds/customer-decisions';

  async function openList(page: Page, name: string) {
    await signInAs(page, name);
    await page.getByRole('tab', { name: 'Purchases' }).click();
  }
  const purchase = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
  async function swipe(page: Page, testId: string) {
    const { x = 0, y = 0 } = (await page.getByTestId(testId).boundingBox()) ?? {};
    await page.mouse.move(x + 300, y + 25);
    await page.mouse.down();
    await page.mouse.move(x + 50, y + 25, { steps: 10 });
    await page.mouse.up();
  }

  test('every filter shows its purchases after a failure, and a snooze shows in the list', async ({
    page,
    backEnd,
  }) => {
    await openList(page, 'amelia');
    await expect(page.getByText('Declined as card not enabled.')).toBeVisible();
    await expectAccessible(page);

    // Only the row that is swiped moves. The swipe doesn't bring in the other tab.
    await swipe(page, 'purchases-banner');
    await swipe(page, 'purchases-filters-container');
    const found = {
      Open: 'Sofa Meridian',
      Refunds: 'Stridewell',
      'Pay over 6 weeks': 'Alder & Wren',
      'Pay over 3 months': 'Sofa Meridian',
      Closed: 'Slow Kettle',
      'All purchases': 'Hollybush Market',
    };
    for (const [filter, name] of Object.entries(found)) {
      await backEnd.tell('faults', { call: HISTORY, status: 500, delay: 300, times: 1 });
      await press(page, filter);
      await expect(page.getByTestId('transactions-container').filter({ visible: true })).toHaveCount(0);
      await press(page, 'Try again');
      await expect(purchase(page, name)).toBeVisible();
    }

    // The purchase is snoozed, but the answer gets lost.
    await backEnd.tell('faults', { call: SNOOZE, loseAnswer: true, times: 1 });
    const snoozed = purchase(page, 'Alder & Wren');
    await snoozed.locator('..').getByRole('button', { name: 'Snooze me' }).click();
    const sheet = page.getByRole('dialog');
    await sheet.getByRole('button', { name: 'Snooze everything' }).click();
    await sheet.getByRole('button', { name: 'Got it' }).click();
    await expect(snoozed.getByRole('img', { name: 'Payment snoozed' })).toHaveCount(3);
    await expect(snoozed.locator('..').getByRole('button', { name: 'Snooze me' })).toHaveCount(0);

    // After a look at a purchase, the list is still where the customer left it.
    const list = page.getByTestId('all-purchases-flatlist');
    await list.evaluate((element) => Object.assign(element, { scrollTop: element.scrollHeight }));
    await purchase(page, 'Solemade').click();
    await press(page, 'Back');
    await expect(purchase(page, 'Solemade')).toBeInViewport();
  });

  test('a purchase that waits for approval is decided on once, and snoozing can be unlocked above the list', async ({
    page,
    backEnd,
  }) => {
    await openList(page, 'mina');
    await purchase(page, 'Railwren').click();
    await expectAccessible(page);
    await backEnd.tell('faults', { call: DECIDE, loseAnswer: true, times: 1 });
    await press(page, 'Approve payment');
    // The answer got lost, so only the list shows that the payment was approved.
    await press(page, 'Close');
    await expect(page.getByText('Confirm')).toHaveCount(1);

    const params = { secure3dActionId: 'A3', merchantName: 'Bookshop', transactionAmount: 1245 };
    const action = { id: 'open-purchase-approval-page', params };
    const notification = { notificationId: 'A3', title: 'Varbo', additionalData: { action } };
    await page.evaluate(`varbo.openPush(${JSON.stringify(notification)})`);
    await backEnd.tell('faults', { call: DECIDE, status: 500, times: 1 });
    await press(page, 'Approve payment');
    await expect(page.getByRole('button', { name: 'Close' })).toBeVisible();
    await press(page, 'Cancel payment');
    await expect(page.getByRole('dialog', { name: 'Payment cancelled' })).toContainText('Bookshop');
    await expectAccessible(page);
    await press(page, 'Continue');
    await expect(purchase(page, 'Railwren')).toBeVisible();
    await expect(page.getByText('Confirm')).toHaveCount(0);

    await press(page, 'Unlock Snooze');
    await press(page, 'View agreement');
    await press(page, 'Sign and agree');
    await expect(page.getByText("You're ready to snooze")).toBeVisible();
  });
});
