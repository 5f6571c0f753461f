import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { parseArgs } from 'node:util';
import { type Browser, chromium, type Locator, type Page } from '@playwright/test';
import { launchOptions } from '../browser.ts';
import { root } from '../run.ts';

/** How often each figure is measured. `npm run bench -- --runs 15` measures more often. */
export const RUNS = Number(parseArgs({ options: { runs: { type: 'string', default: '5' } } }).values.runs);
if (!Number.isInteger(RUNS) || RUNS < 1) throw new Error('--runs takes a whole number, 1 or more.');

let browser: Browser | undefined;
let brake: number | undefined;
const servers: ChildProcess[] = [];

function endServers() {
  for (const server of servers.splice(0)) server.kill();
}

process.on('exit', endServers);

/** Waits for a part's figures, then ends its pages and back ends: they would slow the next part. */
export async function part<Outcome>(measuring: Promise<Outcome>): Promise<Outcome> {
  const outcome = await measuring;
  for (const context of browser?.contexts() ?? []) await context.close();
  endServers();
  return outcome;
}

/** Serves a build, with the local back end behind it, until the part ends. */
export async function serve(build: string): Promise<string> {
  const env = { ...process.env, PORT: '0', WEB_APP: build };
  const server = spawn('node', ['sandbox/main.ts'], { cwd: root, env, stdio: ['ignore', 'pipe', 'inherit'] });
  servers.push(server);
  const [greeting] = await once(server.stdout, 'data');
  return /http:\/\/localhost:\d+/.exec(String(greeting))?.[0] ?? '';
}

/** Opens a page without cache or stored data, on a processor that is `slowdown` times slower than this machine's. */
export async function openPage(slowdown: number): Promise<Page> {
  brake ??= await findBrake();
  return openSlowedPage(1 + (slowdown - 1) / brake);
}

async function openSlowedPage(rate: number): Promise<Page> {
  browser ??= await chromium.launch(launchOptions);
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate });
  return page;
}

/**
 * On some machines a browser slows its processor down more than it is told to, such as six times instead of four. This
 * measures by how much, so that `openPage` can ask for less.
 */
async function findBrake(): Promise<number> {
  const timeWork = async (rate: number) => {
    const page = await openSlowedPage(rate);
    const times: number[] = [];
    while (times.length < 9) times.push(await page.evaluate(work));
    await page.close();
    return times.sort((a, b) => a - b)[4] ?? 0;
  };
  const slowed = (await timeWork(ASKED)) / (await timeWork(1));
  return Math.max(1, (slowed - 1) / (ASKED - 1));
}

const ASKED = 4;

/** Runs in the page. Does the kind of work that an app does for a frame, and gives how long it took. */
function work() {
  const began = performance.now();
  const box = document.body.appendChild(document.createElement('div'));
  for (let row = 0; row < 3000; row++) {
    const line = box.appendChild(document.createElement('p'));
    line.textContent = `Row ${row}`;
    line.style.color = 'red';
  }
  box.getBoundingClientRect();
  box.remove();
  return performance.now() - began;
}

/** Milliseconds from a tap to the next frame, or to the first one that shows what the selector `awaited` finds. */
export async function timeToFrame(target: Locator, awaited = 'body'): Promise<number> {
  // Frees unused memory now, which the browser might otherwise do while the tap is timed.
  const devTools = await target.page().context().newCDPSession(target.page());
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.detach();
  return target.evaluate(
    (element: HTMLElement, selector) =>
      new Promise((resolve) => {
        const began = performance.now();
        // Runs right after the frame, ahead of any work that the app has put off until then.
        const end = () =>
          void scheduler.postTask(() => resolve(performance.now() - began), { priority: 'user-blocking' });
        const isShown = () => document.querySelector(selector)?.checkVisibility();
        const look = () => (isShown() ? end() : requestAnimationFrame(look));
        element.click();
        requestAnimationFrame(look);
      }),
    awaited,
  );
}

type Figures<Key extends string> = Record<Key, number>;

type Measure<Key extends string> = () => Promise<Figures<Key>>;

/** The medians of several runs. */
export async function repeat<Key extends string>(measure: Measure<Key>) {
  const runs: Figures<Key>[] = [];
  while (runs.length < RUNS) runs.push(await measure());
  return mediansOf(runs);
}

/** Alternates between two measurements that are compared, so that a busy moment of the machine slows both. */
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
