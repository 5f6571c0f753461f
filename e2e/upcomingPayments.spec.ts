import type { Page } from '@playwright/test';
import { addDays, format } from 'date-fns';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { signInAs } from './signIn';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const sheet = (page: Page) => page.getByRole('dialog');
const tick = (page: Page, name: string) => page.getByRole('checkbox', { name: new RegExp(`^${name}`) });

const approve = (page: Page) =>
  page.frameLocator('iframe[title="Your bank"]').getByRole('button', { name: 'Approve' }).click();

async function openUpcoming(page: Page) {
  await page.getByRole('tab', { name: 'Purchases' }).click();
  const upcoming = page.getByRole('tab', { name: /^Upcoming/ });
  // If this were a link, customers could open it in a new browser tab, where the app would start afresh.
  await expect(upcoming).not.toHaveAttribute('href');
  await upcoming.click();
}

async function pressDay(page: Page, daysAhead: number) {
  const name = format(addDays(new Date(), daysAhead), 'iiii, d MMMM');
  const day = page.getByRole('button', { name: new RegExp(`^${name}`) });
  if ((await day.count()) === 0) await press(page, /^Next$/);
  await day.focus();
  await page.keyboard.press('Enter');
}

async function swipeCalendar(page: Page, distance: number) {
  const calendar = page.getByTestId('payments-calendar').filter({ visible: true });
  const { x, y, width } = (await calendar.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  const start = x + width / 2;
  await page.mouse.move(start, y + 100);
  await page.mouse.down();
  await page.mouse.move(start + distance, y + 100, { steps: 10 });
  await page.mouse.up();
}

test.describe('in the UK', () => {
  test.use({ locale: 'en-GB' });

  test('a customer can pay what is overdue, or the payments that they tick', async ({ page }) => {
    await signInAs(page, 'wes');
    await press(page, 'Pay now');
    await expect(sheet(page)).toContainText('Make a payment of £21.12');
    await expectAccessible(page);
    await press(page, 'Cancel');
    await expect(sheet(page)).toHaveCount(0);
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
    await press(page, /Next 30 days/);
    await expect(page.getByRole('button', { name: 'Make a payment of £95.37' })).toBeVisible();
    await expectAccessible(page);

    await press(page, 'Show calendar');
    await expectAccessible(page);
    await swipeCalendar(page, 150);
    await seeScreen(page, 'UpcomingPurchases');
    await pressDay(page, 8);
    await pressDay(page, 9);
    await press(page, 'Hide calendar');
    await tick(page, 'Alder & Wren, 3rd instalment').click();
    await press(page, 'Make a payment of £37.12');
    await press(page, 'Confirm');
    await page.getByLabel('CVV', { exact: true }).fill('123');
    await press(page, 'Done');
    await page.frameLocator('iframe[title="Your bank"]').getByRole('button', { name: 'Approve' }).click();
    await expect(sheet(page)).toContainText('Thanks for your £37.12 payment');
    await press(page, 'Done');
    await expect(page.getByText('Your instalment is overdue')).toHaveCount(0);
    await expect(page.getByRole('button', { name: 'Make a payment of £58.25' })).toBeVisible();
  });
});

test.describe('in the US', () => {
  test.use({ locale: 'en-US' });

  test('a customer can see what is due on a single day, and pay from there', async ({ page }) => {
    await signInAs(page, 'blake');
    await openUpcoming(page);
    const total = page.getByTestId('total-due-amount');
    await expect(total).toHaveText('$111.37');
    await expectAccessible(page);

    // The view begins with the first payment that isn't overdue.
    await press(page, /^Choose your time frame/);
    await expectAccessible(page);
    await sheet(page).getByRole('radio', { name: 'Daily' }).click();
    await expect(sheet(page)).toHaveCount(0);
    await expect(total).toHaveText('$21.12');
    await expectAccessible(page);
    await swipeCalendar(page, -150);
    await expect(total).toHaveText('$16.00');
    await press(page, 'Previous');
    await expect(total).toHaveText('$21.12');
    await seeScreen(page, 'UpcomingPurchases');

    await press(page, 'Make a payment');
    await sheet(page)
      .getByRole('radio', { name: /^Pay overdue/ })
      .click();
    await press(page, 'Continue');
    await page.getByLabel('CVV', { exact: true }).fill('123');
    await press(page, 'Pay now');
    await approve(page);
    await expect(sheet(page)).toContainText('Thank you for your payment of $21.12');
    await press(page, 'Done');
    await expect(page.getByText('Your installment is overdue')).toHaveCount(0);
    await press(page, /^Alder & Wren/);
    await seeScreen(page, 'PaymentDetails');
  });
});
