import path from 'node:path';
import { type Locator, type Page, test } from '@playwright/test';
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

test('every component is accessible', async ({ page }) => {
  await open(page);
  await expectAccessible(page);
});

test('the fields of a form can be filled in, corrected and cleared', async ({ page }) => {
  await open(page, 'forms');
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });

  await field('Email address').fill('sam@varbo.example');
  await page.keyboard.press('Tab');
  await page.keyboard.type('Secret-1');
  await expect(field('Password')).toHaveAttribute('type', 'password');
  await page.getByRole('button', { name: 'Show' }).click();
  await expect(field('Password')).not.toHaveAttribute('type', 'password');
  await expect(field('Password')).toBeFocused();

  const birthday = field('Date of birth');
  await birthday.pressSequentially('120519901');
  await expect(birthday).toHaveValue('12/05/1990');
  await birthday.press('Home');
  for (const key of ['ArrowRight', 'ArrowRight', 'Backspace', '3', 'ArrowRight', 'Delete', '1']) {
    await page.keyboard.press(key);
  }
  await expect(birthday).toHaveValue('13/15/1990');

  const search = field('Start typing your store...');
  await search.fill('shoes');
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(search).toHaveValue('');
  await expect(search).toBeFocused();

  const state = page.getByRole('button', { name: 'State' });
  await state.click();
  await expect(page.getByRole('radio', { name: 'Texas' })).toBeFocused();
  await expect(page.getByRole('radio', { name: 'Texas' })).toBeInViewport();
  await expectAccessible(page);
  for (const key of ['n', 'ArrowDown', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(state).toContainText('Nevada');
  await expect(state).toBeFocused();
});

test('a one-time code can be typed, corrected and pasted', async ({ page }) => {
  await open(page, 'forms');
  const report = page.getByTestId('otp-report');
  await expect(page.getByLabel('Digit 1 of 6')).toBeFocused();
  await page.keyboard.type('123457');
  await expect(report).toContainText('"code":"123457","isValid":true');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('6');
  await expect(report).toContainText('"code":"123456"');
  await page.getByLabel('Digit 3 of 6').click();
  await page.keyboard.insertText('987-654');
  await expect(report).toContainText('"code":"987654"');
  await page.getByLabel('Digit 1 of 6').click();
  await page.keyboard.type('985645');
  await expect(report).toContainText('"code":"985645"');
});

test('a dialog takes the focus, and gives it back when it closes', async ({ page }) => {
  await open(page, 'overlays');
  const opener = page.getByRole('button', { name: 'Open the dialog' });
  const dialog = page.getByRole('dialog', { name: 'Payment approved' });
  await opener.press('Enter');
  await expect(dialog).toBeFocused();
  await expect(dialog).toHaveCSS('outline-width', '0px');
  await expectAccessible(page);
  await page.keyboard.press('Tab');
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(dialog).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();

  await opener.click();
  await dialog.getByRole('button', { name: 'Continue' }).click();
  await expect(dialog).toBeHidden();
  await opener.click();
  // A tap right after the opening may be the second half of a double tap, so the dialog ignores it.
  await expect(async () => {
    await page.mouse.click(5, 5);
    await expect(dialog).toBeHidden({ timeout: 500 });
  }).toPass();
});

test('a sheet can be closed in every way, and opens again', async ({ page }) => {
  await open(page, 'sheets');
  const sheet = page.getByRole('dialog', { name: 'Snooze this payment?' });
  const openSheet = async () => {
    await page.getByRole('button', { name: 'Snooze', exact: true }).click();
    await expect(sheet).toBeFocused();
  };
  await openSheet();
  await expect(sheet).toContainText('The sheet is open.');
  await expectAccessible(page);
  await page.mouse.click(5, 5);
  await expect(sheet).toBeHidden();

  // The sheet can be closed even while it is still on its way up.
  await openSheet();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();

  await openSheet();
  await sheet.getByRole('button', { name: 'Snooze now' }).dblclick();
  await expect(sheet).toBeHidden();

  await openSheet();
  const title = await restingPlace(sheet.getByRole('heading'));
  await page.mouse.move(title.x, title.y);
  await page.mouse.down();
  await page.mouse.move(title.x, title.y + 300, { steps: 5 });
  await page.mouse.up();
  await expect(sheet).toBeHidden();
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('a sheet that grows stays below the status bar, and all of it can be reached', async ({ page }) => {
    await open(page, 'sheets');
    await page.getByRole('button', { name: 'Pay now' }).click();
    const sheet = page.getByRole('dialog', { name: 'Pay now' });
    const title = sheet.getByRole('heading');
    const pay = sheet.getByRole('button', { name: 'Pay', exact: true });
    // A field takes the focus while the sheet is on its way up. The sheet still stops at the bottom of the screen.
    await expect(sheet.getByRole('textbox', { name: 'Amount' })).toBeFocused();
    expect((await restingPlace(pay)).y).toBeGreaterThan(480);
    await sheet.getByRole('button', { name: 'Show more' }).click();
    await expect(pay).not.toBeInViewport();
    expect((await restingPlace(title)).y).toBeGreaterThan(24);

    // The sheet stays open beneath a list or a dialog that opens over it.
    const frame = sheet.getByRole('button', { name: 'Time frame' });
    await frame.click();
    const options = page.getByRole('dialog', { name: 'Choose your time frame' });
    await options.getByText('Weekly').click();
    await expect(options).toBeHidden();
    await expect(frame).toContainText('Weekly');
    await expect(frame).toBeFocused();
    await sheet.getByRole('button', { name: 'Ask' }).click();
    await expect(page.getByRole('dialog', { name: 'Are you sure?' })).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(1);

    await sheet.getByRole('textbox', { name: 'Amount' }).fill('12.50');
    await pay.click();
    await expect(sheet).toBeHidden();
  });

  test('a long dialog scrolls within one box', async ({ page }) => {
    await open(page, 'overlays');
    await page.getByRole('button', { name: 'Open a long dialog' }).click();
    const dialog = page.getByRole('dialog', { name: 'Terms' });
    await expect.poll(async () => (await dialog.getByTestId('long-dialog').boundingBox())?.width).toBe(240);
    await dialog.getByRole('button', { name: 'Agree' }).click();
    await expect(dialog).toBeHidden();
  });
});

/** Gives an element's place once it has stopped moving. */
async function restingPlace(element: Locator) {
  await expect(element).toBeInViewport();
  let place = await element.boundingBox();
  await expect(async () => {
    const before = place;
    place = await element.boundingBox();
    expect(place).toEqual(before);
  }).toPass({ intervals: [100] });
  return place ?? { x: 0, y: 0 };
}
