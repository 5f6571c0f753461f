import { openPage, repeat, serve } from './browser.ts';

/** What a modest phone spends until the first screen of a build is drawn: the one that holds this text. */
export async function measureStart(build: string, text: string) {
  const url = await serve(build);
  return repeat(async () => {
    const page = await openPage(4);
    const scripts: Promise<number>[] = [];
    page.on('response', (response) => {
      if (response.url().endsWith('.js')) scripts.push(response.body().then(({ length }) => length));
    });
    await page.goto(url, { waitUntil: 'commit' });
    const drawnAt = await page.waitForFunction(
      (awaited) => document.body?.textContent?.includes(awaited) && performance.now(),
      text,
    );
    const milliseconds = Number(await drawnAt.jsonValue());
    const sizes = await Promise.all(scripts);

    const devTools = await page.context().newCDPSession(page);
    await devTools.send('HeapProfiler.collectGarbage');
    const heap = await devTools.send('Runtime.getHeapUsage');
    await page.close();
    return {
      milliseconds,
      scripts: sizes.reduce((sum, size) => sum + size, 0),
      memory: heap.usedSize + heap.embedderHeapUsedSize + heap.backingStorageSize,
    };
  });
}
