import type { Page } from '@playwright/test';

/** The browser's own button, where the app answers it: `goBack` would wait for the browser to leave the page. */
export function pressBack(page: Page) {
  page.goBack({ timeout: 1000 }).catch(() => {});
}
