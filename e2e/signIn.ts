import type { Page } from '@playwright/test';
import { expect } from './app';

export const AMELIA = 'amelia@varbo.example';
export const PASSCODE = '0258';

/** Starts the app by a link with this path, and opens the sign-in screen. */
export async function openSignIn(page: Page, path = '/') {
  await page.goto(path);
  await page.getByRole('button', { name: 'Sign In' }).click();
}

/** Fills in the form of the sign-in or of the sign-up screen. */
export async function enterCredentials(page: Page, email: string, password = 'Varbo-1234') {
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
}

export async function logIn(page: Page, email: string, password?: string) {
  await enterCredentials(page, email, password);
  await page.getByRole('button', { name: 'Log in' }).click();
}

/** Enters the code, which is asked for on a device that the customer has not used before. */
export async function enterCode(page: Page, code = '246810') {
  await page.getByLabel('Digit 1 of 6').fill(code);
  await page.getByRole('button', { name: 'Verify and Proceed' }).click();
}

export async function signIn(page: Page, path?: string) {
  await openSignIn(page, path);
  await logIn(page, AMELIA);
  await enterCode(page);
  await expect(page.getByText('For a little extra security')).toBeHidden();
}

/** Signs in somebody who has finished signing up, by first name. */
export async function signInAs(page: Page, name: string) {
  await openSignIn(page);
  await logIn(page, `${name}@varbo.example`);
  await enterCode(page);
  await expect(page.getByText('For a little extra security')).toBeHidden();
}

/** Stores a passcode as if the customer had chosen it. The app is locked from its next start on. */
export const setPasscode = (page: Page, name = 'amelia') =>
  page.evaluate(`localStorage.setItem('varbo.secure.826_${name}varbo.examplePASSCODE', '${PASSCODE}')`);
