import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { pressBySpace } from './pressBySpace';

export interface TouchAreaProps extends Omit<PressableProps, 'onPress' | 'android_ripple' | 'style'> {
  /** Without it the area takes no press. */
  onPress?: () => void;
  /** On Android a press shows as a ripple of this colour, when one is given. */
  rippleColor?: string;
  /** Lets the ripple run over the edges, for marks without a surface of their own. */
  borderless?: boolean;
  /** How a press shows without a ripple; by default the content fades. */
  pressedStyle?: ViewStyle;
  style?: StyleProp<ViewStyle>;
}

/** What the controls are pressed on: by touch, mouse, keyboard or screen reader. */
export function TouchArea({
  onPress,
  disabled = false,
  role = 'button',
  rippleColor,
  borderless = false,
  pressedStyle = { opacity: 0.5 },
  style,
  ...pressable
}: TouchAreaProps) {
  const { colors } = useTheme();
  const ripples = Platform.OS === 'android' && rippleColor !== undefined;
  // Without a width, so that only a browser draws it, and only for the keyboard.
  const focusRing = { outlineColor: colors.emeraldGreen, outlineOffset: 2 };
  return (
    <Pressable
      {...pressable}
      {...(onPress && role !== 'button' && pressBySpace(onPress))}
      role={role}
      onPress={onPress}
      disabled={disabled || !onPress}
      android_ripple={ripples ? { color: rippleColor, borderless } : undefined}
      style={({ pressed }) => [focusRing, style, pressed && !ripples && pressedStyle]}
    />
  );
}
