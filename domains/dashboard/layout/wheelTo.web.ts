import type { RefObject } from 'react';

/** Props for something that covers a list. They let the mouse wheel scroll the list there too. */
export const wheelTo = (list: RefObject<{ getScrollableNode(): HTMLElement } | null>) => ({
  onWheel: ({ deltaY }: WheelEvent) => list.current?.getScrollableNode().scrollBy(0, deltaY),
});
