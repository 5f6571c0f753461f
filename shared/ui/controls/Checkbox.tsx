import { View } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '../icons/Icon';
import type { ColorName } from '../theme/colors';

interface CheckboxProps {
  checked?: boolean;
  checkedColor?: ColorName;
}

/** The mark alone, for rows that are pressed as a whole. */
export function Checkbox({ checked = false, checkedColor = 'slate' }: CheckboxProps) {
  return checked ? (
    <Icon name="CheckmarkSquareFilled" color={checkedColor} size={24} testID="checkbox-checked" />
  ) : (
    <CheckmarkSquareEmpty testID="checkbox-unchecked" />
  );
}

const CheckmarkSquareEmpty = styled(View)`
  width: 24px;
  height: 24px;
  border: 1.8px solid ${({ theme }) => theme.colors.darkGrey};
  border-radius: 4px;
`;
