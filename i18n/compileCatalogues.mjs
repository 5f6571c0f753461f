// Run this after a change of texts: the app ships its catalogues compiled, so that it needs no parser.
// Fails if the code has two texts for one id, or none for a catalogue's id, or if their placeholders differ.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { inAmericanSpelling, KEPT_BRITISH } from './americanSpelling.mjs';

const MODULES = '{api,app,domains,i18n,navigation,sagas,session,shared,ui}/**/*.{ts,tsx}';
/** Messages whose American text has other placeholders than the text in the code. Their screens give values for all. */
const WORDED_FREELY = [
  'merchant.components.splitNowTab.paymentPlanDescription',
  'merchant.retailer.categoryResults.dealsOf',
  'onboarding.openBankingSelectBank.termsAndConditions',
  'referAFriend.messageDifferentAmount',
];

const here = import.meta.dirname;
const [target = path.join(here, 'compiled')] = process.argv.slice(2);
const folder = mkdtempSync(path.join(tmpdir(), 'texts-'));

function formatjs(...args) {
  const program = path.join(here, '../node_modules/@formatjs/cli/bin/formatjs');
  return execFileSync(process.execPath, [program, ...args], { cwd: path.dirname(here), encoding: 'utf8' });
}
const read = (locale) => JSON.parse(readFileSync(path.join(here, `catalogues/${locale}.json`), 'utf8'));
const write = (name, texts) => writeFileSync(path.join(folder, `${name}.json`), JSON.stringify(texts));

const inCode = JSON.parse(
  formatjs('extract', MODULES, '--ignore', '**/*.test.*', '--throws', '--format', 'simple'),
);
const british = read('en-GB');
const american = read('en-US');
const unread = Object.keys({ ...british, ...american })
  .concat(KEPT_BRITISH)
  .filter((id) => !(id in inCode));
if (unread.length > 0) throw new Error(`No message has the id ${unread.join(', ')}`);

write('en-GB', british);
write('en-US', { ...british, ...inAmericanSpelling({ ...inCode, ...british }), ...american });
formatjs('compile-folder', '--ast', '--format', 'simple', folder, target);

for (const id of WORDED_FREELY) delete inCode[id];
write('code', inCode);
formatjs('verify', '--source-locale', 'code', '--structural-equality', path.join(folder, '*.json'));
rmSync(folder, { recursive: true });
