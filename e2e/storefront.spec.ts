import type { Locator, Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { seeScreen } from './seeScreen';
import { signIn } from './signIn';

test.use({ locale: 'en-GB' });

const GROUPS = '**/customer-api/retailers/groups?*';
const RETAILERS = 'GET /customer-api/v2/retailers';
const FILTERED = 'GET /customer-api/v2/retailers/filtered';
const SEARCH = 'GET /customer-api/retailers';

test('a customer gets from the in-store tab through a category to a shop', async ({ page, backEnd }) => {
  // Every request fails, however often the app asks by itself.
  await page.route(GROUPS, (route) => route.fulfill({ status: 500 }));
  await signIn(page);
  // Without this flag a purchase has a screen of its own.
  await page.evaluate("varbo.setFlag('new-ecj-flow-enabled', false)");
  const inStore = page.getByTestId('storefront-in-store');
  // This banner pushes the tabs down, and a browser loses a click whose target moves away under it.
  await expect(page.getByText('Refer a friend to Varbo')).toBeVisible();
  await page.getByRole('tab', { name: 'In-Store' }).click();
  const tryAgain = inStore.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toBeVisible();
  await page.unroute(GROUPS);
  await backEnd.tell('faults', { call: 'GET /customer-api/retailers/groups', delay: 1000, times: 2 });
  await tryAgain.click();
  // An earlier placeholder may still be fading out.
  await expect(inStore.getByTestId('loading-placeholder-retailer-groups').last()).toBeVisible();
  await expect(page.getByRole('heading', { name: 'No fees this week' })).toBeVisible();
  await expectAccessible(page);
  // The list doesn't move sideways, even if the browser scrolls to the button that has the focus.
  const anywhere = inStore.getByRole('button', { name: 'Varbo Anywhere' });
  await anywhere.evaluate((button) => button.scrollIntoView({ block: 'nearest', inline: 'start' }));
  expect((await anywhere.boundingBox())?.x).toBe(16);

  await backEnd.tell('faults', { call: RETAILERS, status: 500, times: 1 });
  await page.getByRole('button', { name: 'Electronics' }).click();
  await seeScreen(page, 'RetailerResults');
  await page.getByRole('button', { name: 'Try again' }).click();
  await page
    .getByTestId(/^btn-category-retailer-/)
    .filter({ hasText: 'Handset Harbour' })
    .click();
  await seeScreen(page, 'RetailerAnywhere');
  await expect(page.getByText('Make sure your Handset Harbour basket is empty')).toBeVisible();

  await page.goBack();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'In-Store', selected: true })).toBeVisible();
  // After the return, both tabs can still be used.
  await page.getByRole('tab', { name: 'Online' }).click();
  await expect(page.getByRole('button', { name: 'Filter', exact: true })).toBeVisible();
  await page.getByRole('tab', { name: 'In-Store' }).click();
  await anywhere.click();
  await seeScreen(page, 'RetailerAnywhere');
});

test('the filters say how many shops they find, and can be removed one by one', async ({ page, backEnd }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Filter', exact: true }).click();
  const drawer = page.getByRole('dialog');
  await drawer.getByRole('button', { name: 'Voucher codes' }).click();
  await expect(drawer.getByRole('button', { name: /^Show \d+ brands$/ })).toBeEnabled();
  await expectAccessible(page);
  // Both the count and the first page fail.
  await backEnd.tell('faults', { call: FILTERED, status: 500, times: 2 });
  await drawer.getByRole('button', { name: 'Lower fees' }).click();
  await drawer.getByRole('button', { name: 'Show brands' }).click();
  await seeScreen(page, 'FilteredRetailers');

  await page.getByRole('button', { name: 'Try again' }).click();
  const results = page.getByTestId('filtered-retailers-results-list');
  await expect(results.getByRole('button').first()).toBeVisible();
  await expectAccessible(page);
  await backEnd.tell('faults', { call: FILTERED, delay: 1000, times: 1 });
  await page.getByTestId('filtered-retailers-filter-label-lowerfees').click();
  await expect(results.getByRole('button')).toHaveCount(0);
  await expect(results.getByRole('button').first()).toBeVisible();
  await page.getByTestId('filtered-retailers-filter-label-vouchers').click();
  await seeScreen(page, 'Dashboard');
});

