import type { Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputInstance, type TextInputProps } from 'react-native';

const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code));

/** Every script has its ten digits in a row, from its zero on. */
const toPlainDigits = (typed: string) =>
  typed.replace(/\p{Nd}/gu, (digit) => {
    const code = digit.codePointAt(0) ?? 0;
    let value = 0;
    while (isDigit(code - value - 1)) value += 1;
    return String(value);
  });

/** The system's text field. One that asks for digits hears of 0 to 9, also from a number pad that writes ٠ to ٩. */
export function TextInput({ onChangeText, ...field }: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  const isForDigits = field.inputMode === 'numeric' || field.keyboardType === 'number-pad';
  return (
    <NativeTextInput
      {...field}
      onChangeText={isForDigits ? (typed) => onChangeText?.(toPlainDigits(typed)) : onChangeText}
    />
  );
}
