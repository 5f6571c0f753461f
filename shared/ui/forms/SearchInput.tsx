import { useState } from 'react';
import { useIntl } from 'react-intl';
import { TextInput, type TextInputProps, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { TouchableIcon } from '../controls/TouchableIcon';
import { Icon } from '../icons/Icon';
import { Typography } from '../text/Typography';
import { readableGrey } from '../theme/colors';
import { FieldBorderStyle, type FieldState } from './FieldBorderStyle';
import { searchInputMessages } from './messages';

interface SearchInputProps extends TextInputProps {
  /** Shows a button that asks to empty the text. */
  onClear?: () => void;
}

/** The screen holds the text and decides what a search does. */
export function SearchInput({ value, placeholder, onClear, onFocus, onBlur, ...input }: SearchInputProps) {
  const { colors } = useTheme();
  const { formatMessage } = useIntl();
  const [focused, setFocused] = useState(false);
  const hint = placeholder ?? formatMessage(searchInputMessages.placeholder);
  return (
    <Pill state={{ focused, hasError: false, valid: Boolean(value) }}>
      <Icon name="MagnifyingGlass" size={20} m="m" />
      <Entry
        aria-label={hint}
        placeholderTextColor={readableGrey}
        selectionColor={colors.slate}
        {...input}
        value={value}
        placeholder={hint}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
      {Boolean(value) && onClear && (
        <TouchableIcon
          iconName="Close"
          size={12}
          color="slate"
          colorMode="dark"
          hitSlop={CLEAR_REACH}
          mr="m"
          testID="search-input-clear"
          accessibilityLabel="Clear"
          onPress={onClear}
        />
      )}
    </Pill>
  );
}

const CLEAR_REACH = { top: 5, bottom: 5, left: 5, right: 5 };

const Pill = styled(View)<{ state: FieldState }>`
  ${FieldBorderStyle}
  flex-direction: row;
  align-items: center;
  height: 44px;
  border-radius: 50px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Entry = styled(TextInput)`
  flex: 1;
  margin-right: 16px;
  min-width: 0;
  align-self: stretch;
  padding: 0;
  color: ${({ theme }) => theme.colors.slate};
  font-size: ${Typography.Body['font-size']};
  font-family: ${Typography.Body['font-family']};
  outline-style: solid;
  outline-width: 0;
`;
