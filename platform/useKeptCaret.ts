import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { caretOf } from './caretOf';

/** For a field that changes what is typed: the caret stays behind the same characters. */
export function useKeptCaret(
  change: (typed: string, caret?: number) => string,
  onChanged: (text: string) => void,
) {
  const caret = useRef<number>(undefined);
  const [selection, setSelection] = useState<{ start: number }>();
  return {
    selection,
    onSelectionChange: () => setSelection(undefined),
    onChange: (event) => {
      caret.current = caretOf(event);
    },
    onChangeText: (typed) => {
      const text = change(typed, caret.current);
      const start = change(typed.slice(0, caret.current)).length;
      setSelection(text === typed ? undefined : { start });
      onChanged(text);
    },
  } satisfies TextInputProps;
}
