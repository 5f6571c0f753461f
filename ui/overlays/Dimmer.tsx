import { useEffect } from 'react';
import { Platform, Pressable } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import styled from 'styled-components/native';
import { AbsoluteFillStyle } from '../layout/styleFragments';
import { SLIDE } from './slide';

interface DimmerProps {
  /** The position of the sheet: -1 while it is below the screen, 0 once it is up. */
  height: SharedValue<number>;
  closing: boolean;
  onPress: () => void;
}

const DARKNESS = 0.4;

/** Darkens the screen behind a sheet: by itself while the sheet opens, and later by how far the sheet is up. */
export function Dimmer({ height, closing, onPress }: DimmerProps) {
  const arrival = useSharedValue(0);
  const hasBeenUp = useSharedValue(false);
  const steadyHeight = useSharedValue(0);

  useEffect(() => arrival.set(withTiming(closing ? 0 : 1, SLIDE)), [arrival, closing]);
  useAnimatedReaction(
    () => height.get(),
    (now, before) => {
      if (now >= 0) hasBeenUp.set(true);
      // As its content grows, the sheet is reported too low for one frame. So of two reports the higher one holds.
      steadyHeight.set(Math.max(now, before ?? now));
    },
  );
  const look = useAnimatedStyle(() => ({
    opacity:
      DARKNESS *
      (hasBeenUp.get() ? interpolate(steadyHeight.get(), [-1, 0], [0, 1], 'clamp') : arrival.get()),
  }));

  const pressByTap = () => {
    // While the sheet is on its way up, this is the second tap of a double tap on what opened it.
    if (height.get() < 0) return;
    onPress();
  };
  return (
    <Shade style={look}>
      <Area
        // Not -1 on phones: a screen reader on Android would then tap the middle of this area, where the sheet lies.
        tabIndex={Platform.OS === 'web' ? -1 : 0}
        aria-label="Dismiss"
        role="button"
        onPress={pressByTap}
        onAccessibilityTap={onPress}
      />
    </Shade>
  );
}

const Shade = styled(Animated.View)`
  ${AbsoluteFillStyle}
  background-color: ${({ theme }) => theme.colors.black};
`;

const Area = styled(Pressable)`
  flex: 1;
`;
