import { existsSync, globSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { type Outcome, root, run } from './run.ts';

const SOURCES = [
  '{app,shared,state,session,sagas,navigation,domains,i18n,playground,platform,settings}/**/*',
  '*.{ts,js,json}',
];
/** What the build in dist/ was made with. */
const STAMP = path.join(root, 'dist/.made-with');

/** Builds the browser app into dist/, unless what is there still stands for the sources and the settings. */
export async function buildWeb(): Promise<Outcome> {
  const wishes = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('VARBO_')));
  if (
    existsSync(STAMP) &&
    readFileSync(STAMP, 'utf8') === wishes &&
    newestSource() < statSync(STAMP).mtimeMs
  ) {
    return { ok: true, output: '', seconds: 0 };
  }
  const outcome = await run('expo export --platform web');
  if (outcome.ok) writeFileSync(STAMP, wishes);
  return outcome;
}

function newestSource(): number {
  const files = SOURCES.flatMap((pattern) => globSync(pattern, { cwd: root }));
  return Math.max(...files.map((file) => statSync(path.join(root, file)).mtimeMs));
}
