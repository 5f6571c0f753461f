import { memo, type ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import type { ColorMode } from '@/shared/theme/colors';
import { innerFocusRing } from '../controls/focusRing';
import { TouchArea, type TouchAreaProps } from '../controls/TouchArea';
import { BoxStyle, type BoxStyleProps, withoutStyleProps } from './BoxStyle';
import { cornersOf } from './cornersOf';
import { PressLayer } from './PressLayer';
import { type BoxTrackingProps, useBoxTracking } from './useBoxTracking';
import { useThemedVariants } from './useThemedVariants';

interface PressableBoxProps
  extends BoxTrackingProps,
    Pick<TouchAreaProps, 'role' | 'selected' | 'aria-checked' | 'aria-expanded'>,
    Pick<ViewProps, 'onLayout'> {
  /** Without this and `onPressIn` the box takes no press. */
  onPress?: () => void;
  /** Called as soon as the finger is down. */
  onPressIn?: () => void;
  disabled?: boolean;
  /** Whether the box lies on a light or a dark surface. When given, the box also paints that surface. */
  colorMode?: ColorMode;
  /** The opacity of the `PressLayer`, which shows a press wherever there is no ripple. */
  activeOpacity?: number;
  /** Lets the `PressLayer` fade in and out. */
  iosFadeActiveOpacity?: boolean;
  overrideUnderlayColor?: string;
  overrideRippleColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export type SelectableBoxProps = PressableBoxProps & BoxStyleProps;

const PressableBox = memo(function PressableBox({
  onPress,
  onPressIn,
  disabled,
  colorMode = 'light',
  activeOpacity,
  iosFadeActiveOpacity,
  overrideUnderlayColor,
  overrideRippleColor,
  testID = 'selectable-box',
  tracking,
  trackingContext,
  trackingProperties,
  style,
  children,
  ...box
}: PressableBoxProps) {
  const { touchableVariant } = useThemedVariants(colorMode);
  const { trackPressIn, trackPress } = useBoxTracking({
    testID,
    tracking,
    trackingContext,
    trackingProperties,
  });
  if (!onPress && !onPressIn) {
    return (
      <View {...box} testID={testID} style={style}>
        {children}
      </View>
    );
  }

  const pressIn = () => {
    if (onPressIn) requestAnimationFrame(() => onPressIn());
    trackPressIn();
  };
  const press = () => {
    trackPress();
    onPress?.();
  };

  const corners = cornersOf(style);
  // A ripple would run over round corners.
  const ripples = Platform.OS === 'android' && !corners;
  return (
    <TouchArea
      {...box}
      testID={testID}
      disabled={disabled}
      onPress={press}
      onPressIn={pressIn}
      rippleColor={ripples ? (overrideRippleColor ?? touchableVariant.rippleColor) : undefined}
      pressedStyle={OWN_LAYER}
      style={[innerFocusRing, style]}
    >
      {({ pressed, hovered }) => (
        <>
          {!ripples && (
            <PressLayer
              pressed={pressed}
              hovered={hovered}
              fades={iosFadeActiveOpacity}
              strength={activeOpacity}
              style={[corners, { backgroundColor: overrideUnderlayColor ?? touchableVariant.underlayColor }]}
            />
          )}
          {children}
        </>
      )}
    </TouchArea>
  );
});

/** Keeps the content from fading when it is pressed: the `PressLayer` shows the press. */
const OWN_LAYER: ViewStyle = {};

/** A box that is pressed as a whole: a card, a row, a key. Without a handler it is a plain box. */
export const SelectableBox = styled(PressableBox).withConfig({
  shouldForwardProp: (name) => name === 'colorMode' || withoutStyleProps.shouldForwardProp(name),
})<BoxStyleProps>`
  ${BoxStyle}
`;
