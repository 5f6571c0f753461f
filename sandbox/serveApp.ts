import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Answer } from './http/answers.ts';

const toBrotli = promisify(brotliCompress);
const toGzip = promisify(gzip);

/** The folder of the web app. `WEB_APP` names another build, such as one for tests or measurements. */
const APP = process.env.WEB_APP ?? fileURLToPath(new URL('../dist/', import.meta.url));

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
};

const WORTH_COMPRESSING = /html|javascript|css|json|svg|ttf|otf/;

/** A file whose name holds the hash of its content never changes. */
const HASHED = /[.-][0-9a-f]{32}\./;

/** Serves the built web app. Any path that isn't a file gets index.html, and the app opens the screen for it. */
export async function serveApp(pathname: string, accepted: string): Promise<Answer> {
  const file = normalize(decodeURIComponent(pathname));
  const isFile = extname(file) !== '';
  const content = await readFile(join(APP, isFile ? file : 'index.html')).catch(() => undefined);
  if (!content)
    return { status: 404, headers: { 'content-type': 'text/plain' }, body: `There is no ${file}` };
  const type = TYPES[isFile ? extname(file) : '.html'] ?? 'application/octet-stream';
  const headers = {
    'content-type': type,
    'cache-control': HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
  };
  const encoding = WORTH_COMPRESSING.test(type) && ENCODINGS.find((name) => accepted.includes(name));
  if (!encoding) return { status: 200, headers, body: content };
  return {
    status: 200,
    headers: { ...headers, 'content-encoding': encoding, vary: 'accept-encoding' },
    body: await compress(file, content, encoding),
  };
}

type Encoding = 'br' | 'gzip';

/** Brotli comes first, as it compresses better. Without https, browsers accept it only from localhost. */
const ENCODINGS: Encoding[] = ['br', 'gzip'];

const ENCODERS: Record<Encoding, (content: Buffer) => Promise<Buffer>> = {
  br: (content) => toBrotli(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (content) => toGzip(content),
};

const compressed = new Map<string, Promise<Buffer>>();

function compress(file: string, content: Buffer, encoding: Encoding): Promise<Buffer> {
  if (!HASHED.test(file)) return ENCODERS[encoding](content);
  const key = `${encoding} ${file}`;
  const body = compressed.get(key) ?? ENCODERS[encoding](content);
  compressed.set(key, body);
  return body;
}
