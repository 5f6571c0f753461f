import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { logIn, openSignIn } from './signIn';

test.use({ locale: 'en-GB' });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function reach(page: Page, route: string) {
  await seeScreen(page, route);
  await expectAccessible(page);
}

async function linkCard(page: Page, number: string) {
  const field = (name: string) => page.getByRole('textbox', { name });
  await field('Name on card').fill('Sign Person');
  await field('Card number').fill(number);
  await field('Exp').fill('1235');
  await page.getByLabel('CVV', { exact: true }).fill('123');
  await page.keyboard.press('Tab');
  await press(page, 'Add Card');
}

/** Opens the link in the newest mail. The mail app is a frame over the page. */
const followMail = (page: Page) =>
  page.frameLocator('iframe[title=Mail]').getByRole('link', { name: 'Open link' }).first().click();

test('a new customer who has signed does the remaining tasks and gets to the dashboard', async ({ page }) => {
  await openSignIn(page);
  await logIn(page, 'sign@varbo.example');
  await press(page, 'Continue');
  await press(page, 'Sign and agree');
  await reach(page, 'WhatsLeft');
  await press(page, 'Finish Last Steps');
  await reach(page, 'SendEmailVerificationScreen');
  await press(page, 'Open Email App');
  await followMail(page);
  await expect(page.getByText('Thanks! Your email has been verified.')).toBeVisible();
  await seeScreen(page, 'WhatsLeft');

  await press(page, 'Finish Last Steps');
  await reach(page, 'DebitCardEducation');
  await press(page, 'Add Debit Card');
  await seeScreen(page, 'AddDebitCard');
  await linkCard(page, '4111111111111178');
  await page.frameLocator('iframe[title="Your bank"]').getByRole('button', { name: 'Approve' }).click();
  await press(page, 'Continue');
  await reach(page, 'AllDone');
  await press(page, 'Start Shopping');
  await seeScreen(page, 'Dashboard');
});
