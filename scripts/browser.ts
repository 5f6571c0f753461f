import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';

// Playwright hides scroll bars. People's browsers show them, so they stay.
const ignoreDefaultArgs = ['--hide-scrollbars'];

/** The browser that comes with the app's packages. It runs on Linux with an x64 processor only. */
async function packaged() {
  // The package looks for its fonts in /tmp, also where a machine keeps temporary files elsewhere.
  process.env.TMPDIR = '/tmp';
  // With this set, it also brings the system libraries that a bare machine lacks.
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs24.x';
  const { default: browser } = await import('@sparticuz/chromium');
  return {
    executablePath: await browser.executablePath(),
    ignoreDefaultArgs,
    // Replaces the package's own arguments, which imitate a graphics card and so take most of the processor.
    args: [
      '--headless=old',
      '--no-sandbox',
      '--disable-gpu',
      '--disable-dev-shm-usage',
      '--font-render-hinting=none',
    ],
  };
}

/** On other machines, such as a Mac, Playwright fetches a browser of its own, once. */
function fetched() {
  if (!existsSync(chromium.executablePath()))
    execSync('npx playwright install chromium', { stdio: 'inherit' });
  return { ignoreDefaultArgs };
}

export const launchOptions =
  process.platform === 'linux' && process.arch === 'x64' ? await packaged() : fetched();
