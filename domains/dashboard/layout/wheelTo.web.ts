import type { RefObject } from 'react';

/** For what lies over a list: the mouse's wheel scrolls the list there too. */
export const wheelTo = (list: RefObject<{ getScrollableNode(): HTMLElement } | null>) => ({
  onWheel: ({ deltaY }: WheelEvent) => list.current?.getScrollableNode().scrollBy(0, deltaY),
});
