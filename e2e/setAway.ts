import type { Page } from '@playwright/test';

/** Makes the app believe that the customer has gone to another app, or has come back. */
export const setAway = (page: Page, isAway: boolean) =>
  page.evaluate(`
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: '${isAway ? 'hidden' : 'visible'}' });
    document.dispatchEvent(new Event('visibilitychange'));
  `);
