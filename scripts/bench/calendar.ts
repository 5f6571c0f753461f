import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { signIn } from './signIn.ts';

/** How long a modest phone takes to show a month, turn to the next and add up what is ticked, in milliseconds. */
export async function measureCalendar(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url);
    await page.getByTestId('purchases-tab-button').click();
    await page.getByTestId('upcoming-tab').click();
    await page.getByRole('checkbox').first().waitFor();
    await page.waitForTimeout(2000);
    const tap = async (testID: string | RegExp) => {
      const time = await timeToFrame(page.getByTestId(testID).first());
      await page.waitForTimeout(500);
      return time;
    };
    const times = {
      tick: await tap(/^transaction-checkbox/),
      open: await tap('calendar-icon-toggle'),
      next: await tap('arrow-next'),
    };
    await page.close();
    return times;
  });
}
