import type { FlashListRef } from '@shopify/flash-list';
import type { ReactNode, RefObject } from 'react';
import { GestureDetector } from 'react-native-gesture-handler';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { FixedBalanceCardBox } from './dashboardBoxes';
import { useCardDrag } from './useCardDrag';
import { useHint } from './useHint';
import { wheelTo } from './wheelTo';

interface BalanceCardPlaceProps {
  top: number;
  /** The height of the card, or of its placeholder until the card is measured. */
  height: number;
  onHeight: (height: number) => void;
  /** How far a list scrolls until it covers the card and the banners. */
  scrollDistance: number;
  scrollY: SharedValue<number>;
  /** The list that the card lies over. */
  list: RefObject<FlashListRef<StorefrontGroup> | null>;
  children: ReactNode;
}

/**
 * The balance card lies in front of a list until that scrolls. Then the list covers the card, which drifts up and
 * shrinks. If the list is pulled down, the card grows. A card that is dragged stays in front, and follows the finger.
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
  useHint(scrollY);
  const { drag, hold } = useCardDrag(list, height);
  const drift = useAnimatedStyle(() => {
    const covered = scrollDistance && scrollY.get() / scrollDistance;
    const drifted = interpolate(covered, [0, 1], [0, -scrollDistance / 4], 'clamp');
    return {
      // When `zIndex` changes, a phone removes the view and adds it again. That would end the drag.
      zIndex: covered > 0 && hold.get() < 1 ? -1 : 1,
      opacity: height > 0 && scrollY.get() >= height ? 0 : 1,
      transform: [
        { translateY: interpolate(hold.get(), [0, 1], [drifted, -scrollY.get()]) },
        { scale: interpolate(covered, [0, 1], [1, 0.95], { extrapolateRight: 'clamp' }) },
      ],
    };
  });
  // A keyboard or a screen reader can focus the card while a list covers it. The list then scrolls back to its start.
  const uncover = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  return (
    <FixedBalanceCardBox top={top} style={drift} onFocus={uncover} {...wheelTo(list)}>
      <GestureDetector gesture={drag}>
        <Box onLayout={handleLayout(onHeight)}>{children}</Box>
      </GestureDetector>
    </FixedBalanceCardBox>
  );
}
