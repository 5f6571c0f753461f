import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect } from 'react';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { BackButton } from '@/ui/headers/BackButton';
import type { HeaderNavigation } from '@/ui/headers/headerTypes';
import { TitleNavHeader } from '@/ui/headers/TitleNavHeader';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { reachable } from '@/ui/layout/reachable';

export interface CarouselNavigation extends HeaderNavigation {
  setOptions(options: StackNavigationOptions): void;
}

interface CarouselHeader {
  /** The navigation of the screen whose header is set. Without it, no header is set. */
  navigation?: CarouselNavigation;
  canClose: boolean;
  headerTransparent: boolean;
  currentPage: number;
  /** How far the pages are scrolled, counted in pages. */
  position: SharedValue<number>;
  showPrevious: () => void;
}

/** Sets a header with a button to the previous page and, if `canClose`, one that closes the carousel. */
export function useCarouselHeader({
  navigation,
  canClose,
  headerTransparent,
  currentPage,
  position,
  showPrevious,
}: CarouselHeader) {
  const hasPrevious = currentPage > 0;
  useEffect(() => {
    navigation?.setOptions({
      headerTransparent,
      header: () => (
        <TitleNavHeader
          navigation={navigation}
          transparent={headerTransparent}
          left={<PreviousButton isReachable={hasPrevious} position={position} onPress={showPrevious} />}
          right={canClose && navigation.canGoBack() ? 'close' : undefined}
        />
      ),
    });
  }, [navigation, canClose, headerTransparent, hasPrevious, position, showPrevious]);
}

interface PreviousButtonProps {
  isReachable: boolean;
  position: SharedValue<number>;
  onPress: () => void;
}

/** Fades out as the customer scrolls towards the first page, which has no previous one. */
function PreviousButton({ isReachable, position, onPress }: PreviousButtonProps) {
  const fade = useAnimatedStyle(() => ({ opacity: Math.min(position.get(), 1) }));
  return (
    <AnimatedBox {...reachable(isReachable)} style={fade}>
      <BackButton mode="light" iconName="ChevronLeft" onPress={onPress} />
    </AnimatedBox>
  );
}
