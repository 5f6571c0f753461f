import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { signIn } from './signIn.ts';

/** How long a modest phone takes from the first tap on My Account to the first frame with its rows, in milliseconds. */
export async function measureMyAccount(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url);
    await page.getByTestId('available-balance-container').waitFor();
    await page.waitForTimeout(2000);
    const milliseconds = await timeToFrame(
      page.getByTestId('account-tab-button'),
      '[data-testid=settings-item-logout]',
    );
    await page.close();
    return { milliseconds };
  });
}
