import type { Page } from '@playwright/test';

export async function signIn(page: Page, url: string, email = 'amelia@varbo.example') {
  await page.addInitScript(settle);
  await page.goto(url);
  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill('Varbo-1234');
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByLabel('Digit 1 of 6').fill('246810');
  await page.getByRole('button', { name: 'Verify and Proceed' }).click();
  await page.getByText('For a little extra security').waitFor({ state: 'hidden' });
}

/** Runs in the page, before the app does. Prevents what opens by itself on a first visit and would be measured too. */
function settle() {
  localStorage.setItem('BIOMETRICS_SUGGESTED', 'true');
  localStorage.setItem('varbo.phoneWallets', '{"wallets":[]}');
}
