import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { enterCredentials, logIn } from './signIn';

const CIRCLE = { x: 12, y: 12 };

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
const fill = (page: Page, name: string | RegExp, text: string) =>
  page.getByRole('textbox', { name }).last().fill(text);

interface Applicant {
  email: string;
  lastName: string;
  birthday: string;
  phone: string;
  /** The beginning of the address, by which the search finds it. */
  house: string;
}

async function applyFor(page: Page, { email, lastName, birthday, phone, house }: Applicant) {
  await page.goto('/');
  await press(page, 'Get Started');
  await enterCredentials(page, email);
  await page.getByRole('checkbox').first().click({ position: CIRCLE });
  await press(page, 'Create account');
  await seeScreen(page, 'GetStarted');
  await page.getByTestId('get-started-button').click();
  await fill(page, /Mobile number/, phone);
  await press(page, 'Next');
  await page.getByLabel('Digit 1 of 6').fill('246810');
  await seeScreen(page, 'PersonalDetails');
  await fill(page, 'Legal first name', 'Nora');
  await fill(page, 'Legal last name', lastName);
  await fill(page, 'Date of birth', birthday);
  await page.getByTestId('loqate-address-search').click();
  await fill(page, 'Search for home address', house);
  await press(page, new RegExp(`^${house}`));
  await expect(page.getByTestId('loqate-address-details')).toContainText(house);
}

/** The button works only once the customer has scrolled to the end. */
async function readToEnd(page: Page) {
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await page.getByText(/The APR is calculated/).scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Continue' }).click();
}

test.describe('in the UK', () => {
  test.use({ locale: 'en-GB' });

  test('a customer signs for their credit once, whatever fails on the way', async ({ page, backEnd }) => {
    const email = 'new@varbo.example';
    await applyFor(page, {
      email,
      lastName: 'Sprout',
      birthday: '12041992',
      phone: '7700900123',
      house: '3 Old Ropewalk',
    });
    const applied = 'POST /customer-api/submitcustomer/{token}';
    await backEnd.tell('faults', { call: applied, loseAnswer: true, times: 1 });
    await press(page, 'Ready To Submit');
    await expect(page.getByText('We couldn’t finish setting up your account')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Log in');
    await backEnd.tell('faults', {
      call: 'GET /customer-api/agreement/uk-rca-instore-fees',
      status: 500,
      times: 1,
    });
    await logIn(page, email);

    await expect(page.getByText('Next up, you’ll need to sign a credit agreement.')).toBeVisible();
    await expectAccessible(page);
    await press(page, 'Continue');
    const signature = page.getByRole('button', { name: 'Sign and agree' });
    await expect(signature).toBeDisabled();
    await press(page, 'Try again');
    await expect(page.frameLocator('[title=Agreement]').getByText('Nora Sprout')).toBeAttached();
    await expectAccessible(page);
    const signed = 'PUT /customer-api/agreement/signature';
    await backEnd.tell('faults', { call: signed, loseAnswer: true, times: 1 });
    const completed = 'POST /customer-api/complete-onboarding/{customerId}';
    await backEnd.tell('faults', { call: completed, status: 500, times: 1 });
    await signature.click();
    await press(page, 'Try again');
    await seeScreen(page, 'WhatsLeft');
    await page.reload();
    await expect(page.getByText('Create a passcode')).toBeVisible();
  });
});

test.describe('in the US', () => {
  test.use({ locale: 'en-US' });

  test('a customer applies and gets credit without signing an agreement', async ({ page }) => {
    await applyFor(page, {
      email: 'new@varbo.example',
      lastName: 'Lund',
      birthday: '04121992',
      phone: '2025550123',
      house: '3 Old Foundry Road',
    });
    await press(page, 'Ready To Submit');
    await fill(page, 'Social security number', '123456789');
    await press(page, 'Finish Setup');
    await expect(page.getByText('Welcome to Varbo Keystone!')).toBeVisible();
    await expectAccessible(page);
    await readToEnd(page);
    await expect(page.getByText(/You must pay 25% of your purchase price upfront/)).toBeVisible();
    await press(page, 'Continue');
    await seeScreen(page, 'HowToShop');
    await expectAccessible(page);
    await press(page, 'Continue');
    await seeScreen(page, 'WhatsLeftOld');
    await expectAccessible(page);
    // The next screen has "Skip For Now" in the same place. The second press must not reach it.
    await page.getByRole('button', { name: 'Finish Last Steps' }).dblclick({ delay: 90 });
    await seeScreen(page, 'OutstandingTasks');
    await expectAccessible(page);
    await press(page, 'Add your debit card');
    await press(page, 'Add Debit Card');
    await seeScreen(page, 'UpdatedCard');
    await press(page, 'Back');
    await seeScreen(page, 'DebitCardEducation');
    await page.goBack();
    await press(page, 'Skip For Now');
    await seeScreen(page, 'Dashboard');
    await page.reload();
    await expect(page.getByText('Create a passcode')).toBeVisible();
  });
});
