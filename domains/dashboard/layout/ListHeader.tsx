import { type ReactNode, useContext } from 'react';
import { Platform } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { InView } from '@/domains/storefront/inView';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { FlashListHeader } from './dashboardBoxes';
import { useIsPast } from './useIsPast';

interface ListHeaderProps {
  /** How far the list scrolls until the sticky header stays in front. */
  scrollDistance: number;
  scrollY: SharedValue<number>;
  /** What the sticky header shows as well. */
  repeated: ReactNode;
  /** What the sticky header doesn't show. */
  children?: ReactNode;
}

/** Heads a list. `repeated` is hidden while the sticky header shows it, so that a screen reader finds it only once. */
export function ListHeader({ scrollDistance, scrollY, repeated, children }: ListHeaderProps) {
  const isRowInView = useContext(InView);
  const isStuck = useIsPast(scrollY, scrollDistance);
  const hide = useAnimatedStyle(() => {
    const isCovered = scrollY.get() > 0 && scrollY.get() >= scrollDistance;
    return Platform.OS === 'web'
      ? { visibility: isCovered ? 'hidden' : 'inherit' }
      : { opacity: isCovered ? 0 : 1 };
  });
  return (
    <FlashListHeader testID="storefront-header">
      <AnimatedBox colorMode="light" zIndex={1} style={hide}>
        <InView value={isRowInView && !isStuck}>{repeated}</InView>
      </AnimatedBox>
      {children}
    </FlashListHeader>
  );
}
