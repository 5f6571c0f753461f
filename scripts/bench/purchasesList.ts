import { openPage, repeat, serve } from './browser.ts';
import { rush } from './results.ts';
import { signIn } from './signIn.ts';

/** How far the list scrolls in each frame, in points. */
const SPEED = 300;

/**
 * The longest frame while the customer rushes through 120 purchases, in milliseconds, and how much a new page of
 * purchases changes in the rows that are in sight.
 */
export async function measurePurchasesList(build: string) {
  const url = await serve(build);
  const page = await openPage(1);
  await signIn(page, url, 'felix@varbo.example');
  await page.getByRole('tab', { name: 'Purchases' }).click();
  const list = page.getByTestId('all-purchases-flatlist');
  await list.getByRole('button').first().waitFor();

  // With slow answers, each page comes after the rows before it have settled.
  const slowness = { call: 'GET /customer-api/v2/transactionhistory', delay: 300 };
  await page.request.post(`${url}/sandbox/faults`, { data: slowness });
  const changes = await list.evaluate(readToEnd);
  const { longestFrame } = await repeat(async () => ({ longestFrame: await list.evaluate(rush, SPEED) }));
  await page.close();
  return { changes, longestFrame };
}

/** Runs in the page. Counts what changes in the rows that are in sight while another page comes. */
async function readToEnd(list: Element) {
  const changes: MutationRecord[] = [];
  const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
  const isInSight = (row: Element) => row.getBoundingClientRect().bottom > list.getBoundingClientRect().top;
  let height = 0;
  while (height < list.scrollHeight) {
    height = list.scrollHeight;
    list.scrollTop = height;
    await pause(150);
    const watch = new MutationObserver((records) => changes.push(...records));
    const rows = [...list.querySelectorAll('[data-testid=transactions-container]')].filter(isInSight);
    for (const row of rows) watch.observe(row, { subtree: true, childList: true, characterData: true });
    await pause(600);
    watch.disconnect();
  }
  return changes.length;
}
