import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { seeScreen } from './seeScreen';
import { PASSCODE, setPasscode, signIn } from './signIn';

test.use({ locale: 'en-GB' });

const seeLock = (page: Page) => expect(page.getByText('Enter your passcode')).toBeVisible();
const unlock = (page: Page) => page.keyboard.type(PASSCODE);

const openLink = (page: Page, path: string) => page.evaluate(`varbo.openLink('com.payvarbo.app://${path}')`);

/** `how`: "openPush" taps the notification now, "openPushAtNextStart" while the app is closed. */
const tapNotification = (page: Page, how: string, id: string, params?: object) => {
  const notification = { notificationId: id, title: 'Varbo', additionalData: { action: { id, params } } };
  return page.evaluate(`varbo.${how}(${JSON.stringify(notification)})`);
};

test('a link takes a guest to sign-up at once, and to a retailer after signing in', async ({ page }) => {
  await page.goto('/signup?inviteCode=AB12');
  await expect(page.getByText('Create your Varbo account')).toBeVisible();
  await signIn(page, '/retailer/12');
  await seeScreen(page, 'RetailerAnywhere');
  await page.goBack();
  await seeScreen(page, 'Dashboard');
});

test('links and notifications open their screens, but wait for the unlock while the app is locked', async ({
  page,
}) => {
  test.slow();
  await signIn(page);
  await seeScreen(page, 'Dashboard');
  await openLink(page, 'add_debit_card');
  await seeScreen(page, 'AddDebitCard');
  await tapNotification(page, 'openPush', 'open-purchase-page', { transactionId: 7 });
  await seeScreen(page, 'PaymentDetails');
  await tapNotification(page, 'openPush', 'open-varbo-card-page');
  await seeScreen(page, 'VarboCard');
  await page.goBack();
  await seeScreen(page, 'AccountHome');

  await setPasscode(page);
  const lists: string[] = [];
  page.on('request', (request) => {
    // Requests with limit=1 are left out: the dashboard only learns from them how many shops there are.
    if (/\/v2\/retailers\?(?!limit=1$)/.test(request.url())) lists.push(request.url());
  });
  await page.goto('/retailer_list?vouchers=true');
  await seeLock(page);
  expect(lists).toEqual([]);
  await unlock(page);
  await seeScreen(page, 'RetailerResults');
  await expect.poll(() => lists).toEqual([expect.stringContaining('vouchers=true')]);

  await page.reload();
  await seeLock(page);
  await page.evaluate("varbo.openAttributionLink('credit_limit_builder')");
  await unlock(page);
  await seeScreen(page, 'CreditLimit');

  await page.reload();
  await seeLock(page);
  await tapNotification(page, 'openPush', 'open-help-centre', { articleId: 'fees' });
  await seeLock(page);
  await unlock(page);
  await seeScreen(page, 'Help');

  await tapNotification(page, 'openPushAtNextStart', 'open-refer-page');
  await page.reload();
  await seeLock(page);
  await unlock(page);
  await seeScreen(page, 'ReferAFriend');

  await page.reload();
  await seeLock(page);
  await unlock(page);
  await seeScreen(page, 'Dashboard');
});

test('a customer who has to choose a passcode gets to the linked page after that', async ({ page }) => {
  await signIn(page);
  await seeScreen(page, 'Dashboard');
  await page.goto('/retailer/12');
  for (const name of ['Create a passcode', 'Confirm passcode']) {
    await expect(page.getByRole('heading', { name })).toBeVisible();
    await page.keyboard.type(PASSCODE);
  }
  await page.getByRole('button', { name: 'Done' }).click();
  await seeScreen(page, 'RetailerAnywhere');
});
