import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { dropClick } from '@/ui/controls/dropClick';
import { restingPlace } from './restingPlace';
import { useRest } from './useRest';

/** A touch that moves further than this is a drag, not a tap. In points. */
const STEADY = 8;
/** After a drag the list runs on as far as its speed would take it in this time, in seconds. */
const MOMENTUM = 0.15;

/** A drag that begins on the balance card moves the list, which lies behind it. */
export function useCardDrag(list: RefObject<FlashListRef<StorefrontGroup> | null>, cardHeight: number) {
  /** 1 while a finger holds the card, then down to 0. */
  const hold = useSharedValue(0);
  useRest(list, cardHeight, hold);
  const scrollTo = (y: number, animated: boolean) =>
    list.current?.scrollToOffset({ offset: Math.max(0, y), animated });

  const drag = usePanGesture({
    runOnJS: true,
    activeOffsetY: [-STEADY, STEADY],
    onActivate: () => hold.set(1),
    onUpdate: ({ translationY }) => scrollTo(-translationY, false),
    onDeactivate: ({ translationY, velocityY }) => {
      hold.set(withTiming(0));
      dropClick();
      scrollTo(restingPlace(-translationY - velocityY * MOMENTUM, cardHeight), true);
    },
  });
  return { drag, hold };
}
