import { type ReactElement, useSyncExternalStore } from 'react';

type Leave = (report: () => void) => void;

const hosts = new Set<() => void>();
let shown: ReactElement | null = null;

function show(pages: ReactElement | null) {
  shown = pages;
  for (const draw of hosts) draw();
}

/**
 * Shows an SDK's pages, which stay open even if the screen that opened them closes. `draw` is given `leave`, which
 * closes the pages and then calls `report` to tell how the visit ended. Once they are closed, `leave` does nothing.
 */
export function openPages(draw: (leave: Leave) => ReactElement) {
  const pages = draw((report) => {
    if (shown !== pages) return;
    show(null);
    report();
  });
  show(pages);
}

/** Closes the pages. Whoever opened them never hears how the visit ended. */
export const closePages = () => show(null);

export const shownPages = () => shown;

/** Draws an SDK's pages above all else in the app. */
export const SdkPagesHost = () => useSyncExternalStore(watchPages, shownPages);

function watchPages(draw: () => void) {
  hosts.add(draw);
  return () => hosts.delete(draw);
}
