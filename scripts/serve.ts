// The app as a person uses it: built for the browser, with the local back end behind it.
import { buildWeb } from './buildWeb.ts';
import { start } from './run.ts';

console.log('Building the app for the browser…');
const { ok, output } = await buildWeb();
if (!ok) {
  console.error(output);
  process.exit(1);
}
start('node sandbox/main.ts').on('exit', (code) => process.exit(code ?? 0));
