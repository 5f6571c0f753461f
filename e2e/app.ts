import { type ChildProcessWithoutNullStreams, spawn } from 'node:child_process';
import { once } from 'node:events';
import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';

const ANY_PORT = '0';

interface BackEnd {
  url: string;
  /** Uses one of the back end's switches, for example to make calls fail: see sandbox/control. */
  tell(path: string, body?: object): Promise<void>;
}

interface GivenToAll {
  /** `test.use({ isTestBuild: true })` for a whole file: the app with its developer screens. */
  isTestBuild: boolean;
  server: string;
}

interface Given {
  backEnd: BackEnd;
  /** `test.use({ hasWallet: true })`: a phone with a wallet. The app shows a welcome screen about it. */
  hasWallet: boolean;
  /** `test.use({ isNewPhone: true })`: a phone on which nobody has been offered Face ID or given a hint yet. */
  isNewPhone: boolean;
}

/** Each worker starts a back end of its own, which is reset before every journey. */
export const test = base.extend<Given, GivenToAll>({
  hasWallet: [false, { option: true }],
  isNewPhone: [false, { option: true }],
  page: async ({ page, hasWallet, isNewPhone }, use) => {
    await page.context().addInitScript(lackAsSafari);
    if (!hasWallet) await page.addInitScript(takeWallets);
    if (!isNewPhone) await page.addInitScript(makeUsed);
    await use(page);
  },
  isTestBuild: [false, { option: true, scope: 'worker' }],
  server: [
    async ({ isTestBuild }, use) => {
      const env = { ...process.env, PORT: ANY_PORT, WEB_APP: isTestBuild ? 'dist-test' : 'dist' };
      const backEnd = spawn('node', ['sandbox/main.ts'], { env });
      await use(await addressOf(backEnd));
      backEnd.kill();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ server }, use) => use(server),
  backEnd: [
    async ({ server }, use) => {
      const tell = async (path: string, body: object = {}) => {
        const answer = await fetch(`${server}/sandbox/${path}`, {
          method: 'POST',
          headers: { 'content-type': 'application/json' },
          body: JSON.stringify(body),
        });
        expect(answer.ok).toBe(true);
      };
      await tell('reset');
      await use({ url: server, tell });
    },
    { auto: true },
  ],
});

/** Runs in each page, before the app does: takes away what Safari doesn't have. */
function lackAsSafari() {
  for (const name of ['requestIdleCallback', 'cancelIdleCallback']) Reflect.deleteProperty(window, name);
}

/**
 * Takes the phone's wallets away. Runs in the page, before the app does, but not in sandboxed frames: they have no
 * storage.
 */
function takeWallets() {
  if (window.origin !== 'null') localStorage.setItem('varbo.phoneWallets', '{"wallets":[]}');
}

function makeUsed() {
  if (window.origin === 'null') return;
  localStorage.setItem('BIOMETRICS_SUGGESTED', 'true');
  localStorage.setItem('seenToolTips', '{"credit-limit":true}');
}

async function addressOf({ stdout, stderr }: ChildProcessWithoutNullStreams): Promise<string> {
  stderr.pipe(process.stderr);
  const [greeting] = await once(stdout, 'data');
  return /http:\/\/localhost:\d+/.exec(String(greeting))?.[0] ?? '';
}

/**
 * Fails if the accessibility checker finds faults on the screen. It tries more than once, since the screen may still be
 * sliding in.
 */
export async function expectAccessible(page: Page) {
  await page.mouse.move(0, 0);
  await expect(async () => {
    const { violations } = await new AxeBuilder({ page }).analyze();
    const found = violations.map(({ id, nodes }) =>
      [id, ...nodes.map(({ html, failureSummary }) => `${html}\n${failureSummary}`)].join('\n'),
    );
    expect(found).toEqual([]);
    // On a busy machine, checking the dashboard once takes half a minute.
  }).toPass({ timeout: 90_000 });
}

export { expect };
