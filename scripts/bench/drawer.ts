import type { Locator } from '@playwright/test';
import { openPage, repeat, serve } from './browser.ts';
import { signIn } from './signIn.ts';

/** How long a modest phone takes from a tap on a shop to the first frame of the drawer, in milliseconds. */
export async function measureDrawer(build: string) {
  const page = await openPage(4);
  await signIn(page, await serve(build));
  const shop = page.getByRole('button', { name: 'Alder & Wren' }).first();
  return repeat(async () => {
    await page.waitForTimeout(1000);
    const milliseconds = await timeToDrawer(shop);
    await page.keyboard.press('Escape');
    await page.getByTestId('ecj-drawer-container').waitFor({ state: 'detached' });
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
