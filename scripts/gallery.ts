// Builds the gallery, a page that shows every component in its states. The argument names the folder to build into.
import path from 'node:path';
import { AS_WRITTEN, root, run } from './run.ts';

const target = path.resolve(process.argv[2] ?? path.join(root, 'dist-gallery'));
const { ok, output } = await run(`expo export --platform web --no-minify --output-dir "${target}"`, {
  env: { ...AS_WRITTEN, PAGE: 'e2e/gallery/index.tsx' },
  isPatient: true,
});
console.log(output);
process.exitCode = ok ? 0 : 1;
