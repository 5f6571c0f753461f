import { existsSync, globSync, statSync } from 'node:fs';
import path from 'node:path';
import { type Outcome, root, run } from './run.ts';

const SOURCES = [
  '{app,shared,state,session,sagas,navigation,domains,i18n,playground,platform,settings}/**/*',
  '*.{ts,js,json}',
];

/** Builds the browser app into dist/, unless what is there still stands for the sources. */
export async function buildWeb(): Promise<Outcome> {
  const built = path.join(root, 'dist/index.html');
  if (existsSync(built) && newestSource() < statSync(built).mtimeMs)
    return { ok: true, output: '', seconds: 0 };
  return run('expo export --platform web');
}

function newestSource(): number {
  const files = SOURCES.flatMap((pattern) => globSync(pattern, { cwd: root }));
  return Math.max(...files.map((file) => statSync(path.join(root, file)).mtimeMs));
}
