import Animated from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import { TouchArea } from './TouchArea';
import { type TrackingProps, useTracking } from './useTracking';

interface ToggleProps extends Pick<TrackingProps, 'testID' | 'tracking'> {
  value: boolean;
  /** Asked for the new value; the toggle shows it once its owner passes it on. Without this it takes no taps. */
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
  const trackTap = useTracking({ testID, tracking });
  const thumbSize = toggleHeight - 2 * INSET;
  const offset = value ? toggleWidth - toggleHeight : 0;

  const press =
    onValueChange &&
    (() => {
      trackTap({ clicked: { value: !value, buttonType: 'toggle-button' } });
      onValueChange(!value);
    });

  return (
    <Track
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      testID={testID}
      onPress={press}
      disabled={disabled}
      hitSlop={8}
      pressedStyle={{ backgroundColor: value ? colors.slate : colors.darkGrey }}
      style={{
        width: toggleWidth,
        height: toggleHeight,
        backgroundColor: value ? colors.forestGreen : colors.darkGrey,
        opacity: disabled ? 0.5 : 1,
      }}
    >
      <Thumb
        testID={`${testID}-thumb`}
        style={[SLIDE, { width: thumbSize, height: thumbSize, transform: [{ translateX: offset }] }]}
      />
    </Track>
  );
}

const Track = styled(TouchArea)`
  padding: ${INSET}px;
  border-radius: 100px;
`;

const Thumb = styled(Animated.View)`
  border-radius: 100px;
  background-color: ${({ theme }) => theme.colors.white};
`;
