import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { signInAs } from './signIn';

const LIMIT = 'GET /customer-api/limit-builder';

/** A task, the screen that it opens, and the screen to which Back leads from there. */
type Task = [task: string, screen: string, beneath: string];

test.use({ locale: 'en-GB' });

async function openLimit(page: Page) {
  await page.getByRole('button', { name: /Available credit limit/ }).click();
  await seeScreen(page, 'CreditLimit');
}

test('the credit limit is shown on a first visit, after a rise, after a fall and without a network', async ({
  page,
  backEnd,
}) => {
  // The limit can be fetched neither at the start of the app nor on the first visit.
  await backEnd.tell('faults', { call: LIMIT, status: 500, times: 2 });
  const setLimit = (limit: number) => backEnd.tell('credit-limit', { emailId: 'gwen@varbo.example', limit });
  const change = page.getByTestId('limit-change');
  await signInAs(page, 'gwen');
  await openLimit(page);
  const failure = page.getByText('Oops, something went wrong');
  await expect(failure).toBeVisible();
  await expect(page.getByText('Current limit')).toBeHidden();
  await page.goBack();

  await openLimit(page);
  await expect(page.getByText('Current limit')).toBeVisible();
  await expect(page.getByText('Nice work.')).toBeVisible();
  await expect(change).toBeHidden();
  await expectAccessible(page);
  await page.goBack();

  await setLimit(850);
  await openLimit(page);
  await expect(page.getByTestId('current-limit')).toHaveText('£850');
  await expect(change).toHaveAccessibleName(/^Increased by £\d+$/);
  await page.goBack();

  await setLimit(800);
  await openLimit(page);
  await expect(change).toHaveAccessibleName('Decreased by £50');
  await page.goBack();

  await page.route('**/customer-api/limit-builder', (route) => route.abort());
  await openLimit(page);
  await expect(failure).toBeVisible();
  await expect(page.getByTestId('current-limit')).toHaveText('£800');
});

test('a film leads to the credit limit, and is paused when the customer comes back', async ({ page }) => {
  await signInAs(page, 'harry');
  await page.getByRole('button', { name: 'Credit Builder' }).click();
  await expect(page.getByRole('button', { name: 'Pause' })).toBeVisible();
  await page.getByRole('button', { name: "Let's go" }).click();
  await seeScreen(page, 'CreditLimit');
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Play' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Close' }).dblclick();
  await seeScreen(page, 'Dashboard');
});

const BANK: Task = ['Connect your bank account', 'OpenBankingConnectAccount', 'CreditLimit'];
const PURCHASE: Task = ['Make your first purchase', 'EcjEducation', 'CreditLimit'];
/** This task's screen belongs to My Account, so Back leads there. */
const CARD: Task = ['Link a debit card', 'AddDebitCard', 'AccountHome'];

for (const [name, locale, tasks] of [
  ['harry', 'en-GB', [BANK, PURCHASE]],
  ['quinn', 'en-US', [PURCHASE, CARD]],
] as const) {
  test.describe(`with the locale ${locale}`, () => {
    test.use({ locale });
    test('each open task opens its screen, and Back leaves it again', async ({ page }) => {
      await signInAs(page, name);
      // Opens the screen by a link, since the dashboard is blocked for customers who have no debit card yet.
      await page.evaluate("varbo.openLink('com.payvarbo.app://credit_limit_builder')");
      await expect(page.getByTestId('incomplete-bubble')).toHaveCount(tasks.length);
      for (const [task, screen, beneath] of tasks) {
        await page.getByRole('button', { name: task }).click();
        await seeScreen(page, screen);
        await page.getByRole('button', { name: 'Back' }).click();
        await seeScreen(page, beneath);
      }
    });
  });
}
