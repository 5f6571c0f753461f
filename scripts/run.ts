import { type ChildProcess, type SpawnOptions, spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import path from 'node:path';

export const root = path.dirname(import.meta.dirname);

const env = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Both leave unused code out: they halve every bundle.
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
};

/** Leaves unused code in: for builds that have to be ready soon, and may load slowly. */
export const AS_WRITTEN = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '0', EXPO_UNSTABLE_TREE_SHAKING: '0' };

interface Options extends Pick<SpawnOptions, 'stdio'> {
  /** The folder to run in, as a path within the project. */
  folder?: string;
  env?: Record<string, string>;
  /** Leaves the processor to whatever else runs. */
  isPatient?: boolean;
}

const running = new Set<ChildProcess>();

// When a script ends, the programs that it has started end too.
process.on('exit', () => running.forEach((child) => void child.kill()));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));

/** Starts a command line. The shell makes way for the program, which then gets the signals. */
export function start(
  command: string,
  { folder = '', env: more, isPatient, stdio = 'inherit' }: Options = {},
) {
  const line = process.platform === 'win32' ? command : `exec ${command}`;
  const cwd = path.join(root, folder);
  const child = spawn(line, { cwd, env: { ...process.env, ...env, ...more }, stdio, shell: true });
  running.add(child);
  if (isPatient && child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
  return child.on('exit', () => running.delete(child));
}

export interface Outcome {
  ok: boolean;
  output: string;
  seconds: number;
}

/** Runs a command line to its end and keeps what it prints. */
export function run(command: string, options: Omit<Options, 'stdio'> = {}): Promise<Outcome> {
  const began = Date.now();
  const child = start(command, { ...options, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  child.stdout?.on('data', (data) => (output += data));
  child.stderr?.on('data', (data) => (output += data));
  return new Promise((resolve) => {
    child.on('close', (code) => resolve({ ok: code === 0, output, seconds: (Date.now() - began) / 1000 }));
  });
}
