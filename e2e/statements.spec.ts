import { expect, expectAccessible, test } from './app';
import { signInAs } from './signIn';

test.use({ locale: 'en-GB' });

const STATEMENTS = 'GET /customer-api/v1/annual-statement';
const HISTORY = 'GET /customer-api/v2/transactionhistory';

test("a statement's purchases load to the last page, even after a failure", async ({ page, backEnd }) => {
  await signInAs(page, 'felix');
  await page.getByRole('tab', { name: 'My Account' }).click();
  await backEnd.tell('faults', { call: STATEMENTS, status: 500, times: 1 });
  await page.getByRole('button', { name: 'Annual Statements' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  const openPurchases = page.getByRole('button', { name: 'See your purchases' }).first();
  await expect(openPurchases).toBeVisible();
  await expectAccessible(page);

  let last = { hasNext: true, names: [] as string[] };
  page.on('response', async (response) => {
    if (!response.ok() || !response.url().includes('transactionFrom')) return;
    const { hasNext, allTransactions } = (await response.json()).data;
    last = { hasNext, names: allTransactions.map(({ displayName }: { displayName: string }) => displayName) };
  });
  const sheet = page.getByRole('dialog');
  const retry = sheet.getByRole('button', { name: 'Try again' });
  await openPurchases.click();
  await expect(sheet.getByText(/^Your purchases for 01.Sep.\d{4} - 31.Aug.\d{4}$/)).toBeVisible();
  await expect(sheet.getByTestId('transactions-container').first()).toBeVisible();
  await expectAccessible(page);

  await backEnd.tell('faults', { call: HISTORY, status: 500, times: 1 });
  const scrollDown = async () => {
    await sheet.getByTestId('all-purchases-flatlist').hover();
    await page.mouse.wheel(0, 2000);
  };
  await expect(async () => {
    await scrollDown();
    await expect(retry).toBeVisible({ timeout: 200 });
  }).toPass();
  await retry.click();
  await expect(async () => {
    await scrollDown();
    expect(last.hasNext).toBe(false);
    await expect(sheet.getByText(last.names.at(-1) ?? '').last()).toBeVisible({ timeout: 200 });
  }).toPass();
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
});
