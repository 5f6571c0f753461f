import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { AMELIA, enterCode, logIn, openSignIn, signIn } from './signIn';

test.use({ locale: 'en-GB' });

const SIGN_IN = 'POST /customer-api/auth0/signin';
const CUSTOMER = 'GET /customer-api/customer-detail';
const RENEWAL = 'POST /customer-api/auth0/renew-accesstoken';
const NO_CONNECTION = "We can't reach Varbo. Please check your connection and try again.";

const seeWelcome = (page: Page) => expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
const seeApp = (page: Page) => expect(page.getByRole('tab', { name: 'My Account' })).toBeVisible();
const seeCodeEntry = (page: Page) => expect(page.getByText('For a little extra security')).toBeVisible();

/** Runs in the page, before the app does: each call gives up after a tenth of the time that a customer would wait. */
function hurry() {
  const timeout = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout');
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
    set(milliseconds) {
      timeout?.set?.call(this, milliseconds / 10);
    },
  });
}

const failures = [
  { what: 'a wrong password', password: 'Wrong-1234', says: 'Wrong email or password' },
  {
    what: 'a suspended account',
    email: 'grace@varbo.example',
    says: 'You are suspended by admin.Please contact to varbo admin.',
  },
  {
    what: 'a back end that does not answer',
    fault: { delay: 60_000 },
    says: NO_CONNECTION,
  },
];

for (const { what, email = AMELIA, password, fault, says } of failures) {
  test(`${what} keeps a customer out until the next try`, async ({ page, backEnd }) => {
    if (fault) await backEnd.tell('faults', { call: SIGN_IN, times: 1, ...fault });
    await page.addInitScript(hurry);
    await openSignIn(page);
    await logIn(page, email, password);
    await expect(page.getByText(says)).toBeVisible();
    await expectAccessible(page);
    await logIn(page, AMELIA);
    await seeCodeEntry(page);
  });
}

test('a customer who is taken for a bot can go on after solving a puzzle', async ({ page, backEnd }) => {
  await backEnd.tell('bot-check', { outcome: 'puzzle' });
  await openSignIn(page);
  await logIn(page, AMELIA);
  const puzzle = page.frameLocator('[title="Security check"]');
  await puzzle.getByRole('button', { name: 'Turn left' }).click({ clickCount: 2 });
  await expectAccessible(page);
  await puzzle.getByRole('button', { name: 'Done' }).click();
  await seeCodeEntry(page);
});

test('a wrong code can be corrected, and the right one is not asked for again', async ({ page, backEnd }) => {
  await openSignIn(page);
  await logIn(page, AMELIA);
  await enterCode(page, '246811');
  await expect(page.getByText('That code is not right. Please check it and try again.')).toBeVisible();
  await expectAccessible(page);
  await backEnd.tell('faults', { call: CUSTOMER, status: 500, times: 1 });
  await page.getByLabel('Digit 6 of 6').fill('0');
  await page.getByRole('button', { name: 'Verify and Proceed' }).click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.getByRole('button', { name: 'Verify and Proceed' }).click();
  await seeApp(page);
});

test('a late answer to a code does not sign in a customer who has gone back', async ({ page }) => {
  await openSignIn(page);
  await logIn(page, AMELIA);
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const CODE = '**/customer-api/device/token';
  await page.route(CODE, (route) => isAnswered.then(() => route.continue()), { times: 1 });
  await enterCode(page);
  await page.getByRole('button', { name: 'Back' }).click();
  await logIn(page, 'ben@varbo.example');
  await seeCodeEntry(page);

  const late = page.waitForResponse(CODE);
  answer();
  await late;
  await enterCode(page);
  await seeApp(page);
  expect(await page.evaluate("localStorage.getItem('varbo.secure.USER_EMAIL')")).toBe('ben@varbo.example');
});

test('a customer stays signed in after a start without a network, but not after the session has ended', async ({
  page,
  backEnd,
}) => {
  await signIn(page);
  await page.route('**/customer-api/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByText(NO_CONNECTION)).toBeVisible();
  await expectAccessible(page);

  await page.unroute('**/customer-api/**');
  await backEnd.tell('faults', { call: RENEWAL, delay: 1000 });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Create a passcode')).toBeVisible();

  await backEnd.tell('reset');
  await page.reload();
  await seeWelcome(page);
  await expectAccessible(page);
});

test('the back end keeps idle connections open for as long as Android uses them', async ({ backEnd }) => {
  const { headers } = await fetch(`${backEnd.url}/sandbox/messages`);
  const [, seconds] = /timeout=(\d+)/.exec(headers.get('keep-alive') ?? '') ?? [];
  expect(Number(seconds)).toBeGreaterThan(10);
});
