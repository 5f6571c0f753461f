import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { PASSCODE, setPasscode, signIn } from './signIn';

async function tap(page: Page, digits: string) {
  for (const name of digits) await page.getByRole('button', { name, exact: true }).click();
}

test.use({ locale: 'en-GB' });

test('a passcode keeps everybody else out', async ({ page, backEnd }) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
  await setPasscode(page);

  // Neither a refused call nor a link nor the way back leads around the lock.
  await backEnd.tell('faults', { call: 'GET /customer-api/v2/meta/promo-info', status: 401 });
  const refused = page.waitForResponse((answer) => answer.status() === 401);
  await page.goto('/my_account');
  await refused;
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expectAccessible(page);

  // A dialog closes together with the screen that has opened it.
  await page.getByText('Forgot passcode?').click();
  await expect(page.getByRole('dialog', { name: 'Do you want to log out?' })).toBeVisible();
  await page.evaluate("varbo.setFlag('mobile-outage-screen', true)");
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.evaluate("varbo.setFlag('mobile-outage-screen', undefined)");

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

test('Face ID opens the lock, at the second try if the first one fails', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
  await page.evaluate("localStorage.setItem('BIOMETRICS_LOGIN_ENABLED', 'true')");
  await page.addInitScript(failFirstLook);
  await page.reload();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Create a passcode')).toBeVisible();

  await setPasscode(page);
  await page.reload();
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await page.getByRole('button', { name: 'Face ID' }).click();
  await expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
});

/** Runs in the page, before the app does. Has the first check by Face ID fail. */
function failFirstLook() {
  Object.defineProperty(globalThis, 'varbo', {
    configurable: true,
    set(value) {
      Object.defineProperty(globalThis, 'varbo', { value });
      value.fail('biometrics', 'authenticate', new Error('user_cancel'), 1);
    },
  });
}
