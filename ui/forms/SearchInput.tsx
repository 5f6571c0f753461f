import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import { TextInput, type TextInputInstance, type TextInputProps, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { readableGrey } from '@/shared/theme/colors';
import { TouchableIcon } from '../controls/TouchableIcon';
import { Icon } from '../icons/Icon';
import { Typography } from '../text/Typography';
import { FieldBorderStyle, type FieldState } from './FieldBorderStyle';
import { keepFocus } from './keepFocus';
import { searchInputMessages } from './messages';
import { useCombinedRefs } from './useCombinedRefs';
import { useFieldFocus } from './useFieldFocus';

interface SearchInputProps extends TextInputProps {
  ref?: Ref<TextInputInstance>;
  /** Has to empty the text. Without this handler the field shows no "Clear" button. */
  onClear?: () => void;
}

/** The screen holds the text and decides what a search does. */
export function SearchInput({
  ref,
  value,
  placeholder,
  onClear,
  onFocus,
  onBlur,
  ...input
}: SearchInputProps) {
  const { colors } = useTheme();
  const { formatMessage } = useIntl();
  const { focused, focusEvents } = useFieldFocus({ onFocus, onBlur });
  const entry = useCombinedRefs(ref);
  const clear = () => {
    onClear?.();
    entry.current?.focus();
  };
  const hint = placeholder ?? formatMessage(searchInputMessages.placeholder);
  return (
    <Pill {...keepFocus} state={{ focused, hasError: false, valid: Boolean(value) }}>
      <Icon name="MagnifyingGlass" size={20} mh="m" />
      <Entry
        aria-label={hint}
        placeholderTextColor={readableGrey}
        selectionColor={colors.slate}
        {...input}
        ref={entry}
        value={value}
        placeholder={hint}
        {...focusEvents}
      />
      {Boolean(value) && onClear && (
        <TouchableIcon
          iconName="Close"
          size={12}
          color="slate"
          colorMode="dark"
          mr="m"
          testID="search-input-clear"
          accessibilityLabel="Clear"
          onPress={clear}
        />
      )}
    </Pill>
  );
}

const Pill = styled(View)<{ state: FieldState }>`
  ${FieldBorderStyle}
  flex-direction: row;
  align-items: center;
  min-height: 44px;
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
