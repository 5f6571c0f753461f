import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { signIn } from './signIn.ts';

/** How long a modest phone takes from "Make a payment" to the first frame of the sheet, in milliseconds. */
export async function measurePaySheet(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url, 'chloe@varbo.example');
    await page.getByTestId('purchases-tab-button').click();
    await page.getByRole('button', { name: /^Alder & Wren/ }).click();
    const pay = page.getByTestId('make-payment-button');
    await pay.waitFor();
    await page.waitForTimeout(2000);
    const milliseconds = await timeToFrame(pay, '[role=dialog]');
    await page.close();
    return { milliseconds };
  });
}
