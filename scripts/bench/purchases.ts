import { openPage, repeat } from './browser.ts';

/**
 * How long it takes to group and add up 5,000 purchases, and how often that is repeated although nothing has changed.
 */
export const measurePurchases = (url: string) =>
  repeat(async () => {
    const page = await openPage(1);
    await page.goto(url);
    const outcome = await page.evaluate<{ milliseconds: number; repeated: number }>('measurePurchases()');
    await page.close();
    return outcome;
  });
