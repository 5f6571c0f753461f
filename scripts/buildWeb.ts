import { existsSync, globSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import readSettings from '../settings/readSettings.js';
import { type Outcome, root, run } from './run.ts';

/** What the app isn't made of. */
const OTHERS = ['.*', 'node_modules', 'dist*', 'android', 'ios', 'e2e', 'sandbox', 'scripts', 'test-results'];
const DIST = path.join(root, 'dist');
/** What the build was made with. */
const STAMP = path.join(DIST, '.made-with');

/** Builds the browser app into dist/, unless what is there still stands for the sources and the settings. */
export async function buildWeb(onStart = () => {}): Promise<Outcome> {
  try {
    const wishes = Object.entries(process.env).filter(([name]) => name.startsWith('VARBO_'));
    const stamp = JSON.stringify([wishes, readSettings()]);
    if (isMadeWith(stamp)) return { ok: true, output: '', seconds: 0 };
    onStart();
    const outcome = await run('expo export --platform web');
    if (outcome.ok) {
      requestFontsFirst();
      writeFileSync(STAMP, stamp);
    }
    return outcome;
  } catch (error) {
    // The settings say themselves what is wrong with them.
    return { ok: false, output: (error as Error).message, seconds: 0 };
  }
}

/** The first screen waits for its fonts. So told, a browser asks for them before it has read the script. */
function requestFontsFirst() {
  const page = path.join(DIST, 'index.html');
  const links = globSync('assets/**/*.ttf', { cwd: DIST }).map(
    (font) => `<link rel="preload" as="font" crossorigin href="/${font.replaceAll(path.sep, '/')}">`,
  );
  writeFileSync(page, readFileSync(page, 'utf8').replace('<title>', `${links.join('')}<title>`));
}

function isMadeWith(stamp: string): boolean {
  return (
    existsSync(STAMP) && readFileSync(STAMP, 'utf8') === stamp && newestSource() < statSync(STAMP).mtimeMs
  );
}

function newestSource(): number {
  const files = globSync('**/*', { cwd: root, exclude: OTHERS });
  return Math.max(...files.map((file) => statSync(path.join(root, file)).mtimeMs));
}
