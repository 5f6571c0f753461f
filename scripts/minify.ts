// Minifies the scripts of a build on all processor cores. The bundler would use only one, and take over a minute
// longer.
import { once } from 'node:events';
import { globSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { isMainThread, Worker, workerData } from 'node:worker_threads';

const require = createRequire(import.meta.url);

export async function minify(folder: string) {
  const sizeOf = (file: string) => statSync(file).size;
  const files = globSync(`${folder}/**/*.js`).sort((a, b) => sizeOf(b) - sizeOf(a));
  const count = availableParallelism();
  const shares = Array.from({ length: count }, (_, turn) =>
    files.filter((_, index) => index % count === turn),
  );
  await Promise.all(
    shares.map((share) => once(new Worker(import.meta.filename, { workerData: share }), 'exit')),
  );
}

if (!isMainThread) {
  const { minifierPath, minifierConfig: config } = require('../metro.config.js').transformer;
  const makeSmall = require(minifierPath);
  for (const file of workerData) {
    writeFileSync(file, (await makeSmall({ code: readFileSync(file, 'utf8'), config })).code);
  }
}
