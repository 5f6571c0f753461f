import { expect, type Page } from '@playwright/test';

/** Fails if a scroll bar takes up room, even in a frame. On phones none does. */
export async function expectNoScrollBars(page: Page) {
  const widths = await Promise.all(page.frames().map((frame) => frame.evaluate(measureScrollBars)));
  expect(widths.flat()).toEqual([]);
}

/** Runs in the page. Gives the widths of all scroll bars that take up room. */
function measureScrollBars() {
  const ofPage = innerWidth - document.documentElement.clientWidth;
  const widths = [...document.querySelectorAll<HTMLElement>('body *')]
    .filter((each) => /auto|scroll/.test(getComputedStyle(each).overflowY))
    .map(({ offsetWidth, clientWidth }) => offsetWidth - clientWidth);
  // A border may take up to four pixels.
  return [ofPage, ...widths].filter((width) => width > 4);
}
