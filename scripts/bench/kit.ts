import { openPage, repeat, timeToFrame } from './browser.ts';

const FRAME = 1000 / 60;

/** How many frames longer it takes to draw 200 of the app's basic components than as many bare views. */
export const measureKit = (url: string) =>
  repeat(async () => {
    const page = await openPage(1);
    await page.goto(url);
    const draw = (what: string) => timeToFrame(page.getByText(what, { exact: true }));
    // This first time isn't counted, since it includes loading the parts.
    await draw('Draw the kit');
    const bare = await draw('Draw bare views');
    const kit = await draw('Draw the kit');
    await page.close();
    return { frames: (kit - bare) / FRAME };
  });
