import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { AMELIA, enterCode, logIn, openSignIn } from './signIn';

const seeApp = (page: Page) => expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
const seeWelcome = (page: Page) => expect(page.getByText('Two ways to pay with Varbo.')).toBeVisible();

test.describe('a customer', () => {
  test.use({ locale: 'en-GB' });

  test('signs out and leaves the device to somebody else', async ({ page }) => {
    await openSignIn(page);
    await expectAccessible(page);
    await logIn(page, AMELIA);
    await expect(page.getByText('For a little extra security')).toBeVisible();
    await expectAccessible(page);
    await enterCode(page);
    await page.getByRole('tab', { name: 'My Account' }).click();
    await expectAccessible(page);
    await page.getByRole('button', { name: 'Log out' }).click();
    await seeWelcome(page);
    await expect(async () => {
      expect(await page.evaluate('JSON.stringify(localStorage)')).not.toMatch(/amelia@|Hart|V00001001/);
    }).toPass();
    await page.reload();
    await seeWelcome(page);

    await page.getByRole('button', { name: 'Sign In' }).click();
    await logIn(page, 'ben@varbo.example');
    await enterCode(page);
    await seeApp(page);
  });

  test('who has an agreement to sign is not in before that, also after a restart', async ({ page }) => {
    await openSignIn(page);
    await logIn(page, 'sign@varbo.example');
    await seeScreen(page, 'CreditSuccess');
    await page.reload();
    await seeWelcome(page);
  });

  test('chooses a new password when the old one is forgotten', async ({ page, request }) => {
    await openSignIn(page);
    await page.getByText('Forgot your password?').click();
    await expect(page.getByText("Not to worry, let's get you a new one")).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('textbox', { name: 'Email' }).fill(AMELIA);
    await page.getByRole('button', { name: 'Send Link' }).click();
    await expect(page.getByText("We've just sent you an email to reset your password.")).toBeVisible();

    const [{ link }] = await (await request.get('/sandbox/messages')).json();
    await request.post(link, { data: { password: 'Brand-new-1' } });
    await logIn(page, AMELIA, 'Brand-new-1');
    await enterCode(page);
    await seeApp(page);
  });
});
