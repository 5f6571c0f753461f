// How fast the app is: its start beside that of an empty app which is built with the same tools, then its parts.
import { measureApplication } from './bench/application.ts';
import { measureBanks } from './bench/banks.ts';
import { inTurns, part, RUNS, serve } from './bench/browser.ts';
import { buildPage } from './bench/buildPage.ts';
import { measureCalendar } from './bench/calendar.ts';
import { measureHelp } from './bench/help.ts';
import { measureKit } from './bench/kit.ts';
import { measureMyAccount } from './bench/myAccount.ts';
import { measurePaySheet } from './bench/paySheet.ts';
import { measurePurchases } from './bench/purchases.ts';
import { measurePurchasesList } from './bench/purchasesList.ts';
import { measureResults } from './bench/results.ts';
import { measureShopTap } from './bench/shopTap.ts';
import { startOf } from './bench/start.ts';
import { measureStores } from './bench/stores.ts';
import { measureTabs } from './bench/tabs.ts';
import { buildWeb } from './buildWeb.ts';

function print(row: string, ...cells: (string | number)[]) {
  console.log(row.padEnd(54) + cells.map((cell) => String(cell).padStart(9)).join(''));
}

const round = (value: number) => Number(value.toFixed(value < 10 ? 1 : 0));
const holds = (value: number, most: number) => (value <= most ? '✓' : '✗');

function besideEmpty(row: string, key: keyof typeof ours, unit: number) {
  const ratio = ours[key] / empty[key];
  print(row, round(empty[key] / unit), round(ours[key] / unit), ratio.toFixed(2), 1.5, holds(ratio, 1.5));
}

function alone(row: string, value: number, most: number) {
  print(row, '', round(value), '', most, holds(value, most));
}

console.log('Building the app and the pages beside it.');
const built = await buildWeb();
if (!built.ok) throw new Error(built.output);
const app = built.folder;
const parts = await buildPage('parts');
const emptyApp = await buildPage('emptyApp');

print(`Medians of ${RUNS} runs`, 'empty', 'ours', 'ratio', 'at most', 'holds');

const [empty, ours] = await part(inTurns(await startOf(emptyApp, 'Empty'), await startOf(app, 'Sign In')));
besideEmpty('first screen, ms', 'milliseconds', 1);
besideEmpty('processor time until then, ms', 'processor', 1);
besideEmpty('scripts until then, kB', 'scripts', 1000);
besideEmpty('memory, MB', 'memory', 1_000_000);

const kit = await part(measureKit(await serve(parts)));
alone('200 parts of the kit, frames more than bare views', kit.frames, 2);

const purchases = await part(measurePurchases(await serve(parts)));
alone('5,000 purchases worked out, ms', purchases.milliseconds, 50);
alone('worked out again without need', purchases.repeated, 0);

const tabs = await part(measureTabs(app));
alone('tap on the slowest tab to its first frame, ms', Math.max(...Object.values(tabs)), 100);

const stores = await part(measureStores(app));
alone('switch of stores to its first frame, ms', stores.milliseconds, 100);
alone('changed in their rows by it', stores.changes, 0);

const drawer = await part(measureShopTap(app, { isFlowNew: true }));
alone('tap on a shop to the first frame of its drawer, ms', drawer.milliseconds, 100);

const page = await part(measureShopTap(app, { isFlowNew: false }));
alone('tap on a shop to the first frame of its page, ms', page.milliseconds, 100);

const paySheet = await part(measurePaySheet(app));
alone('"Make a payment" to the first frame of its sheet, ms', paySheet.milliseconds, 100);

const calendar = await part(measureCalendar(app));
alone('tap on a tick box to the new total, ms', calendar.tick, 100);
alone('tap on the calendar button to its month, ms', calendar.open, 100);
alone('tap on an arrow to the next month, ms', calendar.next, 100);

const myAccount = await part(measureMyAccount(app));
alone('tap on My Account to its rows, ms', myAccount.milliseconds, 100);

const help = await part(measureHelp(app));
alone('tap on Help to its first frame, ms', help.open, 100);
alone('a letter in the search of Help, ms', help.type, 100);

const application = await part(measureApplication(app));
alone('button of an application to its next step, ms', Math.max(...Object.values(application)), 100);

const banks = await part(measureBanks(app));
alone('tap on a bank to the first frame of the summary, ms', banks.tap, 100);
alone('longest frame of a scroll through 100 banks, ms', banks.longestFrame, 50);

const results = await part(measureResults(app));
alone('the same through 300 shops, ms', results.longestFrame, 50);

const purchasesList = await part(measurePurchasesList(app));
alone('the same through 120 purchases, ms', purchasesList.longestFrame, 50);
alone('changed in the purchases in sight by the next ones', purchasesList.changes, 0);
process.exit();
