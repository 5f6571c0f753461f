import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';

const FIRST_PORT = 4500;

interface BackEnd {
  url: string;
  /** Lets calls be slow, fail or lose their answer: see sandbox/control. */
  tell(path: string, body?: object): Promise<void>;
}

/** Each worker has a back end of its own, and each journey finds it in its first state. */
export const test = base.extend<{ backEnd: BackEnd }, { server: string }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the fixtures that a fixture needs from here.
    async ({}, use, { parallelIndex }) => {
      const port = String(FIRST_PORT + parallelIndex);
      const process_ = spawn('node', ['sandbox/main.ts'], { env: { ...process.env, PORT: port } });
      await untilReady(process_);
      await use(`http://localhost:${port}`);
      process_.kill();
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

async function untilReady({ stdout, stderr }: ChildProcess) {
  stderr?.pipe(process.stderr);
  if (stdout) await once(stdout, 'data');
}

/** What a screen reader and a keyboard need, on the screen that shows now. */
export async function expectAccessible(page: Page) {
  const { violations } = await new AxeBuilder({ page }).analyze();
  expect(violations.map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join('\n')}`)).toEqual([]);
}

export { expect };
