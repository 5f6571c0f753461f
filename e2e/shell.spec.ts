import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { expectNoScrollBars } from './expectNoScrollBars';
import { seeScreen } from './seeScreen';
import { enterCode, enterCredentials, logIn, PASSCODE, setPasscode, signIn, signInAs } from './signIn';

test.use({ locale: 'en-GB' });

async function seeHeading(page: Page, name: string) {
  await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
  await expectAccessible(page);
}

async function reachScreen(page: Page, route: string) {
  await seeScreen(page, route);
  await expectNoScrollBars(page);
  await expectAccessible(page);
}

test('a guest can begin to sign up, or sign in and get to the dashboard', async ({ page }) => {
  const see = (name: string) => seeHeading(page, name);
  const reach = (route: string) => reachScreen(page, route);

  await page.goto('/');
  await see('Two ways to pay with Varbo.');
  await page.getByRole('button', { name: 'Get Started' }).click();
  await see('Create your Varbo account');
  await enterCredentials(page, 'new@varbo.example');
  await page.getByRole('checkbox', { name: 'I’ve checked my email is correct' }).click();
  await page.getByRole('button', { name: 'Create account' }).click();
  await reach('GetStarted');

  // From here on other customers sign in, since the new one has not finished signing up.
  await page.reload();
  await page.route('**/SignInScreen-*.js', (route) => route.abort());
  await page.getByRole('button', { name: 'Sign In' }).click();
  await see('Something went wrong');
  await page.getByRole('button', { name: 'Go back' }).click();
  await see('Two ways to pay with Varbo.');
  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.unroute('**/SignInScreen-*.js');
  await page.getByRole('button', { name: 'Try again' }).click();
  await logIn(page, 'refused@varbo.example');
  await reach('INELIGIBLE');
  await page.getByTestId('nav-header-back-btn').filter({ visible: true }).click();
  await logIn(page, 'ben@varbo.example');
  await enterCode(page);
  await reach('Dashboard');

  await page.reload();
  await see('Create a passcode');
  await page.keyboard.type(PASSCODE);
  await see('Confirm passcode');
  await page.keyboard.type(PASSCODE);
  await see('Passcode created');
  await page.getByRole('button', { name: 'Done' }).click();
  await reach('Dashboard');
});

test('a customer gets from the lock through every tab to the sign-out', async ({ page }) => {
  const see = (name: string) => seeHeading(page, name);
  const reach = (route: string) => reachScreen(page, route);

  await signIn(page);
  await setPasscode(page);
  await page.reload();
  await see('Enter your passcode');
  await page.keyboard.type(PASSCODE);
  await reach('Dashboard');

  for (const [name, screen] of [
    ['Purchases', 'AllPurchases'],
    ['My Account', 'AccountHome'],
    ['Help', 'Help'],
    ['Shop', 'Dashboard'],
  ] as const) {
    await page.getByRole('tab', { name }).click();
    await reach(screen);
  }

  await page.evaluate("varbo.openLink('com.payvarbo.app://add_debit_card')");
  await reach('AddDebitCard');
  await page.goBack();
  await reach('AccountHome');
  await page.getByRole('button', { name: 'Log out' }).click();
  await see('Two ways to pay with Varbo.');
});

test('the focus moves into each new screen, and back to the button that opened it', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  const heading = (name: string) => page.getByRole('heading', { name });
  await signInAs(page, 'niamh');
  await page.getByRole('tab', { name: 'My Account' }).press('Enter');
  // Waits for the screen, since nobody presses a button in the very frame in which it appears.
  await seeScreen(page, 'AccountHome');
  await button('Personal details').press('Enter');
  await expect(heading('Personal details')).toBeFocused();
  await button('Deactivate account').press('Enter');
  await expect(heading('Are you sure you want to leave?')).toBeFocused();
  await button('No, keep it').press('Enter');
  await expect(button('Deactivate account')).toBeFocused();
  await page.goBack();
  await expect(button('Personal details')).toBeFocused();
});

test('the browser’s back button goes back within the app, also where a screen or a dialog answers it', async ({
  page,
}) => {
  const see = (name: string) => expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
  await signInAs(page, 'felix');
  await seeScreen(page, 'Dashboard');
  await page.evaluate("varbo.setFlag('varbo-express', true)");
  await page.getByTestId('default-setting-button').click();
  await see('Default purchase settings');
  await page.goBack();
  await seeScreen(page, 'Dashboard');

  await page.getByRole('button', { name: 'Varbo Anywhere' }).click();
  await see('Where do you want to pay?');
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await seeScreen(page, 'Dashboard');

  await page.evaluate("varbo.openLink('com.payvarbo.app://retailer/1038')");
  await page.getByRole('button', { name: /^Pay over 6 weeks/ }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: '3 Vouchers found' }).click();
  await see('Handset Harbour Vouchers');
  await page.goBack();
  await seeScreen(page, 'Dashboard');

  await page.reload();
  await see('Create a passcode');
  await page.keyboard.type(PASSCODE);
  await see('Confirm passcode');
  await page.goBack();
  await see('Create a passcode');
  await page.goBack();
  await seeScreen(page, 'Dashboard');
});
