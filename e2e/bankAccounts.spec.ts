import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { setAway } from './setAway';
import { signInAs } from './signIn';

const openPush = (page: Page, id: string, params: object) => {
  const notification = { notificationId: id, title: 'Varbo', additionalData: { action: { id, params } } };
  return page.evaluate(`varbo.openPush(${JSON.stringify(notification)})`);
};

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();
const pressTwice = (page: Page, name: string) => page.getByRole('button', { name }).dblclick();

/** Opens a page of My Account by the name of its row. */
async function openSettings(page: Page, row: string) {
  await page.getByRole('tab', { name: 'My Account' }).click();
  await press(page, row);
}

test.describe('in the US', () => {
  test.use({ locale: 'en-US' });

  const signInAtBank = async (page: Page, userId: string, bank = 'Harbour Mutual') => {
    await press(page, bank);
    await page.getByRole('textbox', { name: 'User ID' }).fill(userId);
    await page.getByRole('textbox', { name: 'Password' }).fill('any');
    await pressTwice(page, 'Sign in');
  };
  const events = (page: Page) =>
    page.evaluate(
      "varbo.told('analytics', 'track').map(([name]) => name).filter((name) => name.endsWith('_error'))",
    );

  test('a customer links a bank account, and is told whether the credit limit has changed', async ({
    page,
    backEnd,
  }) => {
    test.slow();
    await signInAs(page, 'olivia');
    await backEnd.tell('faults', { call: 'POST /customer-api/openbanking/link', status: 500, times: 1 });
    await openSettings(page, 'Connect my account');
    await pressTwice(page, 'Link To Your Bank');
    await expectAccessible(page);
    await press(page, 'Link To Your Bank');
    const pages = page.getByRole('dialog', { name: 'Choose your bank' });
    await expect(pages).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Alderman Bank');
    await expect(pages).toBeHidden();
    await page.goBack();
    await expect(pages).toBeVisible();
    await backEnd.tell('faults', { call: 'POST /bank/links/{linkToken}', loseAnswer: true, times: 1 });
    await signInAtBank(page, 'olivia');
    await press(page, 'Choose another bank');
    await signInAtBank(page, 'olivia');
    await expect(page.getByText('You’re linked!')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Continue Shopping');
    await seeScreen(page, 'Dashboard');
    await openPush(page, 'handle-upgrade-account', { defaultExposure: '900' });
    await expect(page.getByRole('dialog')).toContainText('$900');
    await press(page, 'Shop Now');

    await openPush(page, 'handle-no-spend-increase', { amountToSpend: '900', shouldTryAgain: 'true' });
    await expect(page.getByText('We can’t increase your limit just yet')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Continue');
    await expect(page.getByRole('heading', { name: 'Connected Accounts', exact: true })).toBeVisible();
    await press(page, 'Connect new account');
    await seeScreen(page, 'PlaidStart');
  });

  test('after any failure at the bank a customer can start again, and a sign-out closes the pages of the bank', async ({
    page,
    backEnd,
  }) => {
    test.slow();
    await signInAs(page, 'olivia');
    const failures = {
      INSTITUTION_DOWN: ['open_banking_bank_selected_error'],
      INVALID_LINK_TOKEN: ['open_banking_link_started_error'],
      INVALID_CREDENTIALS: [],
    };
    for (const [code, reported] of Object.entries(failures)) {
      await openSettings(page, 'Connect my account');
      await press(page, 'Link To Your Bank');
      await signInAtBank(page, code);
      await expect(page.getByText(code)).toBeVisible();
      await press(page, 'Exit');
      await seeScreen(page, 'Dashboard');
      expect(await events(page)).toEqual(reported);
      await page.evaluate('varbo.clearJournal()');
    }

    await openSettings(page, 'Connect my account');
    await press(page, 'Link To Your Bank');
    const pages = page.getByRole('dialog', { name: 'Choose your bank' });
    await expect(pages).toBeVisible();
    // The reset ends every session, so the next call signs the customer out.
    await backEnd.tell('reset');
    await openPush(page, 'handle-upgrade-account', { defaultExposure: '900' });
    await expect(pages).toBeHidden();
    await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
  });
});

test.describe('in the UK', () => {
  test.use({ locale: 'en-GB' });

  const REVOKE = 'PUT /customer-api/openbanking/revoke-consent';
  /** The status of the account that is open, not of those in the list beneath it. */
  const status = (page: Page) => page.getByTestId('connected-account-status');
  const account = (page: Page, text: RegExp) => page.getByRole('button', { name: text });

  test('access to an account is renewed if the bank agrees, and revoked for all accounts that share a consent', async ({
    page,
    context,
    backEnd,
  }) => {
    test.slow();
    await signInAs(page, 'amelia');
    await openSettings(page, 'Connected accounts');
    await expect(account(page, /Expires in 70 days/)).toBeVisible();
    await expectAccessible(page);

    await account(page, /Expired 12 days ago/).click();
    await expect(page.getByText('Your access has expired')).toBeVisible();
    await expectAccessible(page);
    await pressTwice(page, 'Renew access');
    await expect(page.getByRole('dialog', { name: 'Access renewed' })).toContainText('90 days');
    await press(page, 'Done');
    await press(page, 'Back');

    await account(page, /Savings account/).click();
    const answerBank = async (answer: string) => {
      const opened = context.waitForEvent('page');
      await press(page, 'Renew access');
      const bank = await opened;
      await setAway(page, true);
      await bank.getByRole('button', { name: answer, exact: true }).click();
      await expect(bank.getByText('You can go back to the Varbo app.')).toBeVisible();
      await bank.close();
      await setAway(page, false);
    };
    await answerBank('Do not allow');
    await expect(page.getByText('Your access is about to expire')).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
    await answerBank('Allow');
    await press(page, 'Done');

    const revoke = async () => {
      await press(page, 'Revoke consent');
      await expect(page.getByRole('dialog', { name: 'Remove all Coalport Bank accounts?' })).toBeVisible();
      await pressTwice(page, 'Proceed');
    };
    await backEnd.tell('faults', {
      call: REVOKE,
      status: 200,
      body: { deleteConsentStatus: 'FAILED' },
      times: 1,
    });
    await revoke();
    await expect(page.getByText('Oops, something went wrong')).toBeVisible();
    await expect(status(page)).toHaveText('Active');
    await backEnd.tell('faults', { call: REVOKE, loseAnswer: true, times: 1 });
    await revoke();
    await expect(status(page)).toHaveText('Revoked');
    await press(page, 'Back');
    await expect(account(page, /Revoked/)).toHaveCount(4);
  });
});
