import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './app';
import { expectNoScrollBars } from './expectNoScrollBars';
import { enterCode, logIn, openSignIn } from './signIn';

const AGREEMENT = 'GET /customer-api/agreement/uk-rca-instore-fees';
const SIGNATURE = 'PUT /customer-api/agreement/signature';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function enter(page: Page, email: string) {
  await openSignIn(page);
  await logIn(page, email);
  await enterCode(page);
}

test.describe('in the UK', () => {
  test.use({ locale: 'en-GB' });

  test('a customer signs before a first purchase with a fee, enables the card and pays at any shop', async ({
    page,
    backEnd,
  }) => {
    await enter(page, 'iris@varbo.example');
    await press(page, 'Varbo Anywhere');
    await press(page, 'Online');
    await press(page, 'Continue');
    await page.getByRole('button', { name: /Pay over 6 weeks/ }).click();
    await backEnd.tell('faults', { call: AGREEMENT, status: 500, times: 1 });
    await press(page, 'Continue');
    await press(page, 'Try again');
    await expect(page.frameLocator('[title=Agreement]').getByText('Credit limit £200.00')).toBeAttached();
    await expectAccessible(page);
    await page.goBack();
    await press(page, 'Continue');

    await backEnd.tell('faults', { call: SIGNATURE, loseAnswer: true, times: 1 });
    await press(page, 'Sign and agree');

    const shop = page.waitForEvent('popup');
    await press(page, 'Continue');
    // The card enables itself after ten seconds. On a slow machine the button may already be called "Go to store".
    await page.getByRole('button', { name: /^(Enable card|Go to store)$/ }).click();
    const checkout = await shop;
    const card = page.getByRole('button', { name: /^Virtual Card Number 5390/ });
    await checkout.getByLabel('Card number').fill(await card.innerText());
    await press(checkout, 'Pay');
    await expect(checkout.getByText('Thank you!')).toBeVisible();
  });
});

test.describe('in the US', () => {
  test.use({ locale: 'en-US' });

  test('customers can read what they sign, also in the web view of an older phone', async ({ page }) => {
    await page.addInitScript(makeOld);
    await enter(page, 'olivia@varbo.example');
    await page.getByRole('tab', { name: 'Help' }).click();
    await press(page, 'Loan Agreement');
    await expect(page.frameLocator('[title=Agreement]').getByText('Your promise to pay')).toBeAttached();
    const firstPage = page.frameLocator('[title=Agreement]').locator('canvas').first();
    expect(await firstPage.evaluate(countInk)).toBeGreaterThan(500);
    await expectAccessible(page);
    await expectNoScrollBars(page);
  });
});

/** Runs in each page. Removes functions that came with iOS 17.4, also from the workers that the page starts. */
function makeOld() {
  const older = `if (!globalThis.isOld) {
    delete Promise.withResolvers;
    delete ArrayBuffer.prototype.transferToFixedLength;
  }
  globalThis.isOld = true;`;
  window.Blob = class extends Blob {
    constructor(parts: BlobPart[] = [], options?: BlobPropertyBag) {
      super(options?.type === 'text/javascript' ? [older, ...parts] : parts, options);
    }
  };
}

/** Counts the dark points below the page's heading. */
function countInk(canvas: HTMLCanvasElement) {
  const { width, height } = canvas;
  const points = canvas.getContext('2d')?.getImageData(0, height / 4, width, height / 4).data ?? [];
  return points.filter((value, index) => index % 4 === 1 && value > 0 && value < 100).length;
}
