import path from 'node:path';
import { minify } from '../minify.ts';
import { root, run } from '../run.ts';

/** Builds one of the pages that are measured beside the app, with the app's own tools. */
export async function buildPage(page: string): Promise<string> {
  const target = path.join(root, 'dist-bench', page);
  const { ok, output } = await run(`expo export --platform web --no-minify --output-dir "${target}"`, {
    env: { PAGE: `scripts/bench/pages/${page}.tsx` },
  });
  if (!ok) throw new Error(output);
  await minify(target);
  return target;
}
