// Run this after a change in catalogues/: the app ships the compiled form, which needs no parsing.
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

const here = (path) => fileURLToPath(new URL(path, import.meta.url));
const [target = here('compiled')] = process.argv.slice(2);

execFileSync(
  process.execPath,
  [
    here('../node_modules/@formatjs/cli/bin/formatjs'),
    ...['compile-folder', '--ast', '--format', 'simple'],
    ...[here('catalogues'), target],
  ],
  { stdio: 'inherit' },
);
