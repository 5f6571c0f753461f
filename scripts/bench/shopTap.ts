import type { Locator } from '@playwright/test';
import { openPage, repeat, serve } from './browser.ts';
import { signIn } from './signIn.ts';

/** What a tap on a shop opens, by whether the new way to buy is on. */
const OPENED = { true: 'ecj-drawer-container', false: 'retailer-loading-indicator' };

/** How long a modest phone takes from the first tap on a shop to the first frame of what it opens, in milliseconds. */
export async function measureShopTap(build: string, { isFlowNew }: { isFlowNew: boolean }) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url);
    await page.evaluate(`varbo.setFlag('new-ecj-flow-enabled', ${isFlowNew})`);
    const shop = page.getByRole('button', { name: 'Alder & Wren' }).first();
    await shop.waitFor();
    await page.waitForTimeout(2000);
    const milliseconds = await timeToOpen(shop, OPENED[`${isFlowNew}`]);
    await page.close();
    return { milliseconds };
  });
}

/** From a press on it to the first frame with what has this test ID. */
export const timeToOpen = (shop: Locator, opened: string): Promise<number> =>
  shop.evaluate(
    (element: HTMLElement, testID) =>
      new Promise((resolve) => {
        const began = performance.now();
        const look = () => {
          if (!document.querySelector(`[data-testid="${testID}"]`)) requestAnimationFrame(look);
          else setTimeout(() => resolve(performance.now() - began));
        };
        element.click();
        requestAnimationFrame(look);
      }),
    opened,
  );
