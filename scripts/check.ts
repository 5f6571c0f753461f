// Everything that must hold before a change lands. "--phones" adds the phones' bundles and native projects.
import { globSync, mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildWeb } from './buildWeb.ts';
import { AS_WRITTEN, type Outcome, root, run } from './run.ts';

const reports = mkdtempSync(path.join(tmpdir(), 'varbo-'));
const total = { passed: 0, failed: 0 };

interface Counts {
  passed: number;
  failed: number;
}

/** A step without tests of its own counts as one. */
async function step(name: string, outcome: Promise<Outcome>, countsOf?: () => Counts) {
  const { ok, output, seconds } = await outcome;
  let counts = { passed: Number(ok), failed: Number(!ok) };
  if (countsOf) {
    try {
      counts = countsOf();
    } catch {
      // The runner ended before it could report: the outcome alone counts.
    }
    if (!ok && counts.failed === 0) counts.failed = 1;
  }
  total.passed += counts.passed;
  total.failed += counts.failed;
  console.log(
    `${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(0)} s, ${counts.passed} passed, ${counts.failed} failed)`,
  );
  if (!ok) console.log(output);
  return ok;
}

function unitCounts(): Counts {
  const report = JSON.parse(readFileSync(path.join(reports, 'unit.json'), 'utf8'));
  return { passed: report.numPassedTests, failed: report.numFailedTests + report.numRuntimeErrorTestSuites };
}

function journeyCounts(): Counts {
  const { stats } = JSON.parse(readFileSync(path.join(reports, 'journeys.json'), 'utf8'));
  return { passed: stats.expected + stats.flaky, failed: stats.unexpected };
}

/** By their titles. */
const DEVELOPER_SCREENS = [
  'Country Settings',
  'Wallet Settings',
  'Other Settings',
  'Clear Secure Store',
  'Fast Travel',
  'LD Flags',
];

/** Only test builds may contain them. */
async function lookForDeveloperScreens(folder: string): Promise<Outcome> {
  const files = globSync(`${folder}/**/*.{js,hbc}`, { cwd: root });
  const scripts = files.map((file) => readFileSync(path.join(root, file)));
  const found = DEVELOPER_SCREENS.filter((title) => scripts.some((script) => script.includes(title)));
  const ok = scripts.length > 0 && found.length === 0;
  return { ok, output: `${scripts.length} scripts in ${folder} hold: ${found.join(', ')}`, seconds: 0 };
}

async function phones() {
  const bundles = 'expo export --platform android --platform ios --output-dir dist-phones';
  await step('phone bundles', run(bundles, { env: AS_WRITTEN, isPatient: true }));
  await step('no developer screens on phones', lookForDeveloperScreens('dist-phones'));
  await step('native projects', run('expo prebuild --no-install --clean'));
}

/** Needs the processor: journeys watch the clock. */
async function journeys() {
  const builds = await Promise.all([
    step('browser build', buildWeb()),
    step('test build', buildWeb({ isTestBuild: true })),
    step('gallery build', run('node scripts/gallery.ts')),
  ]);
  if (!builds.every((isBuilt) => isBuilt)) return;
  await step('no developer screens for customers', lookForDeveloperScreens('dist'));
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/journeys.json` };
  await step('journeys in the browser', run('playwright test --reporter=line,json', { env }), journeyCounts);
}

await Promise.all([
  journeys(),
  step('types', run('tsc --noEmit')),
  step('lint and format', run('biome ci --colors=off .')),
  step('unit tests', run(`jest --ci --json --outputFile=${reports}/unit.json`), unitCounts),
  process.argv.includes('--phones') && phones(),
]);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed > 0 ? 1 : 0);
