/** For requests that nothing can go on without: an answer that never comes ends them as well. */
export const TIME_LIMIT = {
  timeout: 20_000,
  timeoutErrorMessage: 'This is taking too long. Please check your connection and try again.',
};
