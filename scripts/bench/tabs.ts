import { openPage, repeat, serve, timeToFrame } from './browser.ts';

/** How long each tab takes to answer its first tap on a modest phone, in milliseconds. */
export async function measureTabs(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await page.goto(url);
    await page.getByRole('button', { name: 'Sign In' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill('amelia@varbo.example');
    await page.getByRole('textbox', { name: 'Password' }).fill('Varbo-1234');
    await page.getByRole('button', { name: 'Log in' }).click();
    await page.getByLabel('Digit 1 of 6').fill('246810');
    await page.getByRole('button', { name: 'Verify and Proceed' }).click();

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
