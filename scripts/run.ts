import { type ChildProcess, type StdioOptions, spawn } from 'node:child_process';
import path from 'node:path';

export const root = path.dirname(import.meta.dirname);

const env = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Both leave unused code out: they halve every bundle.
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
};

/** Starts a command line in the project. */
export function start(
  command: string,
  more: Record<string, string> = {},
  stdio: StdioOptions = 'inherit',
): ChildProcess {
  return spawn(command, { cwd: root, env: { ...process.env, ...env, ...more }, stdio, shell: true });
}

export interface Outcome {
  ok: boolean;
  output: string;
  seconds: number;
}

/** Runs a command line to its end and keeps what it prints. */
export function run(command: string, more: Record<string, string> = {}): Promise<Outcome> {
  const began = Date.now();
  const child = start(command, more, ['ignore', 'pipe', 'pipe']);
  let output = '';
  child.stdout?.on('data', (data) => (output += data));
  child.stderr?.on('data', (data) => (output += data));
  return new Promise((resolve) => {
    child.on('close', (code) => resolve({ ok: code === 0, output, seconds: (Date.now() - began) / 1000 }));
  });
}
