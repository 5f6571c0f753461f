import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { signInAs } from './signIn';

test.use({ locale: 'en-GB' });

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

async function askToLeave(page: Page) {
  await page.getByRole('tab', { name: 'My Account' }).click();
  await press(page, 'Personal details');
  await press(page, 'Deactivate account');
  await expect(page.getByText('Are you sure you want to leave?')).toBeVisible();
}

test('an account is closed once nothing is owed', async ({ page }) => {
  await signInAs(page, 'niamh');
  await askToLeave(page);
  await expectAccessible(page);
  await press(page, 'Yes, deactivate my account');
  await expect(page.getByText('Please pay off your purchases')).toBeVisible();
  await press(page, 'No, keep it');
  await expect(page.getByRole('button', { name: 'Deactivate account' })).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Log out');

  await signInAs(page, 'iris');
  await askToLeave(page);
  await press(page, 'Yes, deactivate my account');
  await expect(page.getByText('Your account has been deactivated')).toBeVisible();
  await page.goBack();
  await expect(page.getByText("We're here if you change your mind.")).toBeVisible();
  await expect(page.getByText('Two ways to pay with Varbo.')).toBeVisible();
});
