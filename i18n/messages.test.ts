import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

test('the shipped catalogues are those that were written', () => {
  const fresh = mkdtempSync(path.join(tmpdir(), 'catalogues-'));
  execFileSync(process.execPath, [path.join(__dirname, 'compileCatalogues.mjs'), fresh], { stdio: 'ignore' });
  for (const file of ['en-GB.json', 'en-US.json']) {
    const shipped = readFileSync(path.join(__dirname, 'compiled', file), 'utf8');
    expect(shipped).toBe(readFileSync(path.join(fresh, file), 'utf8'));
  }
  rmSync(fresh, { recursive: true });
});
