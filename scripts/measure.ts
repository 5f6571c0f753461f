// How fast the app is: its start beside that of an empty app which is built with the same tools, then its parts.
import { measureApplication } from './bench/application.ts';
import { measureBanks } from './bench/banks.ts';
import { inTurns, serve } from './bench/browser.ts';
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

const built = await buildWeb();
if (!built.ok) throw new Error(built.output);
const app = built.folder;
const parts = await serve(await buildPage('parts'));

const startEmpty = await startOf(await buildPage('emptyApp'), 'Empty');
const [empty, ours] = await inTurns(startEmpty, await startOf(app, 'Sign In'));
const kit = await measureKit(parts);
const purchases = await measurePurchases(parts);
const tabs = await measureTabs(app);
const stores = await measureStores(app);
const results = await measureResults(app);
const purchasesList = await measurePurchasesList(app);
const drawer = await measureShopTap(app, { isFlowNew: true });
const page = await measureShopTap(app, { isFlowNew: false });
const paySheet = await measurePaySheet(app);
const calendar = await measureCalendar(app);
const myAccount = await measureMyAccount(app);
const banks = await measureBanks(app);
const help = await measureHelp(app);
const application = await measureApplication(app);

const round = (value: number) => Number(value.toFixed(value < 10 ? 1 : 0));
const besideEmpty = (key: keyof typeof ours, unit: number) => ({
  empty: round(empty[key] / unit),
  ours: round(ours[key] / unit),
  ratio: Number((ours[key] / empty[key]).toFixed(2)),
  'at most': 1.5,
  holds: ours[key] <= 1.5 * empty[key],
});
const alone = (value: number, most: number) => ({
  ours: round(value),
  'at most': most,
  holds: value <= most,
});

console.table({
  'first screen, ms': besideEmpty('milliseconds', 1),
  'processor time until then, ms': besideEmpty('processor', 1),
  'scripts until then, kB': besideEmpty('scripts', 1000),
  'memory, MB': besideEmpty('memory', 1_000_000),
  '200 parts of the kit, frames more than bare views': alone(kit.frames, 2),
  '5,000 purchases worked out, ms': alone(purchases.milliseconds, 50),
  'worked out again without need': alone(purchases.repeated, 0),
  'tap on the slowest tab to its first frame, ms': alone(Math.max(...Object.values(tabs)), 100),
  'switch of stores to its first frame, ms': alone(stores.milliseconds, 100),
  'changed in their rows by it': alone(stores.changes, 0),
  'tap on a shop to the first frame of its drawer, ms': alone(drawer.milliseconds, 100),
  'tap on a shop to the first frame of its page, ms': alone(page.milliseconds, 100),
  '"Make a payment" to the first frame of its sheet, ms': alone(paySheet.milliseconds, 100),
  'tap on a tick box to the new total, ms': alone(calendar.tick, 100),
  'tap on the calendar button to its month, ms': alone(calendar.open, 100),
  'tap on an arrow to the next month, ms': alone(calendar.next, 100),
  'tap on My Account to its rows, ms': alone(myAccount.milliseconds, 100),
  'tap on Help to its first frame, ms': alone(help.open, 100),
  'a letter in the search of Help, ms': alone(help.type, 100),
  'tap on a bank to the first frame of the summary, ms': alone(banks.tap, 100),
  'button of an application to its next step, ms': alone(Math.max(...Object.values(application)), 100),
  'longest frame of a scroll through 300 shops, ms': alone(results.longestFrame, 50),
  'the same through 120 purchases, ms': alone(purchasesList.longestFrame, 50),
  'the same through 100 banks, ms': alone(banks.longestFrame, 50),
  'changed in the purchases in sight by the next ones': alone(purchasesList.changes, 0),
});
process.exit();
