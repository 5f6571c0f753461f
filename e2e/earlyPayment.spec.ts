import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { PASSCODE, setPasscode, signInAs } from './signIn';

const PAY = 'POST /customer-api/v3/pay-now';

test.use({ locale: 'en-GB' });

/** Opens a purchase by a tap on a notification about it. */
async function openPurchase(page: Page, transactionId: string) {
  const action = { id: 'open-purchase-page', params: { transactionId } };
  const notification = { notificationId: transactionId, title: 'Varbo', additionalData: { action } };
  await page.evaluate(`varbo.openPush(${JSON.stringify(notification)})`);
}

const sheet = (page: Page) => page.getByRole('dialog');
const openSheet = (page: Page) => page.getByRole('button', { name: 'Make a payment' }).click();
const press = (page: Page, name: string) => sheet(page).getByRole('button', { name, exact: true }).click();
const bankSays = (page: Page, answer: 'Approve' | 'Refuse') =>
  page.frameLocator('iframe[title="Your bank"]').getByRole('button', { name: answer }).click();

const owes = (page: Page, amount: string) =>
  expect(page.getByText('Remaining amount').locator('..')).toContainText(amount);

test('a payment is taken once, and its outcome shows on its own purchase, whatever comes between', async ({
  page,
  backEnd,
}) => {
  await signInAs(page, 'zane');
  await openPurchase(page, '1039001');
  await owes(page, '£63.37');

  // Neither a double tap on "Continue" nor "Pay now" pays while the security code is missing.
  await openSheet(page);
  await sheet(page).getByText('Pay the next instalment').click();
  await sheet(page).getByRole('button', { name: 'Continue' }).dblclick();
  await press(page, 'Pay now');
  await expect(sheet(page)).toContainText('Check the code');
  await expectAccessible(page);

  const payNext = async () => {
    await sheet(page).getByLabel('CVV').fill('123');
    await press(page, 'Pay now');
  };
  const begin = async () => {
    await openSheet(page);
    await sheet(page).getByText('Pay the next instalment').click();
    await press(page, 'Continue');
  };

  // The bank checks the phone, then asks the customer.
  await payNext();
  await bankSays(page, 'Approve');
  await expect(sheet(page)).toContainText('Thank you for your payment of £21.12');
  await press(page, 'Done');
  await owes(page, '£42.25');

  // A notification opens another purchase while the payment is slow, so the bank can't ask the customer.
  await backEnd.tell('faults', { call: PAY, delay: 1500, times: 1 });
  await begin();
  await payNext();
  await openPurchase(page, '1039002');
  await owes(page, '£48.00');
  await openSheet(page);
  await sheet(page).getByText('Pay the next instalment').click();
  // The button works as soon as the other payment has ended.
  await expect(sheet(page).getByRole('button', { name: 'Continue' })).toBeEnabled();
  await page.keyboard.press('Escape');
  await openPurchase(page, '1039001');
  await openSheet(page);
  await expect(sheet(page)).toContainText("We couldn't process your payment at this time");
  await press(page, 'Done');
  await owes(page, '£42.25');
});

test('a payment during which the app was closed is reported as uncertain', async ({ page, backEnd }) => {
  await signInAs(page, 'ella');
  await setPasscode(page, 'ella');
  await openPurchase(page, '1005001');
  await openSheet(page);
  await sheet(page).getByText('Pay the next instalment').click();
  await press(page, 'Continue');
  await sheet(page).getByLabel('CVV').fill('123');
  await backEnd.tell('faults', { call: PAY, delay: 60_000, times: 1 });
  const payment = page.waitForRequest('**/pay-now');
  await press(page, 'Pay now');
  await payment;

  await page.reload();
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await page.keyboard.type(PASSCODE);
  await expect(page.getByRole('tab', { name: 'Purchases' })).toBeVisible();
  await openPurchase(page, '1005001');
  await openSheet(page);
  await expect(sheet(page)).toContainText("We can't tell yet whether your payment went through.");
});

test('a card that has to be linked again is linked before it pays, and the amount is asked for again', async ({
  page,
  backEnd,
}) => {
  const payTen = async () => {
    await press(page, 'Continue');
    await page.getByTestId('custom-payment-input').pressSequentially('1000');
    await expect(sheet(page)).toContainText('£10.00');
  };
  await signInAs(page, 'hugo');
  await openPurchase(page, '1041001');
  await openSheet(page);
  await sheet(page).getByText('Make a partial payment').click();
  await payTen();

  // New digits come in from the right, wherever the cursor is. Selected digits are replaced.
  const amount = page.getByTestId('custom-payment-input');
  await amount.click({ position: { x: 1, y: 40 } });
  await page.keyboard.type('5');
  await expect(amount).toHaveValue('100.05');
  await amount.selectText();
  await page.keyboard.type('4500');
  await expect(amount).toHaveValue('45.00');
  await amount.selectText();
  await page.keyboard.insertText('10.00');
  await expect(amount).toHaveValue('10.00');
  await press(page, 'Continue');

  // From the form for the card, Back leads to the payment again.
  await expect(page.getByText('Confirm your debit card details')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await payTen();
  await press(page, 'Continue');

  const field = (name: string) => page.getByRole('textbox', { name });
  await field('Name on card').fill('Hugo Finch');
  await field('Card number').fill('4111111111111129');
  await field('Exp').fill('1235');
  await page.getByLabel('CVV', { exact: true }).fill('123');
  await page.keyboard.press('Tab');
  await page.getByRole('button', { name: /^(Add|Update) Card$/ }).click();
  await bankSays(page, 'Approve');
  const confirmed = page.getByRole('dialog', { name: 'Card confirmed' });
  await confirmed.getByRole('button', { name: 'Continue' }).click();
  await expect(confirmed).toHaveCount(0);

  // The sheet has opened by itself. It doesn't ask for the security code, which was typed with the card.
  await payTen();
  await press(page, 'Pay now');
  await bankSays(page, 'Refuse');
  await expect(sheet(page)).toContainText("We couldn't process your payment at this time");
  await press(page, 'Done');
  await owes(page, '£63.37');

  // The money is taken, but the answer gets lost: only the lower debt shows it.
  await backEnd.tell('faults', { call: PAY, loseAnswer: true, times: 1 });
  await openSheet(page);
  await sheet(page).getByText('Pay the next instalment').click();
  await press(page, 'Pay with Apple Pay');
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(sheet(page)).toContainText("We can't tell yet whether your payment went through.");
  await press(page, 'Done');
  await owes(page, '£42.25');

  // My Account doesn't ask for the card again.
  await page.getByRole('tab', { name: 'My Account' }).click();
  await seeScreen(page, 'AccountHome');
});
