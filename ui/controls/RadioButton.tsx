import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { TrackingAction, TrackingItem } from '@/shared/domain/tracking';
import type { ColorName } from '@/shared/theme/colors';
import { Icon } from '../icons/Icon';
import { Checkbox } from './Checkbox';
import { HitRoom } from './HitRoom';
import { TouchArea } from './TouchArea';
import { type TrackingProps, useTracking } from './useTracking';

interface RadioButtonProps extends Omit<TrackingProps, 'trackingProperties'> {
  checked?: boolean;
  /** Called with the new state, which shows once it comes back as `checked`. Without this the mark takes no taps. */
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  variant?: 'circle' | 'square';
  checkedColor?: ColorName;
  /** The colour of the empty circle. */
  uncheckedColor?: ColorName;
  /** Shows that the mark is being pressed. */
  touchFeedback?: boolean;
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function RadioButton({
  checked = false,
  onChange,
  disabled = false,
  variant = 'circle',
  checkedColor = 'slate',
  uncheckedColor = 'darkGrey',
  touchFeedback = false,
  accessibilityLabel,
  containerStyle,
  testID = 'radio-button',
  tracking,
  trackingContext,
}: RadioButtonProps) {
  const { colors } = useTheme();
  const trackTap = useTracking({ testID, tracking, trackingContext });
  const mark =
    variant === 'square' ? (
      <Checkbox checked={checked} checkedColor={checkedColor} />
    ) : (
      <Icon
        name={checked ? 'CheckMarkCircle' : 'RadioButtonOff'}
        color={checked ? checkedColor : uncheckedColor}
        size={24}
      />
    );
  const look = [styles.container, disabled && styles.disabled, containerStyle];

  // Without `onChange` the row around the mark takes the taps, and the mark itself is not a control.
  if (!onChange) {
    return (
      <View testID={testID} style={look}>
        {mark}
      </View>
    );
  }

  const press = () => {
    trackTap({
      clicked: { checked, buttonType: 'radio-button' },
      contextAction: `${TrackingItem.CHECKBOX}_${checked ? TrackingAction.DESELECTED : TrackingAction.SELECTED}`,
      monitored: { checked },
    });
    onChange(!checked);
  };

  return (
    <TouchArea
      role="checkbox"
      aria-checked={checked}
      aria-label={accessibilityLabel}
      testID={testID}
      onPress={press}
      disabled={disabled}
      borderless
      rippleColor={touchFeedback ? colors.lowOpacity.darkGrey : undefined}
      pressedStyle={touchFeedback ? undefined : NO_FEEDBACK}
      style={look}
    >
      <HitRoom />
      {mark}
    </TouchArea>
  );
}

const NO_FEEDBACK: ViewStyle = {};

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
