import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useRef } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { dropClick } from '@/shared/ui/controls/dropClick';
import { restingPlace } from './restingPlace';
import { useRest } from './useRest';

/** From here on a touch is no tap, in points. */
const STEADY = 8;
/** A list that is let go runs on as far as it came in this time, in seconds. */
const MOMENTUM = 0.15;

/** A drag that begins on the balance card moves the list, which lies behind it. */
export function useCardDrag(list: RefObject<FlashListRef<StorefrontGroup> | null>, cardHeight: number) {
  const isHeld = useRef(false);
  useRest(list, cardHeight, isHeld);
  const scrollTo = (y: number, animated: boolean) =>
    list.current?.scrollToOffset({ offset: Math.max(0, y), animated });

  return usePanGesture({
    runOnJS: true,
    activeOffsetY: [-STEADY, STEADY],
    onActivate: () => {
      isHeld.current = true;
    },
    onUpdate: ({ translationY }) => scrollTo(-translationY, false),
    onDeactivate: ({ translationY, velocityY }) => {
      isHeld.current = false;
      dropClick();
      scrollTo(restingPlace(-translationY - velocityY * MOMENTUM, cardHeight), true);
    },
  });
}
