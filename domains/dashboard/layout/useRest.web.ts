import { type RefObject, useEffect } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { restingPlace } from './restingPlace';

/** How long a list has to stand still, in milliseconds. The steps of a mouse wheel follow each other faster. */
const PAUSE = 150;

/** Moves a list on to where it comes to rest: a browser leaves it where it stops. */
export function useRest(
  list: RefObject<{ getScrollableNode(): HTMLElement } | null>,
  cardHeight: number,
  hold: SharedValue<number>,
) {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const rest = (element: HTMLElement) => {
      if (hold.get() === 1) return;
      const place = restingPlace(element.scrollTop, cardHeight);
      // The list has a `scrollTo` of its own, which takes other options.
      if (place !== element.scrollTop) element.scroll({ top: place, behavior: 'smooth' });
    };
    const follow = ({ type, target }: Event) => {
      const element = list.current?.getScrollableNode();
      if (!element || target !== element) return;
      clearTimeout(timer);
      if (type === 'scrollend') timer = setTimeout(rest, PAUSE, element);
    };
    const events = ['scroll', 'scrollend'];
    for (const event of events) document.addEventListener(event, follow, { capture: true });
    return () => {
      clearTimeout(timer);
      for (const event of events) document.removeEventListener(event, follow, { capture: true });
    };
  }, [list, cardHeight, hold]);
}
