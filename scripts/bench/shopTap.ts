import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { signIn } from './signIn.ts';

/** What a tap on a shop opens, by whether the new way to buy is on. */
const OPENED = { true: '[role=dialog]', false: '[data-testid=retailer-loading-indicator]' };

/** How long a modest phone takes from the first tap on a shop to the first frame of what it opens, in milliseconds. */
export async function measureShopTap(build: string, { isFlowNew }: { isFlowNew: boolean }) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url);
    await page.evaluate(`varbo.setFlag('new-ecj-flow-enabled', ${isFlowNew})`);
    const shop = page.getByRole('button', { name: 'Alder & Wren' }).first();
    await shop.waitFor();
    await page.getByTestId('storefront-in-store').waitFor({ state: 'attached' });
    await page.waitForTimeout(3000);
    const milliseconds = await timeToFrame(shop, OPENED[`${isFlowNew}`]);
    await page.close();
    return { milliseconds };
  });
}
