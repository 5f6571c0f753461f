// Everything that must hold before a change lands. "--phones" adds the phones' bundles and native projects. With the
// names of journeys, such as "lock", only those run.
import { globSync, mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { JSONReport, JSONReportSuite } from '@playwright/test/reporter';
import { buildWeb } from './buildWeb.ts';
import { AS_WRITTEN, type Outcome, root, run } from './run.ts';

const reports = mkdtempSync(path.join(tmpdir(), 'varbo-'));
const total = { passed: 0, failed: 0 };
const names = process.argv.slice(2).filter((each) => each !== '--phones');

interface Counts {
  passed: number;
  failed: number;
  /** The tests that passed only at their second try. */
  retried?: string[];
}

/** Waits for a step and prints its outcome. A step without tests of its own counts as one test. */
async function step(name: string, outcome: Promise<Outcome>, countsOf?: () => Counts) {
  const { ok, output, seconds } = await outcome;
  let counts: Counts = { passed: Number(ok), failed: Number(!ok) };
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
  for (const test of counts.retried ?? []) console.log(`  ! passed only at its second try: ${test}`);
  if (!ok) console.log(output);
  return ok;
}

interface UnitFile {
  name: string;
  assertionResults: { fullName: string; status: string; invocations: number }[];
}

function unitCounts(): Counts {
  const report = JSON.parse(readFileSync(path.join(reports, 'unit.json'), 'utf8'));
  const retried = report.testResults.flatMap(({ name, assertionResults }: UnitFile) =>
    assertionResults
      .filter(({ status, invocations }) => status === 'passed' && invocations > 1)
      .map(({ fullName }) => `${path.relative(root, name)} › ${fullName}`),
  );
  const failed = report.numFailedTests + report.numRuntimeErrorTestSuites;
  return { passed: report.numPassedTests, failed, retried };
}

const retriedIn = ({ specs, suites = [] }: JSONReportSuite): string[] => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `e2e/${file} › ${title}`),
  ...suites.flatMap(retriedIn),
];

function journeyCounts(): Counts {
  const { stats, suites }: JSONReport = JSON.parse(readFileSync(path.join(reports, 'journeys.json'), 'utf8'));
  return {
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    retried: suites.flatMap(retriedIn),
  };
}

/** The titles of the screens that are meant for developers and testers. */
const DEVELOPER_SCREENS = [
  'Country Settings',
  'Wallet Settings',
  'Other Settings',
  'Clear Secure Store',
  'Fast Travel',
  'LD Flags',
];

/** Fails if a build contains developer screens, which belong in test builds only. */
async function lookForDeveloperScreens(folder: string): Promise<Outcome> {
  const files = globSync(`${folder}/**/*.{js,hbc}`, { cwd: root });
  const scripts = files.map((file) => readFileSync(path.join(root, file)));
  const found = DEVELOPER_SCREENS.filter((title) => scripts.some((script) => script.includes(title)));
  const ok = scripts.length > 0 && found.length === 0;
  return { ok, output: `${scripts.length} scripts in ${folder} hold: ${found.join(', ')}`, seconds: 0 };
}

const IN_ANDROID_PROJECT = {
  // Without these two Android sends a payment again by itself.
  'MainApplication.kt': /SendOnce\.install\(this\).*loadReactNative\(this\)/s,
  'SendOnce.kt': /setOkHttpClientFactory.*addInterceptor\(SendOnce\).*isOneShot\(\) = true/s,
  // A link is followed once. From Android 13 on, the list of recent apps shows no open card.
  'MainActivity.kt':
    /setIntent\(intent\).*intent\.data = null.*super\.onCreate\(null\).*setRecentsScreenshotEnabled\(false\)/s,
  // The app may show notifications, but not draw over other apps. Its layout isn't mirrored on phones in Arabic.
  'AndroidManifest.xml':
    /POST_NOTIFICATIONS"\/>.*SYSTEM_ALERT_WINDOW" tools:node="remove".*supportsRtl="false"/s,
  // A bank's page without a background of its own would be white on white on a dark phone.
  'strings.xml': /user_interface_style" translatable="false">light</,
  // The script holds the settings, so each build bundles it anew. The build's number comes from VARBO_BUILD.
  'build.gradle': /JsAndAssets'\)\) it\.outputs\.upToDateWhen { false }.*versionCode 27\b/s,
};

async function readAndroidProject(): Promise<Outcome> {
  const missing = Object.entries(IN_ANDROID_PROJECT).filter(([name, wanted]) => {
    const files = globSync(path.join(root, 'android/app/**', name));
    return !files.some((file) => wanted.test(readFileSync(file, 'utf8')));
  });
  const output = missing.map(([name, wanted]) => `${name} lacks ${wanted}`).join('\n');
  return { ok: missing.length === 0, output, seconds: 0 };
}

async function phones() {
  const bundles = 'expo export --platform android --platform ios --output-dir dist-phones';
  await step('phone bundles', run(bundles, { env: AS_WRITTEN, isPatient: true }));
  await step('no developer screens on phones', lookForDeveloperScreens('dist-phones'));
  await step('native projects', run('expo prebuild --no-install --clean', { env: { VARBO_BUILD: '27' } }));
  await step('the Android project', readAndroidProject());
}

/** Builds the web app and tests it in a browser. The journeys have time limits, so they don't run as `isPatient`. */
async function journeys() {
  const builds = await Promise.all([
    step('browser build', buildWeb()),
    step('test build', buildWeb({ isTestBuild: true })),
    step('gallery build', run('node scripts/gallery.ts')),
  ]);
  if (!builds.every((isBuilt) => isBuilt)) return;
  await step('no developer screens for customers', lookForDeveloperScreens('dist'));
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: `${reports}/journeys.json` };
  const command = `playwright test --reporter=line,json ${names.join(' ')}`;
  await step('journeys in the browser', run(command, { env }), journeyCounts);
}

if (names.length > 0) await journeys();
else
  await Promise.all([
    journeys(),
    step('types', run('tsc --noEmit')),
    step('lint and format', run('biome ci --colors=off .')),
    step('unit tests', run(`jest --ci --json --outputFile=${reports}/unit.json`), unitCounts),
    process.argv.includes('--phones') && phones(),
  ]);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed > 0 ? 1 : 0);
