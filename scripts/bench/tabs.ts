import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { signIn } from './signIn.ts';

/** How long each tab takes to answer its first tap on a modest phone, with a full dashboard behind, in milliseconds. */
export async function measureTabs(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url);
    await page.getByTestId('available-balance-container').waitFor();
    await page.getByTestId('storefront-in-store').waitFor({ state: 'attached' });
    await page.waitForTimeout(2000);
    const tap = async (tab: string) => {
      const time = await timeToFrame(page.getByTestId(`${tab}-tab-button`));
      await page.waitForTimeout(500);
      return time;
    };
    const times = {
      purchases: await tap('purchases'),
      account: await tap('account'),
      help: await tap('help'),
      shop: await tap('shop'),
    };
    await page.close();
    return times;
  });
}
