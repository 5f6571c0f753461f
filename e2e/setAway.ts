import type { Page } from '@playwright/test';

/** As if the customer went to another app, or came back. */
export const setAway = (page: Page, isAway: boolean) =>
  page.evaluate(`
    Object.defineProperty(document, 'visibilityState', { configurable: true, value: '${isAway ? 'hidden' : 'visible'}' });
    document.dispatchEvent(new Event('visibilitychange'));
  `);
