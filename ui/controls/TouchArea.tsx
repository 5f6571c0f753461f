import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { chosenState } from './chosenState';
import { focusRing } from './focusRing';
import { pressByKey } from './pressByKey';

export interface TouchAreaProps extends Omit<PressableProps, 'onPress' | 'android_ripple' | 'style'> {
  /** Without it the area takes no press. */
  onPress?: () => void;
  /** Whether this option is chosen. Leave it out for a control that isn't an option. */
  selected?: boolean;
  /** On Android a press shows as a ripple of this colour, when one is given. */
  rippleColor?: string;
  /** Lets the ripple run over the edges, for example around an icon without a background. */
  borderless?: boolean;
  /** How far a borderless ripple spreads from the middle, in points. */
  rippleRadius?: number;
  /** How a press shows without a ripple; by default the content fades. Under the mouse it fades a third as much. */
  pressedStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
}

/** The part of a control that takes its presses, by touch, mouse, keyboard or screen reader. */
export function TouchArea({
  onPress,
  disabled = false,
  role = 'button',
  selected,
  rippleColor,
  borderless = false,
  rippleRadius,
  pressedStyle = { opacity: 0.5 },
  style,
  ...pressable
}: TouchAreaProps) {
  const ripples = Platform.OS === 'android' && rippleColor !== undefined;
  const { opacity } = pressedStyle;
  const hoveredStyle = typeof opacity === 'number' && { opacity: (2 + opacity) / 3 };
  return (
    <Pressable
      {...chosenState(selected)}
      {...pressable}
      {...(onPress && role !== 'button' && pressByKey(' ', onPress))}
      role={role}
      // A finger may touch it just before it is disabled, and lift just after that.
      onPress={disabled ? undefined : onPress}
      disabled={disabled || !onPress}
      android_ripple={ripples ? { color: rippleColor, borderless, radius: rippleRadius } : undefined}
      style={({ pressed, hovered }) => [
        styles.base,
        style,
        hovered && hoveredStyle,
        pressed && !ripples && pressedStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({ base: { ...focusRing, userSelect: 'none' } });
