import { existsSync, globSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import readSettings from '../settings/readSettings.js';
import { minify } from './minify.ts';
import { AS_WRITTEN, type Outcome, root, run } from './run.ts';

/** Files and folders that the web app isn't built from. A change in them needs no new build. */
const OTHERS = ['.*', 'node_modules', 'dist*', 'android', 'ios', 'e2e', 'sandbox', 'scripts', 'test-results'];

interface Options {
  /** The build for testers. It has its own folder, so both builds can be kept. It is built quickly, not minified. */
  isTestBuild?: boolean;
  onStart?: () => void;
}

/** Builds the browser app, unless its folder already holds a build of the current sources and settings. */
export async function buildWeb({
  isTestBuild = process.env.VARBO_TEST_BUILD === 'true',
  onStart,
}: Options = {}): Promise<Outcome & { folder: string }> {
  const folder = path.join(root, isTestBuild ? 'dist-test' : 'dist');
  const env = { VARBO_TEST_BUILD: String(isTestBuild), ...(isTestBuild && AS_WRITTEN) };
  try {
    const wishes = Object.entries({ ...process.env, ...env }).filter(([name]) => name.startsWith('VARBO_'));
    const stamp = JSON.stringify([wishes.sort(), readSettings()]);
    if (isMadeWith(folder, stamp)) return { ok: true, output: '', seconds: 0, folder };
    onStart?.();
    const outcome = await run(`expo export --platform web --no-minify --output-dir "${folder}"`, {
      env,
      // The journeys wait for both builds. The customers' build takes longer, so the test build lets it go first.
      isPatient: isTestBuild,
    });
    if (outcome.ok) {
      if (!isTestBuild) await minify(folder);
      requestFontsFirst(folder);
      writeFileSync(stampOf(folder), stamp);
    }
    return { ...outcome, folder };
  } catch (error) {
    // The error of `readSettings` says what is wrong with the settings.
    return { ok: false, output: (error as Error).message, seconds: 0, folder };
  }
}

/** The file that holds the variables and settings with which a build was made. */
const stampOf = (folder: string) => path.join(folder, '.made-with');

/** The first screen waits for its fonts. With these links a browser fetches them before it has read the script. */
function requestFontsFirst(folder: string) {
  const page = path.join(folder, 'index.html');
  const links = globSync('assets/**/*.ttf', { cwd: folder }).map(
    (font) => `<link rel="preload" as="font" crossorigin href="/${font.replaceAll(path.sep, '/')}">`,
  );
  writeFileSync(page, readFileSync(page, 'utf8').replace('<title>', `${links.join('')}<title>`));
}

function isMadeWith(folder: string, stamp: string): boolean {
  const file = stampOf(folder);
  return existsSync(file) && readFileSync(file, 'utf8') === stamp && newestSource() < statSync(file).mtimeMs;
}

function newestSource(): number {
  const files = globSync('**/*', { cwd: root, exclude: OTHERS });
  return Math.max(...files.map((file) => statSync(path.join(root, file)).mtimeMs));
}
