import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedBox } from '@/shared/ui/layout/AnimatedBox';
import { FlashListHeader } from './dashboardBoxes';

interface ListHeaderProps {
  /** How far the list scrolls until the sticky header stays in front. */
  way: number;
  scrollY: SharedValue<number>;
  /** What that header shows as well. */
  repeated: ReactNode;
  /** What is only here. */
  children?: ReactNode;
}

/** Heads a list. What the sticky header covers is not to be found twice, by keyboard or screen reader. */
export function ListHeader({ way, scrollY, repeated, children }: ListHeaderProps) {
  const hide = useAnimatedStyle(() => {
    const isCovered = scrollY.get() > 0 && scrollY.get() >= way;
    return Platform.OS === 'web'
      ? { visibility: isCovered ? 'hidden' : 'inherit' }
      : { opacity: isCovered ? 0 : 1 };
  });
  return (
    <FlashListHeader testID="storefront-header">
      <AnimatedBox colorMode="light" zIndex={1} style={hide}>
        {repeated}
      </AnimatedBox>
      {children}
    </FlashListHeader>
  );
}
