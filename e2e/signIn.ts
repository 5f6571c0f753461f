import type { Page } from '@playwright/test';
import { expect } from './app';

/** Signs in on a device that the customer has not used before. The link with this path has started the app. */
export async function signIn(page: Page, path = '/') {
  await page.goto(path);
  await page.getByText('Sign In').click();
  await page.getByTestId('login-email').fill('amelia@varbo.example');
  await page.getByTestId('login-password').fill('Varbo-1234');
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page.getByText('For a little extra security')).toBeVisible();
  await page.keyboard.type('246810');
  await page.getByRole('button', { name: 'Verify and Proceed' }).click();
  await expect(page.getByText('For a little extra security')).toBeHidden();
}
