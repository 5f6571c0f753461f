import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { signIn } from './signIn';

test.use({ locale: 'en-GB' });

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const letOwnerLook = (page: Page, isRecognised: boolean) =>
  page.evaluate(`varbo.answerBiometrics(${isRecognised})`);

test('a new name, number and address are each saved once the customer has proven who they are', async ({
  page,
  backEnd,
}) => {
  const name = page.getByRole('textbox', { name: 'Preferred name' });
  const search = page.getByRole('textbox', { name: 'Search for home address' });
  const address = page.getByTestId('address-details');
  const backToProfile = async () => {
    await expect(page.getByText('Details updated')).toBeVisible();
    await press(page, 'Continue');
    await seeScreen(page, 'ProfileScreen');
  };

  await signIn(page);
  await page.getByRole('tab', { name: 'My Account' }).click();
  await press(page, 'Personal details');
  await press(page, /^Amelia Hart/);
  await expect(name).toBeFocused();
  await name.fill(' Amy ');
  await letOwnerLook(page, false);
  await name.press('Enter');
  await expect(name).toBeEditable();
  await letOwnerLook(page, true);
  await backEnd.tell('faults', { call: 'PATCH /customer-api/customers/self-update', status: 500, times: 1 });
  await press(page, 'Next');
  await expect(name).not.toBeEditable();
  await expectAccessible(page);
  await press(page, 'Next');
  await backToProfile();
  await press(page, /^Amy/);
  await page.getByRole('button', { name: 'Back' }).last().click();

  await press(page, /^\+44/);
  await page.getByRole('textbox', { name: /^Mobile number/ }).fill('07700900555');
  await press(page, 'Next');
  await page.getByLabel('Digit 1 of 6').fill('246810');
  await backToProfile();
  await expect(page.getByText('+44 07700900555')).toBeVisible();

  await press(page, /^4 Lanternmaker Row/);
  await search.fill('ropewalk');
  await press(page, /8 addresses/);
  await press(page, /^3 Old Ropewalk/);
  await expect(address).toContainText('3 Old Ropewalk');
  await page.getByRole('button', { name: 'Edit' }).dblclick();
  await search.last().fill('8 old ropewalk');
  await press(page, /^Flat 5/);
  await expect(address).toContainText('Flat 5, Hemp House');

  // Back leads to the search, which must not open the chosen address again by itself.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await press(page, /8 addresses/);
  await press(page, /^Flat 2/);
  await expect(address).toContainText('Flat 2');
  await expectAccessible(page);
  await letOwnerLook(page, false);
  await press(page, 'Save and update');
  await expect(page.getByText('Biometric verification is required.')).toBeVisible();
  await letOwnerLook(page, true);
  await press(page, 'Save and update');
  await backToProfile();
  await expect(page.getByText('Flat 2, 7\nOld Ropewalk\nBristol')).toBeVisible();
  await expectAccessible(page);
});
