import { readFile } from 'node:fs/promises';
import type { Answer } from './http/answers.ts';

/** The same short film is sent for every guide video. Phones ask for it piece by piece. */
export async function serveVideo(range = ''): Promise<Answer> {
  const film = await readFile(new URL('./guide.mp4', import.meta.url));
  const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
  const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  if (!first) return { status: 200, headers, body: film };
  const end = Math.min(last ? Number(last) : film.length - 1, film.length - 1);
  return {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${first}-${end}/${film.length}` },
    body: film.subarray(Number(first), end + 1),
  };
}
