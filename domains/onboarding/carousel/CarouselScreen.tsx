import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { CarouselPage } from './CarouselPage';
import { messages } from './messages';
import { PageIndicator, type PageIndicatorProps } from './PageIndicator';
import { useCarousel } from './useCarousel';
import { type CarouselNavigation, useCarouselHeader } from './useCarouselHeader';

interface Controls {
  showNext: () => void;
  showPrevious: () => void;
  currentPage: number;
  totalPages: number;
}

interface CarouselScreenProps {
  /** Without a `button` of its own, a page has one that says "Next" and shows the next page. */
  pages: { content: ReactNode; button?: ComponentProps<typeof Button> }[];
  currentPage: number;
  setCurrentPage: (page: number) => void;
  /** If given, the carousel sets the header of the screen. */
  navigation?: CarouselNavigation;
  canClose?: boolean;
  headerTransparent?: boolean;
  isLoading?: boolean;
  pageIndicatorProps?: Partial<PageIndicatorProps>;
  /** Lies behind the pages, and moves with them, only more slowly. */
  parallaxBackground?: ReactNode;
  /** Draws other controls in place of the button. */
  renderControls?: (controls: Controls) => ReactElement;
  showButton?: boolean;
  insetBottom?: boolean;
}

/** Pages to swipe through, one at a time. */
export function CarouselScreen({
  pages,
  currentPage,
  setCurrentPage,
  navigation,
  canClose = true,
  headerTransparent = false,
  isLoading = false,
  pageIndicatorProps,
  parallaxBackground,
  renderControls,
  showButton = true,
  insetBottom = true,
}: CarouselScreenProps) {
  const { width } = useWindowDimensions();
  const isMotionReduced = useReducedMotion();
  const totalPages = pages.length;
  const { pager, position, onScroll, onLayout, showNext, showPrevious } = useCarousel({
    totalPages,
    currentPage,
    setCurrentPage,
  });
  useCarouselHeader({ navigation, canClose, headerTransparent, currentPage, position, showPrevious });
  const backgroundMotion = useAnimatedStyle(() => ({
    transform: [{ translateX: isMotionReduced ? 0 : (-width * position.get()) / totalPages }],
  }));
  if (isLoading) return <LoadingIndicator fullscreen />;

  const isBelowHeader = Boolean(navigation) && headerTransparent;
  const button = (
    <Button title={messages.next} onPress={showNext} testID="carousel-next" {...pages[currentPage]?.button} />
  );
  return (
    <ScreenBox
      expanded
      insetTopEnabled={isBelowHeader}
      insetBottomEnabled={insetBottom}
      pt={isBelowHeader ? 'xl' : undefined}
    >
      {parallaxBackground && (
        <AnimatedBox style={[StyleSheet.absoluteFill, { width }, backgroundMotion]}>
          {parallaxBackground}
        </AnimatedBox>
      )}
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onLayout={onLayout}
        testID="carousel-scrollview"
      >
        {pages.map(({ content }, index) => (
          <CarouselPage
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages keep their order.
            key={index}
            index={index}
            isShown={index === currentPage}
            position={position}
          >
            {content}
          </CarouselPage>
        ))}
      </Animated.ScrollView>
      <Box centered mt="m" mh={insetBottom ? 'l' : undefined} mb={insetBottom ? 'm' : undefined}>
        <PageIndicator
          size={totalPages}
          index={currentPage}
          color="green"
          colorMode="dark"
          animated={!isMotionReduced}
          animatedValue={isMotionReduced ? undefined : position}
          {...pageIndicatorProps}
        />
        {showButton && (
          <Box m="m" alignSelf="stretch">
            {renderControls?.({ showNext, showPrevious, currentPage, totalPages }) ?? button}
          </Box>
        )}
      </Box>
    </ScreenBox>
  );
}
