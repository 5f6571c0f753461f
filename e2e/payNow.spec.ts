import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { signInAs } from './signIn';

const DETAILS = 'GET /customer-api/transactiondetail/{id}';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const sheet = (page: Page) => page.getByRole('dialog');

async function openPurchase(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Purchases' }).click();
  await page.getByRole('button', { name: new RegExp(`^${name}`) }).click();
}

/** Pays with the debit card. "Pay now" is pressed twice, but must pay only once. */
async function confirmCard(page: Page) {
  await press(page, 'Continue');
  await page.getByLabel('CVV', { exact: true }).fill('123');
  await page.getByRole('button', { name: 'Pay now' }).dblclick();
}

async function payNext(page: Page) {
  await press(page, 'Make a payment');
  await page.getByRole('radio', { name: /^Pay the next instalment/ }).click();
  await confirmCard(page);
}

const bankPage = (page: Page) => page.frameLocator('iframe[title="Your bank"]');
const bankSays = (page: Page, answer: 'Approve' | 'Refuse') =>
  bankPage(page).getByRole('button', { name: answer }).click();

const left = (page: Page, amount: string) => expect(page.getByText(amount, { exact: true })).toBeVisible();

test.describe('one purchase in the UK', () => {
  test.use({ locale: 'en-GB' });

  test('can be paid in parts, and the customer always learns what has become of a payment', async ({
    page,
    backEnd,
  }) => {
    await signInAs(page, 'wes');
    await openPurchase(page, 'Alder & Wren');
    await left(page, '£63.37');
    await backEnd.tell('faults', { call: DETAILS, status: 500, times: 1 });
    await press(page, 'Make a payment');
    await press(page, 'Try again');
    await expectAccessible(page);
    await page.getByRole('radio', { name: 'Make a partial payment' }).click();
    await press(page, 'Continue');
    await page.keyboard.type('9999');
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await page.keyboard.press('Backspace');
    await expect(sheet(page)).toContainText('£9.99');
    await expectAccessible(page);
    await confirmCard(page);
    await bankSays(page, 'Refuse');
    await expect(sheet(page)).toContainText('Something went wrong');
    await expectAccessible(page);
    await press(page, 'Done');

    // The customer closes the bank's page, so the app can't tell whether the payment was made.
    await payNext(page);
    await expect(bankPage(page).getByText('Approve this payment')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(sheet(page)).toHaveCount(0);
    await press(page, 'Make a payment');
    await expect(sheet(page)).toContainText("We can't tell yet whether your payment went through");
    await press(page, 'Done');

    await payNext(page);
    await bankSays(page, 'Approve');
    await expect(sheet(page)).toContainText('Thank you for your payment of £21.12');
    await expectAccessible(page);
    await press(page, 'Done');
    await left(page, '£42.25');
  });
});

test.describe('with several purchases in the US', () => {
  test.use({ locale: 'en-US' });

  test('"Pay now" on the dashboard pays what is overdue, and not everything', async ({ page }) => {
    await signInAs(page, 'blake');
    await press(page, 'Pay now');
    await expect(page.getByRole('radio', { name: /^Pay overdue/ })).toBeChecked();
    await expectAccessible(page);
    await confirmCard(page);
    await bankSays(page, 'Approve');
    await expect(sheet(page)).toContainText('Thank you for your payment of $21.12');
    await press(page, 'Done');
    await expect(page.getByText('Outstanding balance: $90.25')).toBeVisible();
  });
});
