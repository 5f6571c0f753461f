// For those who change code: every save shows at once, in the browser and on a phone.
import { BACK_END_PORT, claimBackEndPort, findFreePort } from './ports.ts';
import { AS_WRITTEN, start } from './run.ts';

await claimBackEndPort('npm run dev');
const app = await findFreePort(8081);
const kit = await findFreePort(app + 1);
const env = {
  ...AS_WRITTEN,
  EXPO_PUBLIC_BACK_END_PORT: String(BACK_END_PORT),
  // Loads the app in one piece: errors in parts that are loaded later would name no file.
  EXPO_NO_METRO_LAZY: '1',
};

const GREETING = `Every save shows at http://localhost:${app}\nand on the whole kit at http://localhost:${kit}`;

start('node --watch-path=sandbox sandbox/main.ts', { env: { GREETING } });
start(`expo start --port ${kit}`, {
  env: { ...env, PAGE: 'e2e/gallery/index.tsx' },
  stdio: ['ignore', 'ignore', 'inherit'],
});
start(`expo start --web --port ${app}`, { env }).on('exit', (code) => process.exit(code ?? 0));
