import { openPage, repeat, serve } from './browser.ts';
import { signIn } from './signIn.ts';

/** How high 300 results are, in points. */
const ALL = 21_000;
/** How far the list scrolls in each frame, in points. */
const SPEED = 300;

/** The longest frame while the customer rushes through 300 results, in milliseconds. */
export async function measureResults(build: string) {
  const page = await openPage(1);
  await signIn(page, await serve(build));
  await page.evaluate("varbo.openLink('com.payvarbo.app://retailer_list?sort=popularity')");
  const list = page.getByTestId('category-retailers-results-list');
  const goToEnd = () =>
    list.evaluate((element) => {
      element.scrollTop = element.scrollHeight;
      return element.scrollHeight;
    });
  while ((await goToEnd()) < ALL) await page.waitForTimeout(100);

  return repeat(async () => ({ longestFrame: await list.evaluate(rush, SPEED) }));
}

/** Runs in the page. Scrolls to the end, and gives the longest frame on the way. */
export async function rush(element: Element, speed: number) {
  const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
  element.scrollTop = 0;
  await new Promise((resolve) => setTimeout(resolve, 500));
  let longest = 0;
  let last = await nextFrame();
  while (element.scrollTop + element.clientHeight < element.scrollHeight - 1) {
    element.scrollTop += speed;
    const now = await nextFrame();
    longest = Math.max(longest, now - last);
    last = now;
  }
  return longest;
}
