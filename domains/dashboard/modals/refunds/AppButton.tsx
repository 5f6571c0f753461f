import { ActivityIndicator, Platform } from 'react-native';
import { mixpanelTrack } from '@/services/analytics';
import { APP_COLORS } from '@/shared/theme/legacyPalette';
import {
  ButtonWrapper,
  DisabledBtnText,
  DisabledButton,
  OutlineButton,
  OutlineButtonText,
} from './buttonPieces';
import { GradientButton } from './GradientButton';
import { SingleColorButton } from './SingleColorButton';

interface AppButtonProps {
  children: string | string[];
  testID: string;
  onPress?: () => void;
  /** Makes the button grey, whichever style is chosen below. */
  disabled?: boolean;
  /** A spinner stands in place of the label, and taps do nothing. */
  loading?: boolean;
  /** In points. Without it the button is as wide as its place, or 220 if it is `tertiary`. */
  width?: number;
  accessibilityLabel?: string;

  // One of these chooses the style of the button.
  primary?: boolean;
  secondary?: boolean;
  tertiary?: boolean;
  green?: boolean;
  white?: boolean;
  customColor?: string;
  purple?: boolean;
}

/** The button of the older screens. New ones take `Button`. */
export function AppButton({
  children,
  testID,
  onPress,
  disabled = false,
  loading = false,
  width,
  accessibilityLabel,
  primary,
  secondary,
  tertiary,
  green,
  white,
  customColor,
  purple,
}: AppButtonProps) {
  const label = [children].flat().join('');
  const press = () => {
    mixpanelTrack('button_clicked', { id: testID, label });
    onPress?.();
  };

  if (disabled) {
    return (
      <ButtonWrapper>
        <DisabledButton disabled width={width} testID={testID} aria-label={accessibilityLabel}>
          <DisabledBtnText>{label}</DisabledBtnText>
        </DisabledButton>
      </ButtonWrapper>
    );
  }
  const face = {
    testID,
    width,
    loading,
    onPress: press,
    // Needed while a spinner stands in place of the label, which would leave the button without a name.
    'aria-label': (Platform.OS === 'android' && accessibilityLabel) || label,
    'aria-busy': loading,
    children: label,
  };
  return (
    <ButtonWrapper>
      {primary && <GradientButton {...face} gradient="green" rises />}
      {secondary && <GradientButton {...face} gradient="blue" />}
      {tertiary && (
        <OutlineButton {...face} disabled={loading}>
          {loading ? (
            <ActivityIndicator size="large" color={APP_COLORS.primary} />
          ) : (
            <OutlineButtonText>{label}</OutlineButtonText>
          )}
        </OutlineButton>
      )}
      {green && <SingleColorButton {...face} color={APP_COLORS.primary} />}
      {white && <SingleColorButton {...face} color={APP_COLORS.white} />}
      {customColor && <SingleColorButton {...face} color={customColor} />}
      {purple && <GradientButton {...face} gradient="blue" rises />}
    </ButtonWrapper>
  );
}
