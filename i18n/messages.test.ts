import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

test('the shipped catalogues are what "node i18n/compileCatalogues.mjs" makes of the texts', () => {
  const fresh = mkdtempSync(path.join(tmpdir(), 'catalogues-'));
  execFileSync(process.execPath, [path.join(__dirname, 'compileCatalogues.mjs'), fresh], { stdio: 'pipe' });
  for (const file of ['en-GB.json', 'en-US.json']) {
    const shipped = readFileSync(path.join(__dirname, 'compiled', file), 'utf8');
    expect(shipped).toBe(readFileSync(path.join(fresh, file), 'utf8'));
  }
  rmSync(fresh, { recursive: true });
});
