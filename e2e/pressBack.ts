import type { Page } from '@playwright/test';

/**
 * Presses the browser's Back button where the app handles it. `goBack` alone would wait for the browser to leave the
 * page.
 */
export function pressBack(page: Page) {
  page.goBack({ timeout: 1000 }).catch(() => {});
}
