// How fast the app is: its start beside that of an empty app which is built with the same tools, then its parts.
import path from 'node:path';
import { serve } from './bench/browser.ts';
import { buildPage } from './bench/buildPage.ts';
import { measureKit } from './bench/kit.ts';
import { measurePurchases } from './bench/purchases.ts';
import { measureStart } from './bench/start.ts';
import { measureTabs } from './bench/tabs.ts';
import { buildWeb } from './buildWeb.ts';
import { root } from './run.ts';

const built = await buildWeb();
if (!built.ok) throw new Error(built.output);
const app = path.join(root, 'dist');
const parts = await serve(await buildPage('parts'));

const empty = await measureStart(await buildPage('emptyApp'), 'Empty');
const ours = await measureStart(app, 'Sign In');
const kit = await measureKit(parts);
const purchases = await measurePurchases(parts);
const tabs = await measureTabs(app);

const round = (value: number) => Number(value.toFixed(value < 10 ? 1 : 0));
const besideEmpty = (emptyValue: number, value: number, unit: number) => ({
  empty: round(emptyValue / unit),
  ours: round(value / unit),
  ratio: Number((value / emptyValue).toFixed(2)),
  'at most': 1.5,
  holds: value <= 1.5 * emptyValue,
});
const alone = (value: number, most: number) => ({
  ours: round(value),
  'at most': most,
  holds: value <= most,
});

console.table({
  'first screen, ms': besideEmpty(empty.milliseconds, ours.milliseconds, 1),
  'scripts until then, kB': besideEmpty(empty.scripts, ours.scripts, 1000),
  'memory, MB': besideEmpty(empty.memory, ours.memory, 1_000_000),
  '200 parts of the kit, frames more than bare views': alone(kit.frames, 2),
  '5,000 purchases worked out, ms': alone(purchases.milliseconds, 50),
  'worked out again without need': alone(purchases.repeated, 0),
  'tap on the slowest tab to its first frame, ms': alone(Math.max(...Object.values(tabs)), 100),
});
process.exit();
