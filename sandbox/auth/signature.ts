import { createHmac, timingSafeEqual } from 'node:crypto';
import settings from '../../settings/local.json' with { type: 'json' };
import { refuse } from '../http/answers.ts';
import type { Call } from '../http/routes.ts';

const KEY = settings.environments.all.REQUEST_SIGNING_KEY;
const LONGEST_TRAVEL = 5 * 60;

/** Refuses a sign-in or sign-up unless its path and its time are signed, and it was sent less than five minutes ago. */
export function checkSignature(path: string, { headers, now }: Call): void {
  const { timestamp = '', hash = '' } = headers;
  const age = Math.abs(Date.parse(now) / 1000 - Number(timestamp));
  const isFresh = /^\d+$/.test(timestamp) && age <= LONGEST_TRAVEL;
  if (!isFresh || !equals(hash, sign(path + timestamp))) {
    refuse(403, 'invalid-signature', 'This request is not signed as it should be');
  }
}

const sign = (message: string): string =>
  encodeURIComponent(createHmac('sha256', KEY).update(message).digest('base64'));

const equals = (given: string, expected: string): boolean =>
  given.length === expected.length && timingSafeEqual(Buffer.from(given), Buffer.from(expected));
