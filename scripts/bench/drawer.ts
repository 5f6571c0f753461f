import type { Locator } from '@playwright/test';
import { openPage, repeat, serve } from './browser.ts';
import { signIn } from './signIn.ts';

/** How long a modest phone takes from the first tap on a shop to the first frame of the drawer, in milliseconds. */
export async function measureDrawer(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url);
    const shop = page.getByRole('button', { name: 'Alder & Wren' }).first();
    await shop.waitFor();
    await page.waitForTimeout(2000);
    const milliseconds = await timeToDrawer(shop);
    await page.close();
    return { milliseconds };
  });
}

const timeToDrawer = (shop: Locator): Promise<number> =>
  shop.evaluate(
    (element: HTMLElement) =>
      new Promise((resolve) => {
        const began = performance.now();
        const look = () => {
          if (!document.querySelector('[data-testid="ecj-drawer-container"]')) requestAnimationFrame(look);
          else setTimeout(() => resolve(performance.now() - began));
        };
        element.click();
        requestAnimationFrame(look);
      }),
  );
