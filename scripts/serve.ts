// The app as a person uses it: built for the browser, with the local back end behind it.
import { buildWeb } from './buildWeb.ts';
import { claimBackEndPort } from './ports.ts';

await claimBackEndPort('npm start');
const { ok, output, folder } = await buildWeb({
  onStart: () => console.log('Building the app for the browser. The first time this takes a minute or two.'),
});
if (!ok) {
  console.error(output);
  process.exit(1);
}
process.env.WEB_APP = folder;
await import('../sandbox/main.ts');
