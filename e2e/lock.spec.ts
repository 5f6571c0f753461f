import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { signIn } from './signIn';

const PASSCODE = '0258';

async function tap(page: Page, digits: string) {
  for (const name of digits) await page.getByRole('button', { name, exact: true }).click();
}

test.use({ locale: 'en-GB' });

test('a passcode keeps everybody else out', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
  await page.evaluate("varbo.setFlag('mobile-passcode', true)");
  await page.reload();

  await expect(page.getByText('Create a passcode')).toBeVisible();
  await expectAccessible(page);
  await tap(page, PASSCODE);
  await expect(page.getByText('Confirm passcode')).toBeVisible();
  await page.keyboard.type(PASSCODE);
  await expect(page.getByText('Passcode updated')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();

  // Neither a link nor the way back leads around it.
  await page.goto('/my_account');
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expectAccessible(page);
  await tap(page, '0000');
  await expect(page.getByText('Wrong passcode, try again')).toBeVisible();
  await tap(page, PASSCODE);
  await expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
  const told = await page.evaluate('JSON.stringify(varbo.journal)');
  expect(told).not.toContain(`"${PASSCODE}"`);
  expect(told).not.toContain('number-pad');

  await page.reload();
  for (const wrong of ['1111', '2222', '3333', '4444', '5555']) {
    await expect(page.getByRole('progressbar', { name: 'Passcode' })).toHaveAttribute('aria-valuenow', '0');
    await page.keyboard.type(wrong);
  }
  await expect(page.getByText('Too many wrong passcodes. Please log in again.')).toBeVisible();
  await expect(page.getByText('Welcome back!')).toBeVisible();
});
