// For those who change code: every save shows at once, in the browser and on a phone.
import { start } from './run.ts';

start('node --watch-path=sandbox sandbox/main.ts');
start('expo start --web --port 8081', { EXPO_UNSTABLE_TREE_SHAKING: '0' }).on('exit', (code) =>
  process.exit(code ?? 0),
);
