import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { setAway } from './setAway';
import { enterCode, logIn, openSignIn, signIn } from './signIn';

const VAULT = 'POST /customer-api/re-generate-card';
const NUMBER = '5390  1200  0000  1001';
const DIGITS = '5390120000001001';
/** The shop for which Harry's card is unlocked. */
const UNLOCKED_SHOP = 1112;

test.use({ locale: 'en-GB', permissions: ['clipboard-read', 'clipboard-write'] });

const expectCopied = (page: Page, text: string) =>
  expect.poll(() => page.evaluate('navigator.clipboard.readText()')).toBe(text);

test('the full card number is only shown to its owner', async ({ page, backEnd }) => {
  const number = page.getByText(NUMBER);
  const card = page.getByRole('button', { name: 'Show card details' });
  const close = async () => {
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await signIn(page);
  await page.evaluate("localStorage.setItem('BIOMETRICS_SHOW_CARD_ENABLED', 'true')");
  await page.getByRole('tab', { name: 'My Account' }).click();
  await page.getByRole('button', { name: 'Varbo card' }).click();
  await expect(card).toBeVisible();
  await expectAccessible(page);

  await page.evaluate('varbo.answerBiometrics(false)');
  await card.click();
  await expect(page.getByRole('dialog', { name: 'Card details' })).toContainText('****  ****  ****  1001');
  await close();

  await page.evaluate('varbo.answerBiometrics(true)');
  await backEnd.tell('faults', { call: VAULT, status: 500, times: 1 });
  await card.click();
  await expect(page.getByText('There was an error fetching card details. Please try again')).toBeVisible();
  await close();

  await backEnd.tell('faults', { call: VAULT, expireTokens: true, times: 1 });
  await card.click();
  await expect(number).toHaveCount(2);
  await expectAccessible(page);
  // Phones load the app from this computer without https, and then offer no `navigator.clipboard`.
  await page.evaluate(
    "Object.defineProperty(navigator, 'clipboard', { configurable: true, value: undefined })",
  );
  await page.getByRole('button', { name: /^Card number/ }).click();
  await expect(page.getByText('Card number copied')).toBeVisible();
  await page.evaluate('delete navigator.clipboard');
  await expectCopied(page, DIGITS);

  await setAway(page, true);
  await expect(number).toHaveCount(0);
  await setAway(page, false);
  await expect(number).toHaveCount(2);
  await page.evaluate("varbo.openLink('com.payvarbo.app://add_debit_card')");
  await expect(number).toHaveCount(0);
  expect(await page.evaluate('JSON.stringify([varbo.journal, localStorage])')).not.toContain(DIGITS);
});

test('the details of an unlocked card can be copied', async ({ page }) => {
  await openSignIn(page);
  await logIn(page, 'harry@varbo.example');
  await enterCode(page);
  await expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
  await page.evaluate(`varbo.openLink('com.payvarbo.app://retailer/${UNLOCKED_SHOP}')`);
  await expect(page.getByText('5390  1200  0000  1008')).toBeVisible();
  await page.getByText('Tap to copy card number').click();
  await expect(page.getByText('Card number copied')).toBeVisible();
  await expectCopied(page, '5390120000001008');
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Finished shopping?' }).click();
  await page.getByRole('button', { name: 'Trundle Cases', exact: true }).first().click();
  await page.getByRole('button', { name: 'Virtual Card CVV' }).click();
  await expectCopied(page, '208');
  await page.getByRole('button', { name: 'Card details' }).click();
  await page.getByRole('button', { name: 'Card holder name' }).click();
  await expectCopied(page, 'Harry Stone');
  await expectAccessible(page);
});
