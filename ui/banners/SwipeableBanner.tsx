import { type ReactNode, useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import { getColorValue, type ThemedColor } from '@/shared/theme/colors';
import { AnimatedBox } from '../layout/AnimatedBox';
import { Box } from '../layout/Box';
import { DismissButtons, type DismissButtonsProps } from './DismissButtons';

interface SwipeableBannerProps extends Pick<DismissButtonsProps, 'ctaColor'> {
  /** The colour that shows beside the banner when it is swiped aside. */
  swipeColor: Partial<ThemedColor>;
  swipeCTA: DismissButtonsProps['text'];
  /** Called once the banner has slid off the screen. The caller then has to stop drawing it. */
  onDismiss: () => void;
  /** The least height in points; longer texts make the banner higher. "auto": as high as its content. */
  bannerHeight?: number | 'auto';
  testID?: string;
  children: ReactNode;
}

const SLIDE = 500;

/** A banner that slides in from the right. A swipe to the left uncovers the button that dismisses it. */
export function SwipeableBanner({
  swipeColor: { color = 'slate', colorMode },
  swipeCTA,
  ctaColor,
  onDismiss,
  bannerHeight = 70,
  testID,
  children,
}: SwipeableBannerProps) {
  const theme = useTheme();
  const { width } = useWindowDimensions();
  const offset = useSharedValue(width);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    offset.set(withTiming(0, { duration: SLIDE }));
  }, [offset]);

  const dismiss = () => {
    offset.set(withTiming(-width, { duration: SLIDE }));
    setTimeout(onDismiss, SLIDE);
  };
  return (
    <AnimatedBox overflow="hidden" style={slide} testID={testID}>
      <Swipeable
        containerStyle={{ backgroundColor: getColorValue({ theme, color, colorMode }) }}
        renderRightActions={(progress, _, { openRight, close }) => (
          <DismissButtons
            buttonTapped={dismiss}
            onFocus={openRight}
            onBlur={close}
            dragX={progress}
            text={swipeCTA}
            ctaColor={ctaColor}
          />
        )}
      >
        <Box width="100%" minHeight={bannerHeight === 'auto' ? undefined : bannerHeight}>
          {children}
        </Box>
      </Swipeable>
    </AnimatedBox>
  );
}
