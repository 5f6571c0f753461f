import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { enterCredentials, logIn } from './signIn';

const EMAIL = 'new@varbo.example';
const CIRCLE = { x: 12, y: 12 };

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });

async function signUp(page: Page, consent: string | RegExp) {
  await page.goto('/');
  await expect(page.getByText('Two ways to pay with Varbo.')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Get Started');
  await enterCredentials(page, EMAIL);
  // Only the circle is sure to tick the box: the label beside it may hold links.
  await page.getByRole('checkbox', { name: consent }).click({ position: CIRCLE });
  await expectAccessible(page);
  await press(page, 'Create account');
  await seeScreen(page, 'GetStarted');
}

async function comeBack(page: Page) {
  await page.reload();
  await press(page, 'Sign In');
  await logIn(page, EMAIL);
}

async function proveNumber(page: Page, number: string) {
  await press(page, 'Continue');
  await field(page, /^Mobile number/).fill(number);
  await press(page, 'Next');
  await page.getByLabel('Digit 1 of 6').fill('246810');
  await seeScreen(page, 'PersonalDetails');
}

async function describeYourself(page: Page, lastName: string, birthday: string) {
  await field(page, 'Legal first name').fill('Robin');
  await field(page, 'Legal last name').fill(lastName);
  await field(page, 'Date of birth').fill(birthday);
}

async function findHome(page: Page, street: string, house: RegExp) {
  await field(page, 'Search for home address').click();
  await field(page, 'Search for home address').last().fill(street);
  await page.getByRole('button', { name: /addresses$/ }).click();
  await page.getByRole('button', { name: house }).click();
  await expect(page.getByTestId('loqate-address-details')).toBeVisible();
}

test.describe('in Great Britain', () => {
  test.use({ locale: 'en-GB' });

  test('an application survives mistakes, failures and restarts', async ({ page, backEnd }) => {
    await signUp(page, 'I’ve checked my email is correct');
    await expectAccessible(page);
    await comeBack(page);
    await seeScreen(page, 'GetStarted');

    await press(page, 'Continue');
    await expectAccessible(page);
    await backEnd.tell('faults', { call: 'POST /customer-api/sendotp', loseAnswer: true, times: 1 });
    await field(page, /^Mobile number/).fill('07700900123');
    await press(page, 'Next');
    await expect(field(page, /^Mobile number/)).toBeEditable();
    await press(page, 'Next');
    await page.getByLabel('Digit 1 of 6').fill('246811');
    await expect(page.getByText('Incorrect OTP code')).toBeVisible();
    await expectAccessible(page);
    await page.getByLabel('Digit 6 of 6').fill('0');
    await press(page, 'Next');

    await seeScreen(page, 'PersonalDetails');
    await comeBack(page);
    await seeScreen(page, 'PersonalDetails');
    await expectAccessible(page);
    await findHome(page, 'ropewalk', /^3 Old Ropewalk/);
    await describeYourself(page, 'Review', '31121990');
    await backEnd.tell('faults', { call: 'POST /customer-api/register', status: 500, times: 1 });
    await press(page, 'Ready To Submit');
    await expect(field(page, 'Legal last name')).toBeEditable();
    await expectAccessible(page);
    await press(page, 'Ready To Submit');

    await expect(page.getByText('Thanks for signing up to Varbo!')).toBeVisible();
    await expectAccessible(page);
    await page.goBack();
    await seeScreen(page, 'SignIn');
    await logIn(page, EMAIL);
    await expect(page.getByText('Thanks for signing up to Varbo!')).toBeVisible();
  });
});

test.describe('in the US', () => {
  test.use({ locale: 'en-US', timezoneId: 'America/New_York' });

  test('the last question is the social security number', async ({ page }) => {
    await signUp(page, /you authorize us/);
    await proveNumber(page, '5125550123');
    await describeYourself(page, 'Refused', '12311990');
    await findHome(page, 'juniper', /^5 Juniper Terrace/);
    await press(page, 'Ready To Submit');
    await press(page, 'Finish Setup');
    await expect(page.getByText('Please enter a valid social security number')).toBeVisible();
    await expectAccessible(page);
    const number = page.getByLabel('Social security number');
    // Browsers would fill the customer's password into a password field.
    await expect(number).toHaveAttribute('type', 'text');
    await number.fill('123456789');
    await press(page, 'Finish Setup');
    await expect(page.getByText('Thank you for your interest in Varbo')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Back');
    await seeScreen(page, 'SignIn');
  });
});
