import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { PASSCODE, setPasscode, signIn } from './signIn';

test.use({ isTestBuild: true, locale: 'en-GB', contextOptions: { reducedMotion: 'reduce' } });

/** These screens show a loader on purpose: while credit is decided, and while the customer reads a voucher. */
const WAITING = ['Account Setup *', 'Retailer Interstitial'];
/** Amelia has done everything that these screens ask for, so "All done!" opens above them. */
const DONE = ['Whats Left', 'Outstanding Tasks'];

/** Signs that a screen isn't whole: an id in place of a text, a missing value, an error. */
const UNFINISHED = /\b[a-z]\w+\.(?!example)[a-z]\w+|\{\w+\}|undefined|null|NaN|went wrong|error occurred/;

const list = (page: Page) => page.getByRole('heading', { name: 'Fast Travel' });
const rows = (page: Page) => page.getByTestId('list-item').filter({ visible: true });

async function openList(page: Page) {
  await page.getByRole('button', { name: 'Playground' }).click();
  await page.getByRole('button', { name: 'Fast Travel' }).click();
  await expect(rows(page)).toHaveCount(70);
}

async function openListFromAccount(page: Page) {
  await page.getByRole('tab', { name: 'My Account' }).click();
  await openList(page);
}

/** Leaves a screen by starting the app again. The screens marked with * can't be left by going back. */
async function restart(page: Page) {
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Enter your passcode' })).toBeVisible();
  await page.keyboard.type(PASSCODE);
  await openListFromAccount(page);
}

async function expectWhole(page: Page, label: string) {
  await expect(list(page)).toBeHidden();
  if (!WAITING.includes(label)) {
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(0);
  }
  const content = page.getByRole('main');
  await expect(content).toContainText(/\w{3}/, { useInnerText: true });
  expect.soft(await content.innerText(), label).not.toMatch(UNFINISHED);
}

async function goBack(page: Page, label: string) {
  if (DONE.includes(label)) {
    const done = page.getByRole('heading', { name: 'All done!' });
    await expect(done).toBeVisible();
    await page.goBack();
    await expect(done).toBeHidden();
  }
  await page.goBack();
  await expect(list(page)).toBeVisible();
}

for (const [part, first, end] of [
  ['sign-in and sign-up', 0, 14],
  ['new accounts and addresses', 14, 29],
  ['tabs', 29, 50],
  ['declined purchases and others', 50, 70],
] as const) {
  test(`every screen can be opened by itself: ${part}`, async ({ page }) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    await signIn(page);
    await setPasscode(page);
    await openListFromAccount(page);
    const labels = await rows(page).allInnerTexts();
    for (const [index, label] of [...labels.entries()].slice(first, end)) {
      const row = rows(page).nth(index);
      // Some rows have nothing to show.
      if ((await row.getAttribute('role')) !== 'button') continue;
      await row.click();
      await expectWhole(page, label);
      if (label.endsWith('*')) await restart(page);
      else await goBack(page, label);
    }
    expect(errors).toEqual([]);
  });
}

test('a guest can open the screens that guests may see, and leave them again', async ({ page }) => {
  await page.goto('/');
  await openList(page);
  await expectAccessible(page);
  // Nothing opens: only customers have a credit limit.
  await page.getByRole('button', { name: 'Credit Limit' }).click();
  for (const [label, text] of [
    ['Device Trust', 'For a little extra security'],
    ['My Account', 'Your session has ended'],
  ] as const) {
    await page.getByRole('button', { name: label, exact: true }).click();
    await expect(page.getByText(text)).toBeVisible();
    await page.goBack();
    await expect(list(page)).toBeVisible();
  }
});
