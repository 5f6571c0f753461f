// Runs on whatever Node.js the machine has: installs the app's packages if need be, then runs one of the other scripts
// on the Node.js that comes with them.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const installed = `${root}node_modules/.package-lock.json`;
const options = { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' };

if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(`${root}package-lock.json`).mtimeMs) {
  console.log('Installing what the app needs. This takes a minute or two, once.');
  const { status } = spawnSync('npm', ['ci'], options);
  if (status !== 0) process.exit(status ?? 1);
}

const [script, ...args] = process.argv.slice(2);
if (script) {
  const child = spawn('node', [`scripts/${script}.ts`, ...args], options);
  child.on('exit', (code) => process.exit(code ?? 1));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
  // npm passes signals on only to the shell in which this process runs. So once that shell has ended, the script is
  // ended too.
  const shell = process.ppid;
  setInterval(() => process.ppid !== shell && child.kill(), 500);
}
