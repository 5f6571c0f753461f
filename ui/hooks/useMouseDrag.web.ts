import { type RefObject, useEffect } from 'react';
import { spacing } from '@/shared/theme/spacing';
import { dropClick } from '../controls/dropClick';

interface Scroller {
  getScrollableNode(): unknown;
}

const SNAPPING = 'x proximity';
/** If the mouse moves no more than this while its button is down, in points, it clicks instead of dragging. */
const STEADY = 5;
/** How far a row runs on after it is let go: as far as it would move in this many milliseconds. */
const MOMENTUM = 150;
/** If the mouse has stood still for this many milliseconds, the row doesn't run on after it is let go. */
const PAUSE = 100;

/**
 * Lets the mouse drag a row that scrolls sideways. When it is let go, the row comes to rest at a multiple of
 * `interval`. The row also scrolls to each item that the keyboard focuses.
 */
export function useMouseDrag(row: RefObject<Scroller | null>, interval = 1) {
  useEffect(() => {
    const element = row.current?.getScrollableNode();
    if (!(element instanceof HTMLElement)) return;
    const listening = new AbortController();
    const { signal } = listening;
    element.style.scrollSnapType = SNAPPING;
    element.style.scrollPaddingLeft = spacing.px.m;
    const press = (down: PointerEvent) => {
      if (down.pointerType === 'mouse' && down.button === 0) follow(element, down, interval);
    };
    element.addEventListener('pointerdown', press, { signal });
    element.addEventListener('focusin', showFocused, { signal });
    return () => listening.abort();
  }, [row, interval]);
}

/** Scrolls to the item that the keyboard has focused. The browser alone may leave it cut off or out of sight. */
function showFocused({ currentTarget: row, target }: FocusEvent) {
  if (!(row instanceof Element && target instanceof Element && target.matches(':focus-visible'))) return;
  const way = target.getBoundingClientRect().left - row.getBoundingClientRect().left;
  row.scrollLeft += way - spacing.values.m;
}

function follow(element: HTMLElement, down: PointerEvent, interval: number) {
  const start = element.scrollLeft;
  const following = new AbortController();
  const { signal } = following;
  let last = down;
  let speed = 0;
  let isDragged = false;

  const move = (event: PointerEvent) => {
    isDragged ||= Math.abs(event.clientX - down.clientX) > STEADY;
    if (!isDragged) return;
    speed = (last.clientX - event.clientX) / Math.max(1, event.timeStamp - last.timeStamp);
    last = event;
    element.style.scrollSnapType = 'none';
    element.scrollLeft = start + down.clientX - event.clientX;
  };
  const letGo = (up: PointerEvent) => {
    following.abort();
    if (!isDragged) return;
    dropClick();
    if (up.timeStamp - last.timeStamp > PAUSE) speed = 0;
    const end = Math.round((element.scrollLeft + speed * MOMENTUM) / interval) * interval;
    glide(element, Math.min(Math.max(0, end), element.scrollWidth - element.clientWidth));
  };
  window.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', letGo, { signal });
  window.addEventListener('pointercancel', letGo, { signal });
}

/** Scrolls the row smoothly to `left`. Snapping stays off until the row arrives: it would stop the row on the way. */
function glide(element: HTMLElement, left: number) {
  const snapOnArrival = () => {
    if (Math.abs(element.scrollLeft - left) >= 1) return;
    element.style.scrollSnapType = SNAPPING;
    element.removeEventListener('scroll', snapOnArrival);
  };
  element.addEventListener('scroll', snapOnArrival);
  // The row has a `scrollTo` of its own, which takes other options.
  element.scroll({ left, behavior: 'smooth' });
  snapOnArrival();
}
