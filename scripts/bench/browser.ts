import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type Browser, chromium, type Locator, type Page } from '@playwright/test';
import packaged from '@sparticuz/chromium';
import { root } from '../run.ts';

const RUNS = 15;

// With this set, the packaged browser also brings the system libraries that a bare machine lacks.
process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs24.x';
// Graphics worked out by the processor would be measured as well.
packaged.setGraphicsMode = false;

let browser: Browser | undefined;

/** Serves a build, with the local back end behind it, until the measuring ends. */
export async function serve(build: string): Promise<string> {
  const env = { ...process.env, PORT: '0', WEB_APP: build };
  const server = spawn('node', ['sandbox/main.ts'], { cwd: root, env, stdio: ['ignore', 'pipe', 'inherit'] });
  process.on('exit', () => server.kill());
  const [greeting] = await once(server.stdout, 'data');
  return /http:\/\/localhost:\d+/.exec(String(greeting))?.[0] ?? '';
}

/** A page in a browser that knows nothing yet. Its processor is as many times slower than this machine's. */
export async function openPage(slowdown: number): Promise<Page> {
  browser ??= await chromium.launch({ executablePath: await packaged.executablePath(), args: packaged.args });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/** Milliseconds from a tap to the first frame after it. */
export const timeToFrame = (target: Locator): Promise<number> =>
  target.evaluate(
    (element: HTMLElement) =>
      new Promise((resolve) => {
        const began = performance.now();
        element.click();
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - began)));
      }),
  );

type Figures<Key extends string> = Record<Key, number>;

type Measure<Key extends string> = () => Promise<Figures<Key>>;

/** The medians of several runs. */
export async function repeat<Key extends string>(measure: Measure<Key>) {
  const runs: Figures<Key>[] = [];
  while (runs.length < RUNS) runs.push(await measure());
  return mediansOf(runs);
}

/** For what is compared: a busy moment of the machine hits both. */
export async function inTurns<Key extends string>(first: Measure<Key>, second: Measure<Key>) {
  const runs: [Figures<Key>, Figures<Key>][] = [];
  while (runs.length < RUNS) runs.push([await first(), await second()]);
  return [mediansOf(runs.map(([one]) => one)), mediansOf(runs.map(([, other]) => other))] as const;
}

function mediansOf<Key extends string>(runs: Figures<Key>[]) {
  const medianOf = (key: Key) => runs.map((run) => run[key]).sort((a, b) => a - b)[RUNS >> 1];
  const keys = Object.keys(runs[0] ?? {}) as Key[];
  return Object.fromEntries(keys.map((key) => [key, medianOf(key)])) as Figures<Key>;
}
