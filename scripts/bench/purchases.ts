import { openPage, repeat } from './browser.ts';

/** What is worked out from 5,000 purchases, and what of it is worked out again although nothing has changed. */
export const measurePurchases = (url: string) =>
  repeat(async () => {
    const page = await openPage(1);
    await page.goto(url);
    const outcome = await page.evaluate<{ milliseconds: number; repeated: number }>('measurePurchases()');
    await page.close();
    return outcome;
  });
