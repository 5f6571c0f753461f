import { type ReactElement, useSyncExternalStore } from 'react';

type Leave = (report: () => void) => void;

const hosts = new Set<() => void>();
let shown: ReactElement | null = null;

function show(pages: ReactElement | null) {
  shown = pages;
  for (const draw of hosts) draw();
}

/**
 * Shows an SDK's pages, which outlive the screen that opened them. They are given what closes them and then reports how
 * the visit ended: once, and not at all when they are closed already.
 */
export function openPages(draw: (leave: Leave) => ReactElement) {
  const pages = draw((report) => {
    if (shown !== pages) return;
    show(null);
    report();
  });
  show(pages);
}

/** What the pages were about to bring is dropped. */
export const closePages = () => show(null);

export const shownPages = () => shown;

/** Draws an SDK's pages above all else in the app. */
export const SdkPagesHost = () => useSyncExternalStore(watchPages, shownPages);

function watchPages(draw: () => void) {
  hosts.add(draw);
  return () => hosts.delete(draw);
}
