import { View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import { HitRoom } from './HitRoom';
import { TouchArea } from './TouchArea';
import { type TrackingProps, useTracking } from './useTracking';

interface ToggleProps extends Pick<TrackingProps, 'testID' | 'tracking'> {
  value: boolean;
  /** Called with the new value, which shows once it comes back as `value`. Without this the toggle takes no taps. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  toggleWidth?: number;
  toggleHeight?: number;
}

const INSET = 3;
const SLIDE = { transitionProperty: 'transform', transitionDuration: 200 } as const;

export function Toggle({
  value,
  onValueChange,
  disabled = false,
  testID = 'toggle-switch',
  accessibilityLabel,
  toggleWidth = 51,
  toggleHeight = 28,
  tracking,
}: ToggleProps) {
  const { colors } = useTheme();
  const isMotionReduced = useReducedMotion();
  const trackTap = useTracking({ testID, tracking });
  const thumbSize = toggleHeight - 2 * INSET;
  const offset = value ? toggleWidth - toggleHeight : 0;

  const look: ViewStyle = {
    width: toggleWidth,
    height: toggleHeight,
    padding: INSET,
    borderRadius: 100,
    backgroundColor: value ? colors.forestGreen : colors.darkGrey,
    opacity: disabled ? 0.5 : 1,
  };
  const thumb = (
    <Thumb
      testID={`${testID}-thumb`}
      style={[
        !isMotionReduced && SLIDE,
        { width: thumbSize, height: thumbSize, transform: [{ translateX: offset }] },
      ]}
    />
  );

  // Without a handler the toggle only shows its value: the row around it takes the taps.
  if (!onValueChange) {
    return (
      <View testID={testID} style={look}>
        {thumb}
      </View>
    );
  }

  const press = () => {
    trackTap({ clicked: { value: !value, buttonType: 'toggle-button' } });
    onValueChange(!value);
  };

  return (
    <TouchArea
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      testID={testID}
      onPress={press}
      disabled={disabled}
      pressedStyle={{ backgroundColor: value ? colors.slate : colors.darkGrey }}
      style={look}
    >
      <HitRoom />
      {thumb}
    </TouchArea>
  );
}

const Thumb = styled(Animated.View)`
  border-radius: 100px;
  background-color: ${({ theme }) => theme.colors.white};
`;
