import type { FlashListRef } from '@shopify/flash-list';
import type { ReactNode, RefObject } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { Box } from '@/shared/ui/layout/Box';
import { handleLayout } from '@/shared/ui/layout/handleLayout';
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
  way: number;
  scrollY: SharedValue<number>;
  /** The one over which the card lies. */
  list: RefObject<FlashListRef<StorefrontGroup> | null>;
  children: ReactNode;
}

/**
 * At the top of a list the balance card lies over it, and moves it like a part of it. Then it drifts up and shrinks while
 * the list scrolls over it. Pulled down, it grows.
 */
export function BalanceCardPlace({
  top,
  height,
  onHeight,
  way,
  scrollY,
  list,
  children,
}: BalanceCardPlaceProps) {
  useHintEnd(scrollY);
  const drift = useAnimatedStyle(() => {
    const covered = way && scrollY.get() / way;
    return {
      zIndex: covered > 0 ? -1 : 1,
      opacity: height > 0 && scrollY.get() >= height ? 0 : 1,
      transform: [
        { translateY: interpolate(covered, [0, 1], [0, -way / 4], 'clamp') },
        { scale: interpolate(covered, [0, 1], [1, 0.95], { extrapolateRight: 'clamp' }) },
      ],
    };
  });
  // The keyboard, or a screen reader, has got to the card while it was covered.
  const uncover = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  return (
    <FixedBalanceCardBox top={top} style={drift} onFocus={uncover} {...wheelTo(list)}>
      <GestureDetector gesture={useCardDrag(list, height)}>
        <Box onLayout={handleLayout(onHeight)}>{children}</Box>
      </GestureDetector>
    </FixedBalanceCardBox>
  );
}
