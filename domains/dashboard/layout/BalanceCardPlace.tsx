import type { FlashListRef } from '@shopify/flash-list';
import type { ReactNode, RefObject } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { FixedBalanceCardBox } from './dashboardBoxes';
import { useCardDrag } from './useCardDrag';
import { useHintEnd } from './useHintEnd';
import { wheelTo } from './wheelTo';

interface BalanceCardPlaceProps {
  top: number;
  /** Of the card, as it was measured. */
  height: number;
  onHeight: (height: number) => void;
  /** How far a list scrolls until it covers the card and the banners. */
  scrollDistance: number;
  scrollY: SharedValue<number>;
  /** The one over which the card lies. */
  list: RefObject<FlashListRef<StorefrontGroup> | null>;
  children: ReactNode;
}

/**
 * At the top of a list the balance card lies over it, and moves it like a part of it. Then it drifts up and shrinks while
 * the list scrolls over it. Pulled down, it grows. While it is held it stays in front, and goes with the finger.
 */
export function BalanceCardPlace({
  top,
  height,
  onHeight,
  scrollDistance,
  scrollY,
  list,
  children,
}: BalanceCardPlaceProps) {
  useHintEnd(scrollY);
  const { drag, hold } = useCardDrag(list, height);
  const drift = useAnimatedStyle(() => {
    const covered = scrollDistance && scrollY.get() / scrollDistance;
    const drifted = interpolate(covered, [0, 1], [0, -scrollDistance / 4], 'clamp');
    return {
      // A phone takes a view out and puts it in again when this changes, which would end the drag.
      zIndex: covered > 0 && hold.get() < 1 ? -1 : 1,
      opacity: height > 0 && scrollY.get() >= height ? 0 : 1,
      transform: [
        { translateY: interpolate(hold.get(), [0, 1], [drifted, -scrollY.get()]) },
        { scale: interpolate(covered, [0, 1], [1, 0.95], { extrapolateRight: 'clamp' }) },
      ],
    };
  });
  // The keyboard, or a screen reader, has got to the card while it was covered.
  const uncover = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  return (
    <FixedBalanceCardBox top={top} style={drift} onFocus={uncover} {...wheelTo(list)}>
      <GestureDetector gesture={drag}>
        <Box onLayout={handleLayout(onHeight)}>{children}</Box>
      </GestureDetector>
    </FixedBalanceCardBox>
  );
}
