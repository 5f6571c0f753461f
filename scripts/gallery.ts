// Builds the page that draws every component in its states into the given folder.
import path from 'node:path';
import { root, run } from './run.ts';

const target = path.resolve(process.argv[2] ?? path.join(root, 'dist-gallery'));
// Nobody waits for this page to load, only for it to be built.
const asItIs = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '0', EXPO_UNSTABLE_TREE_SHAKING: '0' };
const command = `cd e2e/gallery && expo export --platform web --no-minify --output-dir ${target}`;
const { ok, output } = await run(command, asItIs);
console.log(output);
process.exitCode = ok ? 0 : 1;
