import { View } from 'react-native';
import { type ColorName, colors } from '@/shared/theme/colors';
import { Icon } from '../icons/Icon';

interface CheckboxProps {
  checked?: boolean;
  checkedColor?: ColorName;
}

/** The mark of a checkbox. It takes no taps itself: the control or row around it does. */
export function Checkbox({ checked = false, checkedColor = 'slate' }: CheckboxProps) {
  return checked ? (
    <Icon name="CheckmarkSquareFilled" color={checkedColor} size={24} testID="checkbox-checked" />
  ) : (
    <View style={EMPTY} testID="checkbox-unchecked" />
  );
}

const EMPTY = { width: 24, height: 24, borderWidth: 1.8, borderColor: colors.darkGrey, borderRadius: 4 };
