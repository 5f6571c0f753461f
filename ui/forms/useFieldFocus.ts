import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { useSheetField } from '../overlays/useSheetField';

/** Whether a text field has the focus. The sheet around the field is told as well. */
export function useFieldFocus({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const sheet = useSheetField();
  const [focused, setFocused] = useState(false);
  const focusEvents: Required<Pick<TextInputProps, 'onFocus' | 'onBlur'>> = {
    onFocus: (event) => {
      setFocused(true);
      sheet.onFocus(event);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setFocused(false);
      sheet.onBlur(event);
      onBlur?.(event);
    },
  };
  return { focused, focusEvents };
}
