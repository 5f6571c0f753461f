import path from 'node:path';
import { type Page, test } from '@playwright/test';
import { expect, expectAccessible } from './app';

const PAGE = 'http://gallery.localhost/';

test.use({ locale: 'en-GB' });

async function open(page: Page, section = '') {
  await page.route(`${PAGE}**`, (route) => {
    const { pathname } = new URL(route.request().url());
    return route.fulfill({ path: path.join('dist-gallery', pathname === '/' ? 'index.html' : pathname) });
  });
  await page.goto(`${PAGE}#${section}`);
  await expect(page.getByTestId('gallery')).toBeVisible();
}

test('every component can be read and reached', async ({ page }) => {
  await open(page);
  await expectAccessible(page);
});

test('a form is filled in as people do', async ({ page }) => {
  await open(page, 'forms');
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });

  await field('Email address').fill('sam@varbo.example');
  await page.keyboard.press('Tab');
  await page.keyboard.type('Secret-1');
  await expect(field('Password')).toHaveAttribute('type', 'password');
  await page.getByRole('button', { name: 'Show' }).click();
  await expect(field('Password')).not.toHaveAttribute('type', 'password');
  await field('Date of birth').pressSequentially('120519901');
  await expect(field('Date of birth')).toHaveValue('12/05/1990');

  const search = field('Start typing your store...');
  await search.fill('shoes');
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(search).toHaveValue('');

  await page.getByTestId('state').click();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Texas' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByTestId('state')).toContainText('Texas');
});

test('a code is typed, mended and pasted', async ({ page }) => {
  await open(page, 'forms');
  const report = page.getByTestId('otp-report');
  await expect(page.getByLabel('Digit 1 of 6')).toBeFocused();
  await page.keyboard.type('123457');
  await expect(report).toContainText('"code":"123457","isValid":true');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('6');
  await expect(report).toContainText('"code":"123456"');
  await page.getByLabel('Digit 3 of 6').click();
  await page.keyboard.insertText('987 654');
  await expect(report).toContainText('"code":"987654"');
});

test('a dialog takes the keyboard and gives it back', async ({ page }) => {
  await open(page, 'overlays');
  const opener = page.getByRole('button', { name: 'Open the dialog' });
  const dialog = page.getByRole('dialog');
  await opener.press('Enter');
  await expect(dialog).toBeVisible();
  await expect(page.locator(':focus')).toHaveCSS('outline-width', '0px');
  await expectAccessible(page);
  await page.keyboard.press('Tab');
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();

  await opener.click();
  await dialog.getByRole('button', { name: 'Continue' }).click();
  await expect(dialog).toBeHidden();
  await opener.click();
  await page.mouse.click(5, 5);
  await expect(dialog).toBeHidden();
});

test('a sheet opens as often as it is closed', async ({ page }) => {
  await open(page, 'overlays');
  const sheet = page.getByRole('dialog');
  const openSheet = async () => {
    await page.getByRole('button', { name: 'Open the sheet' }).click();
    await expect(sheet).toBeFocused();
  };
  await openSheet();
  await expect(sheet).toContainText('The sheet is open.');
  await expectAccessible(page);
  await page.mouse.click(5, 5);
  await expect(sheet).toBeHidden();

  // Also while it is still on its way up.
  await openSheet();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await openSheet();
  await sheet.getByRole('button', { name: 'Snooze' }).click();
  await expect(sheet).toBeHidden();
});
