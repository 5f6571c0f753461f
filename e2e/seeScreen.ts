import type { Page } from '@playwright/test';
import { expect } from './app';

/** Waits until the screen in front has this route, whatever it shows. */
export const seeScreen = (page: Page, route: string) =>
  expect.poll(() => page.evaluate("varbo.told('remoteLogging', 'view').at(-1)?.[0]")).toBe(route);
