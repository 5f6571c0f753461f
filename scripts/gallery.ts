// Builds the page that draws every component in its states into the given folder.
import path from 'node:path';
import { root, run } from './run.ts';

const target = path.resolve(process.argv[2] ?? path.join(root, 'dist-gallery'));
const { ok, output } = await run(`cd e2e/gallery && expo export --platform web --output-dir ${target}`);
console.log(output);
process.exitCode = ok ? 0 : 1;
