import { LONGEST_REQUEST } from '@/shared/config/constants';

/** For every request: no operation waits for ever. */
export const LONGEST_WAIT = { timeout: LONGEST_REQUEST };

/** For requests that keep the customer waiting: without an answer they fail sooner than others. */
export const TIME_LIMIT = { timeout: 20_000 };