/** Drags a row to the left with the mouse, and pauses before letting go, so that the row doesn't slide on. */
async function drag(page: Page, row: Locator) {
  const { x, y, height } = (await row.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  await page.mouse.move(x + 300, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + 60, y + height / 2, { steps: 10 });
  await page.waitForTimeout(300);
  await page.mouse.up();
}

/** Scrolls down to a row, which is only drawn once the list is near it. */
async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(200, 500);
  await expect(async () => {
    if (await target.isHidden()) await page.mouse.wheel(0, 300);
    await expect(target).toBeVisible({ timeout: 500 });
  }).toPass();
  await target.scrollIntoViewIfNeeded();
}

test('the rows follow the mouse, and each leads to its shops', async ({ page }) => {
  test.slow();
  // Keeps the row of featured shops from moving on by itself.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page);
  // Without this flag a purchase has a screen of its own.
  await page.evaluate("varbo.setFlag('new-ecj-flow-enabled', false)");
  const list = page.getByTestId('storefront-online');
  const openShop = async (shop: Locator) => {
    await shop.click();
    await seeScreen(page, 'RetailerAnywhere');
    await page.goBack();
    await seeScreen(page, 'Dashboard');
  };

  const featured = list.getByTestId('retailer-featured-carousel');
  await expect(featured.getByRole('button', { name: 'Pay over 3 months' })).toBeInViewport();
  // A finger that comes down on the row can still scroll the storefront.
  await expect(featured).toHaveCSS('touch-action', 'pan-y');
  await drag(page, featured);
  await expect(featured.getByRole('button', { name: 'Trundle Cases' })).toBeInViewport({ ratio: 1 });
  await openShop(featured.getByRole('button', { name: 'Trundle Cases' }));

  const shops = list.getByTestId('retailer-slider').first();
  const second = shops.getByRole('button').nth(1);
  await scrollTo(page, shops);
  await drag(page, shops);
  await expect.poll(async () => (await second.boundingBox())?.x).toBe(16);
  await openShop(second);

  await scrollTo(page, list.getByRole('switch', { name: 'Weekly' }));
  await list.getByRole('switch', { name: 'Weekly' }).click();
  await openShop(list.getByTestId('retailers-trending-weekly-list').getByRole('button').first());
  await scrollTo(page, list.getByRole('button', { name: 'Shuffle' }));
  await list.getByRole('button', { name: 'Shuffle' }).click();
  await openShop(list.getByTestId('retailer-shuffle').getByRole('button').first());
  await expectAccessible(page);
  await scrollTo(page, list.getByRole('button', { name: 'Panmate' }));
  await openShop(list.getByRole('button', { name: 'Panmate' }));
});

test('a search finds a shop, or says that there is none', async ({ page, backEnd }) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Search any online store...' }).click();
  const field = page.getByRole('textbox', { name: 'Start typing your store...' });
  await expectAccessible(page);
  await backEnd.tell('faults', { call: SEARCH, status: 500, times: 1 });
  await field.fill('Nowhere');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText("We can't find Nowhere")).toBeVisible();

  await backEnd.tell('faults', { call: SEARCH, delay: 1000, times: 1 });
  await field.fill('Stridewell');
  await expect(page.getByTestId('search-retailer-loading-skeleton')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Suggested for you' }).first()).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Stridewell' }).click();
  await expect(page.getByRole('dialog')).toContainText('Stridewell');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await seeScreen(page, 'Dashboard');
});

test('a link to many shops lists all of them', async ({ page, backEnd }) => {
  await signIn(page);
  const ids = Array.from({ length: 45 }, (_, index) => 1001 + index);
  await page.evaluate(`varbo.openLink('com.payvarbo.app://retailer_list?ids=${ids}')`);
  await expect(page.getByRole('button', { name: 'Alder & Wren' })).toBeVisible();
  await backEnd.tell('faults', { call: RETAILERS, status: 500, times: 1 });
  await backEnd.tell('faults', { call: RETAILERS, delay: 1000, times: 1 });

  const results = page.getByTestId('category-retailers-results-list');
  const goToEnd = () => results.evaluate((list) => Object.assign(list, { scrollTop: list.scrollHeight }));
  // The list grows while it is drawn, so this scrolls until the button is in view.
  const scrollTo = (name: string) =>
    expect(async () => {
      await goToEnd();
      await expect(page.getByRole('button', { name })).toBeInViewport({ timeout: 500 });
    }).toPass();
  await scrollTo('Try again');
  await page.getByRole('button', { name: 'Try again' }).click();
  await scrollTo('Ivy Ledger');
  await expectAccessible(page);
});
