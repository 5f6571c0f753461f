import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputInstance, type TextInputProps } from 'react-native';

const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code));

/** Turns the digits of other scripts, such as ٣, into 0 to 9: Unicode lists each script's ten digits in a row. */
const toPlainDigits = (typed: string) =>
  typed.replace(/\p{Nd}/gu, (digit) => {
    const code = digit.codePointAt(0) ?? 0;
    let value = 0;
    while (isDigit(code - value - 1)) value += 1;
    return String(value);
  });

/** The system's text field. A field for digits reports 0 to 9, even if the phone's number pad types ٠ to ٩. */
export function TextInput({ onChangeText, ...field }: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  const isForDigits = field.inputMode === 'numeric' || field.keyboardType === 'number-pad';
  return (
    <NativeTextInput
      {...field}
      onChangeText={isForDigits ? (typed) => onChangeText?.(toPlainDigits(typed)) : onChangeText}
    />
  );
}
