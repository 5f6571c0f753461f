import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { AMELIA, enterCode, logIn, openSignIn, PASSCODE, setPasscode } from './signIn';

const CARD = '/varbo_card_settings';

test.use({ locale: 'en-GB', hasWallet: true });

async function openCard(page: Page, email: string) {
  await openSignIn(page, CARD);
  await logIn(page, email);
  await enterCode(page);
}

/** The welcome to the phone's wallet comes with the first wallet button that a phone shows. */
const seeWelcome = (page: Page) =>
  expect(page.getByRole('heading', { name: 'Varbo with Apple Pay' })).toBeVisible();

/** Starts the app again, and waits until it knows whether the card is in the phone's wallet. */
async function restart(page: Page) {
  await setPasscode(page);
  await page.goto(CARD);
  await expect(page.getByText('Enter your passcode')).toBeVisible();
  await page.keyboard.type(PASSCODE);
  await expect(page.getByText('Show card details')).toBeVisible();
  await expect
    .poll(() => page.evaluate("varbo.told('pushNotifications', 'sendTags').length"))
    .toBeGreaterThan(0);
}

test('a customer can add the card to the phone’s wallet, and so can the next customer', async ({ page }) => {
  const addToWallet = page.getByRole('button', { name: 'Add to Apple Wallet' });
  await openCard(page, AMELIA);
  await seeWelcome(page);
  await expectAccessible(page);

  const alert = page.waitForEvent('dialog').then(async (dialog) => {
    await dialog.accept();
    return dialog.message();
  });
  await addToWallet.click();
  await page.getByRole('button', { name: 'Not now' }).click();
  expect(await alert).toContain('Something went wrong!');
  await restart(page);

  await addToWallet.click();
  await page.getByRole('button', { name: 'Add card' }).click();
  await expect(page.getByText('You can now use Apple Pay')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Start shopping' }).click();
  await expect(page.getByText('Show card details')).toBeVisible();
  await expect(addToWallet).toBeHidden();
  await restart(page);
  await expect(addToWallet).toBeHidden();

  await page.getByRole('tab', { name: 'My Account' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByText('Two ways to pay with Varbo.')).toBeVisible();
  await openCard(page, 'chloe@varbo.example');
  await expect(addToWallet).toBeVisible();
});

test('a customer without a debit card has to link one before using the wallet', async ({ page }) => {
  await openCard(page, 'kate@varbo.example');
  await seeWelcome(page);
  await page.getByRole('button', { name: 'Add to Apple Wallet' }).click();
  await expect(page.getByText("you'll need to link your debit card")).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Add debit card' }).click();
  await seeScreen(page, 'AddDebitCard');
});
