import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { enterCode, logIn, openSignIn } from './signIn';

const SAVE = 'POST /customer-api/v2/cards/save';

test.use({ locale: 'en-GB', timezoneId: 'Etc/UTC' });

async function openForm(page: Page) {
  await openSignIn(page, '/add_debit_card');
  await logIn(page, 'kate@varbo.example');
  await enterCode(page);
  await seeScreen(page, 'AddDebitCard');
}

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

async function sendCard(page: Page, number: string) {
  await field(page, 'Name on card').fill('Kate Winter');
  await field(page, 'Card number').fill(number);
  await field(page, 'Exp').fill('1235');
  await page.getByLabel('CVV', { exact: true }).fill('123');
  await page.keyboard.press('Tab');
  await send(page);
}

const send = (page: Page) => page.getByRole('button', { name: /^(Add|Update) Card$/ }).click();
const tryAgain = (page: Page) => page.getByRole('button', { name: 'Try Again' });
const added = (page: Page) => page.getByRole('dialog', { name: 'Card added' });
const bankSays = (page: Page, answer: 'Approve' | 'Refuse') =>
  page.frameLocator('iframe[title="Your bank"]').getByRole('button', { name: answer }).click();

test('a debit card is linked in the end, whatever goes wrong before', async ({ page, backEnd }) => {
  await openForm(page);
  await send(page);
  await expect(field(page, 'Card number')).toHaveAccessibleDescription('Check your card number');
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Scan card' }).click();
  await page.getByRole('button', { name: 'Scan', exact: true }).click();
  await expect(field(page, 'Card number')).toHaveValue('4111 1111 1111 1111');
  await field(page, 'Card number').press('End');
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace', '5', '2'])
    await page.keyboard.press(key);
  await expect(field(page, 'Card number')).toHaveValue('4111 1111 1115 2111 1');
  // Browsers would fill the customer's password into a password field.
  await expect(page.locator('input[type=password]')).toHaveCount(0);

  await sendCard(page, '4111111111111152');
  await expect(page.getByText('We don’t accept this type of card.')).toBeVisible();
  await expectAccessible(page);
  await tryAgain(page).click();
  await backEnd.tell('faults', { call: SAVE, loseAnswer: true, times: 1 });
  await sendCard(page, '4111111111111160');
  await expect(page.getByRole('dialog', { name: 'Seems like there is an issue on our side' })).toBeVisible();
  await expectAccessible(page);
  await tryAgain(page).click();

  // First the bank's page can't be loaded, then the customer refuses, then the bank's answer gets lost.
  await backEnd.tell('faults', { call: 'GET /bank/checks/{id}', status: 503, times: 1 });
  await sendCard(page, '4111111111111129');
  await tryAgain(page).click();
  await expect(field(page, 'Card number')).toHaveValue('4111 1111 1111 1129');
  await send(page);
  await bankSays(page, 'Refuse');
  await tryAgain(page).click();
  await send(page);
  await backEnd.tell('faults', { call: 'POST /bank/checks/{id}', loseAnswer: true, times: 1 });
  await bankSays(page, 'Approve');
  await expect(field(page, 'Card number')).toBeHidden();
  await bankSays(page, 'Approve');

  await expect(added(page)).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Continue' }).click();
  await seeScreen(page, 'AllDone');
  expect(await page.evaluate('JSON.stringify([varbo.journal, localStorage])')).not.toContain('4111');
  const sent = await page.evaluate("varbo.told('cardVaultFields', 'submitData').at(-1)[1].additionalInfo");
  expect(sent).toMatchObject({
    browserInfo: { ScreenWidth: 390, TimeZone: 0, Language: 'en-GB', JavascriptEnabled: true, IP: '0.0.0.0' },
  });
});

test('a card is added even if a notification opens another screen meanwhile', async ({ page, backEnd }) => {
  await openForm(page);
  await backEnd.tell('faults', { call: `${SAVE}/device-verify`, delay: 3000, times: 1 });
  await sendCard(page, '4111111111111137');
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible();
  await page.evaluate("varbo.openPush({ additionalData: { action: { id: 'open-my-purchases-page' } } })");
  await seeScreen(page, 'AllPurchases');
  await expect(page.getByText('New card added!')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('tab', { name: 'My Account' }).click();
  await page.getByRole('button', { name: 'Debit card' }).click();
  await expect(page.getByText('Visa **** 1137')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Update Debit Card' }).click();
  await expect(field(page, 'Card number')).toHaveValue('');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a card can have a different address from its owner', async ({ page, backEnd }) => {
  await openForm(page);
  await page.getByRole('button', { name: 'Edit' }).click();
  const search = field(page, 'Search for home address');
  await expect(search).toBeFocused();
  await search.fill('no such street');
  await page.getByText('Enter address manually').click();
  await page.getByRole('button', { name: 'Confirm address' }).click();
  await expect(page.getByText("Oops, this can't be left empty!")).toHaveCount(3);
  await field(page, 'Address Line 1').fill('99 Lanternmaker Row');
  await field(page, 'City / Town').fill('Bristol');
  await field(page, 'Postcode').fill('BS1 9ZZ');
  await page.getByRole('button', { name: 'Confirm address' }).click();
  await expect(page.getByRole('dialog', { name: 'Did you mean?' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Ignore' }).click();
  await expect(page.getByTestId('loqate-address-details')).toContainText('99 Lanternmaker Row');

  await page.getByRole('button', { name: 'Edit' }).click();
  await search.fill('ropewalk');
  await backEnd.tell('faults', { call: 'GET /customer-api/address/retrieve', status: 500, times: 1 });
  await page.getByRole('button', { name: /Old Ropewalk/ }).click();
  await page.getByRole('button', { name: /^3 Old Ropewalk/ }).click();
  await page.getByRole('button', { name: /^3 Old Ropewalk/ }).click();
  await expect(page.getByTestId('loqate-address-details')).toContainText('3 Old Ropewalk');

  const saved = page.waitForRequest((request) => request.url().endsWith('/v2/cards/save'));
  await sendCard(page, '4111111111111111');
  expect((await saved).postDataJSON()).toMatchObject({
    differentAddress: true,
    billingAddress: { addressLine1: '3 Old Ropewalk', city: 'Bristol', postalCode: 'BS1 9ZY' },
  });
  await expect(added(page)).toBeVisible();
});
