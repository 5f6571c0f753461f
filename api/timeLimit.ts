import { LONGEST_REQUEST } from '@/shared/config/constants';

/** For every request: no operation waits for ever. */
export const LONGEST_WAIT = { timeout: LONGEST_REQUEST };

/** For requests that the customer can't go on without: an answer that never comes ends them sooner. */
export const TIME_LIMIT = { timeout: 20_000 };
