const timeoutErrorMessage = 'This is taking too long. Please check your connection and try again.';

/** For every request: no operation waits for ever. What was asked for may have been done all the same. */
export const LONGEST_WAIT = { timeout: 60_000, timeoutErrorMessage };

/** For requests that the customer can't go on without: an answer that never comes ends them sooner. */
export const TIME_LIMIT = { timeout: 20_000, timeoutErrorMessage };
