import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { PASSCODE, signInAs } from './signIn';

test.use({ locale: 'en-GB' });

const CONSENT = 'POST /customer-api/openbanking/account-auth-request';
const CALLBACK = 'POST /customer-api/openbanking/callback';

const openPush = (page: Page, id: string, params: object) => {
  const notification = { notificationId: id, title: 'Varbo', additionalData: { action: { id, params } } };
  return page.evaluate(`varbo.openPush(${JSON.stringify(notification)})`);
};

const openLink = (page: Page, path: string) => page.evaluate(`varbo.openLink('com.payvarbo.app://${path}')`);

async function chooseBank(page: Page, name: string) {
  await page.getByRole('textbox', { name: 'Search...' }).fill(name);
  await expect(page.getByTestId('bank-logo-container')).toHaveCount(1);
  await page.getByRole('button', { name }).click();
}

/** Opens the bank's page, which comes in a tab of its own. */
async function goToBank(page: Page) {
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Next' }).click();
  const bank = await opened;
  await expect(bank.getByText('Share your account with Varbo?')).toBeVisible();
  return bank;
}

/** Answers the bank. This closes the bank's tab, and the app goes on in its own. */
async function answer(bank: Page, name: 'Allow' | 'Do not allow') {
  const closed = bank.waitForEvent('close');
  await bank.getByRole('link', { name, exact: true }).click();
  await closed;
}

async function seeConnected(page: Page) {
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await page.keyboard.type(PASSCODE);
  await expect(page.getByRole('heading', { name: 'Connection complete' })).toBeVisible();
}

test('a bank is connected from the settings after a failure and a refusal, and a higher limit is announced', async ({
  page,
  backEnd,
}) => {
  test.slow();
  await signInAs(page, 'ella');
  await page.getByRole('tab', { name: 'My Account' }).click();
  await page.getByText('Connect my account').click();
  await expect(page.getByRole('heading', { name: 'Want a bigger balance?' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Connect now' }).click();
  await expect(page.getByRole('button', { name: 'Alderman Bank' })).toBeVisible();
  await expectAccessible(page);

  await backEnd.tell('faults', { call: CONSENT, loseAnswer: true, times: 1 });
  await chooseBank(page, 'Harbour Mutual');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await chooseBank(page, 'Coalport Bank');
  await expect(page.getByText('In order to share your Coalport Bank data')).toBeVisible();
  await expectAccessible(page);

  await answer(await goToBank(page), 'Do not allow');
  await expect(page.getByRole('heading', { name: 'Oops, access denied' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Try again' }).click();

  await backEnd.tell('faults', { call: CALLBACK, delay: 2000, times: 1 });
  await chooseBank(page, 'Coalport Bank');
  await answer(await goToBank(page), 'Allow');
  await expect(page.getByRole('heading', { name: 'We’re just connecting…' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Connection complete' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Continue shopping' }).click();
  await seeScreen(page, 'Dashboard');
  await page.getByRole('tab', { name: 'My Account' }).click();
  await expect(page.getByText('Connected accounts')).toBeVisible();

  await openPush(page, 'handle-upgrade-account', { defaultExposure: '900' });
  await seeScreen(page, 'OpenBankingCreditIncreased');
});

test('the link back from a bank waits for the unlock, and works for no other customer', async ({ page }) => {
  test.slow();
  await signInAs(page, 'ella');
  await openLink(page, 'open_banking_connect_account');
  await page.getByRole('button', { name: 'Connect now' }).click();
  await chooseBank(page, 'Tallyho Money');
  const bank = await goToBank(page);
  const href = String(await bank.getByRole('link', { name: 'Allow', exact: true }).getAttribute('href'));

  // The app is locked and closed, so the bank's link starts it. Following the link a second time does no harm.
  await page.evaluate(`localStorage.setItem('varbo.secure.826_ellavarbo.examplePASSCODE', '${PASSCODE}')`);
  await page.close();
  await bank.getByRole('link', { name: 'Allow', exact: true }).click();
  await seeConnected(bank);
  await bank.goto(href);
  await seeConnected(bank);

  await bank.reload();
  await bank.getByText('Forgot passcode?').click();
  await bank.getByRole('button', { name: 'Log out' }).click();
  await expect(bank.getByText('Welcome back!')).toBeVisible();
  await bank.goto('/');
  await signInAs(bank, 'felix');
  await openLink(bank, href.slice(href.indexOf('yapily')));
  await expect(bank.getByRole('heading', { name: 'Oops, access denied' })).toBeVisible();
});
