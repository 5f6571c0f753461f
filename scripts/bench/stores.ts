import { openPage, repeat, serve, timeToFrame } from './browser.ts';
import { signIn } from './signIn.ts';

/** How long a switch of the storefront's tabs takes on a modest phone, and how much it changes in the rows. */
export async function measureStores(build: string) {
  const page = await openPage(4);
  // Keeps the row of featured shops from moving on by itself.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await signIn(page, await serve(build));
  // The second tab's list is only made once the first has settled, so this waits for it.
  await page.getByTestId('storefront-in-store').waitFor({ state: 'attached' });
  await page.waitForTimeout(3000);

  const switchTo = async (store: string) => {
    const changes = await page.evaluateHandle(watchRows);
    const milliseconds = await timeToFrame(page.getByRole('tab', { name: store }));
    await page.waitForTimeout(500);
    return { milliseconds, changes: await changes.evaluate(({ length }) => length) };
  };
  return repeat(async () => {
    const there = await switchTo('In-Store');
    const back = await switchTo('Online');
    return {
      milliseconds: Math.max(there.milliseconds, back.milliseconds),
      changes: there.changes + back.changes,
    };
  });
}

/** Runs in the page. Notes changes in the lists, but not in their headers, where the tabs and the search do change. */
function watchRows() {
  const changes: Node[] = [];
  const note = (records: MutationRecord[]) => {
    const targets = records.map(({ target }) => target);
    changes.push(
      ...targets.filter(({ parentElement }) => !parentElement?.closest('[data-testid=storefront-header]')),
    );
  };
  for (const list of document.querySelectorAll(
    '[data-testid=storefront-online], [data-testid=storefront-in-store]',
  )) {
    new MutationObserver(note).observe(list, { subtree: true, childList: true, characterData: true });
  }
  return changes;
}
