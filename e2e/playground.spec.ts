import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { AMELIA, enterCode, logIn, signIn } from './signIn';

const SPEND = 'GET /customer-api/v2/spend';

test.use({ isTestBuild: true, locale: 'en-GB' });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const openAccount = (page: Page) => page.getByRole('tab', { name: 'My Account' }).click();

async function leave(page: Page, { to }: { to: string }) {
  await press(page, 'Back');
  await seeScreen(page, 'PlaygroundHome');
  await press(page, 'Back');
  await seeScreen(page, to);
}

test('the back end that a tester chooses stays until a reset or a purge', async ({ page }) => {
  const environment = page.getByTestId('playground-environment');
  const see = async (name: string) => {
    await press(page, 'Playground');
    await expect(environment).toContainText(name);
  };
  const choose = async (name: string) => {
    await environment.click();
    await restartBy(page.getByRole('radio', { name }).click());
  };
  const restartBy = (tap: Promise<void>) => Promise.all([page.waitForEvent('load'), tap]);

  await page.goto('/');
  await see('Production');
  await expectAccessible(page);
  await choose('Staging');
  await see('Staging');
  await restartBy(press(page, 'Reset Env'));
  await see('Production');
  await choose('SIT');
  await see('SIT');
  await press(page, 'Purge stored state');
  await page.reload();
  await see('Production');
});

test('a customer stays signed in whatever country a tester has chosen', async ({ page, backEnd }) => {
  await page.goto('/');
  await press(page, 'Playground');
  await press(page, 'Country Settings');
  await page.getByTestId('playground-country').click();
  await page.getByRole('radio', { name: 'United States' }).click();
  await expect(page.getByText('Country mock: enabled')).toBeVisible();
  await expectAccessible(page);
  await leave(page, { to: 'WelcomeToVarbo' });
  await press(page, 'Sign In');
  await logIn(page, AMELIA);
  await enterCode(page);

  await backEnd.tell('faults', { call: SPEND, expireTokens: true, times: 1 });
  const renewal = page.waitForResponse(/renew-accesstoken/);
  await openAccount(page);
  expect((await renewal).ok()).toBe(true);
  await page.reload();
  // Only customers who are signed in are asked to create a passcode.
  await expect(page.getByRole('heading', { name: 'Create a passcode' })).toBeVisible();
});

test('a tester can override a flag, and later go back to its real value', async ({ page }) => {
  const icons = page.getByRole('button', { name: 'App Icon' });
  const openFlags = async () => {
    await press(page, 'Playground');
    await press(page, 'LD Flags');
  };
  await signIn(page);
  await openAccount(page);
  await expect(icons).toBeVisible();

  await openFlags();
  await page.getByRole('switch', { name: 'Enable mocks' }).click();
  await page.getByRole('textbox', { name: 'Search toggles' }).fill('ICON');
  await page.getByRole('switch', { name: 'mobile-icon-switcher:' }).click();
  await expectAccessible(page);
  await leave(page, { to: 'AccountHome' });
  await expect(icons).toBeHidden();

  await openFlags();
  await page.getByRole('switch', { name: 'Enable mocks', checked: true }).click();
  await leave(page, { to: 'AccountHome' });
  await expect(icons).toBeVisible();
});

test('a device that has forgotten its customer asks for the code again', async ({ page }) => {
  await signIn(page);
  await openAccount(page);
  await press(page, 'Playground');
  await press(page, 'Clear Secure Store');
  await expectAccessible(page);
  await page.getByRole('textbox', { name: 'Email' }).first().fill(AMELIA);
  await page.getByTestId('clear-token-button').click();
  await leave(page, { to: 'AccountHome' });
  await press(page, 'Log out');
  await press(page, 'Sign In');
  await logIn(page, AMELIA);
  await expect(page.getByText('For a little extra security')).toBeVisible();
});
