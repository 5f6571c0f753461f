import { openPage, serve } from './browser.ts';

/** Gives a function that measures a build's start on a modest phone, until the screen shows this text. */
export async function startOf(build: string, text: string) {
  const url = await serve(build);
  return async () => {
    const page = await openPage(4);
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
    const scripts: Promise<number>[] = [];
    page.on('response', (response) => {
      if (response.url().endsWith('.js')) scripts.push(response.body().then(({ length }) => length));
    });
    await page.goto(url, { waitUntil: 'commit' });
    const drawnAt = await page.waitForFunction(
      (awaited) => document.body?.textContent?.includes(awaited) && performance.now(),
      text,
    );
    const { metrics } = await devTools.send('Performance.getMetrics');
    const processor = metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
    const milliseconds = Number(await drawnAt.jsonValue());
    // What the app loads later doesn't count, and may still be on its way when the page closes.
    page.removeAllListeners('response');
    const sizes = await Promise.all(scripts);

    await devTools.send('HeapProfiler.collectGarbage');
    const heap = await devTools.send('Runtime.getHeapUsage');
    await page.close();
    return {
      milliseconds,
      processor: processor * 1000,
      scripts: sizes.reduce((sum, size) => sum + size, 0),
      memory: heap.usedSize + heap.embedderHeapUsedSize + heap.backingStorageSize,
    };
  };
}
