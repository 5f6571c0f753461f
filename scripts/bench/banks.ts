import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { rush } from './results.ts';
import { signIn } from './signIn.ts';

/** How far the list scrolls in each frame, in points: as far as after a hard flick. */
const SPEED = 100;

/**
 * How long a modest phone takes from a tap on a bank to the first frame of the summary, and the longest frame while the
 * customer rushes through all banks, in milliseconds.
 */
export async function measureBanks(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url, 'ella@varbo.example');
    await page.evaluate("varbo.openLink('com.payvarbo.app://open_banking_connect_account')");
    await page.getByRole('button', { name: 'Connect now' }).click();
    const list = page.getByTestId('open-banking-banks');
    const bank = list.getByRole('button').first();
    await bank.waitFor();
    await page.waitForTimeout(2000);
    const longestFrame = await list.evaluate(rush, SPEED);
    await list.evaluate((element) => element.scrollTo(0, 0));
    await page.waitForTimeout(500);
    const tap = await timeToFrame(bank, '[data-testid=loading-indicator]');
    await page.close();
    return { longestFrame, tap };
  });
}
