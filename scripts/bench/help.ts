import type { Page } from '@playwright/test';
import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { signIn } from './signIn.ts';

/**
 * How long a modest phone takes from a tap on Help to the first frame that shows it, and for a letter that is typed
 * into its search, in milliseconds.
 */
export async function measureHelp(build: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    await signIn(page, url);
    await page.getByTestId('available-balance-container').waitFor();
    await page.getByTestId('storefront-in-store').waitFor({ state: 'attached' });
    await page.waitForTimeout(2000);
    const open = await timeToFrame(page.getByTestId('help-tab-button'), '[data-testid=help-search]');
    await page.getByText('Legal Documents').waitFor({ state: 'attached' });
    await page.getByTestId('help-search').click();
    await page.getByTestId('search-input').fill('ca');
    await page.waitForTimeout(1000);
    const type = await timeToLetter(page);
    await page.close();
    return { open, type };
  });
}

const timeToLetter = (page: Page): Promise<number> =>
  page.getByTestId('search-input').evaluate(
    (field: HTMLInputElement) =>
      new Promise((resolve) => {
        const began = performance.now();
        field.focus();
        document.execCommand('insertText', false, 'r');
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - began)));
      }),
  );
