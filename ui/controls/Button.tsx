import type { ReactElement } from 'react';
import { ActivityIndicator, Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { type ColorName, getColorValue } from '@/shared/theme/colors';
import { type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { Box } from '../layout/Box';
import { StyledText, type StyledTextProps } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';
import type { TypographyVariant } from '../text/Typography';
import { TouchArea } from './TouchArea';
import { type TrackingProps, useTracking } from './useTracking';

interface Surface {
  background?: ColorName;
  border?: ColorName;
}

interface Look extends Surface {
  label: ColorName;
  ripple: ColorName;
  disabled?: Surface;
}

const LOOKS = {
  primary: {
    background: 'varboGreen',
    label: 'forestGreen',
    ripple: 'emeraldGreen',
    disabled: { background: 'mossGreen' },
  },
  secondary: {
    background: 'white',
    border: 'forestGreen',
    label: 'forestGreen',
    ripple: 'forestGreen',
    disabled: { border: 'mossGreen' },
  },
  tertiary: { background: 'forestGreen', label: 'white', ripple: 'emeraldGreen' },
  text: { label: 'forestGreen', ripple: 'darkGrey' },
} satisfies Record<string, Look>;

export type ButtonVariant = keyof typeof LOOKS;

export interface ButtonProps extends TrackingProps {
  title?: TextValue;
  titleType?: TypographyVariant;
  variant?: ButtonVariant;
  onPress?: () => void;
  disabled?: boolean;
  /** Can't be pressed yet, but looks as if it could: for waits so short that a paler button would only flicker. */
  settling?: boolean;
  /** A spinner stands in place of the label. The button can still be pressed. */
  activity?: boolean;
  iconLeft?: ReactElement;
  iconRight?: ReactElement;
  /** Props for the label's text. They win over those that the variant sets. */
  overrideTextProps?: StyledTextProps;
  style?: StyleProp<ViewStyle>;
}

export function UnstyledButton({
  title,
  titleType = 'BodyBold',
  variant = 'primary',
  onPress,
  disabled = false,
  settling = false,
  activity = false,
  iconLeft,
  iconRight,
  overrideTextProps,
  testID = 'button',
  tracking,
  trackingContext,
  trackingProperties,
  style,
}: ButtonProps) {
  const theme = useTheme();
  const label = useTextValue(title);
  const trackTap = useTracking({ testID, tracking, trackingContext, trackingProperties });
  const look: Look = LOOKS[variant];

  const press = () => {
    trackTap({ clicked: { label, button_text: label } });
    onPress?.();
  };

  return (
    <ButtonContainer style={[variant === 'text' && IN_LINE, style]}>
      <Touchable
        surface={disabled ? { ...look, ...look.disabled } : look}
        rippleColor={getColorValue({ theme, color: look.ripple })}
        onPress={press}
        disabled={disabled || settling}
        testID={testID}
        aria-label={label}
        aria-busy={activity}
      >
        <Box horizontal centered justifyContent="center" gap={8}>
          {iconLeft && <View>{iconLeft}</View>}
          {activity ? (
            <ActivityIndicator size="small" color={getColorValue({ theme, color: look.label })} aria-hidden />
          ) : (
            <StyledText type={titleType} color={look.label} center style={WRAPPED} {...overrideTextProps}>
              {label}
            </StyledText>
          )}
          {iconRight && <View>{iconRight}</View>}
        </Box>
      </Touchable>
    </ButtonContainer>
  );
}

/** Lets a long label wrap. Without this it runs over the button's edge on phones. */
const WRAPPED = { flexShrink: 1 };

/** The label lines up with the text around it: the room for the finger hangs over at both sides. */
const IN_LINE = { marginLeft: -12, marginRight: -12 };

/** The standard action button, as wide as the room that it is given. */
export const Button = styled(UnstyledButton)<SpacingProps>`
  ${SpacingStyle}
`;

const ButtonContainer = styled(View)`
  border-radius: 25px;
  ${Platform.OS === 'android' && 'overflow: hidden;'}
`;

const Touchable = styled(TouchArea)<{ surface: Surface }>`
  min-height: 44px;
  justify-content: center;
  padding: 4px 12px;
  border-radius: 25px;
  ${({ theme, surface: { background: color } }) =>
    color && `background-color: ${getColorValue({ theme, color })};`}
  ${({ theme, surface: { border: color } }) => color && `border: 2px solid ${getColorValue({ theme, color })};`}
`;
