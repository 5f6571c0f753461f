import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { limitToChars, upperCaseEveryFirstChar } from '@/shared/domain/text';
import { caretOf } from './caretOf';
import { applyMask, type Mask } from './mask';

export interface TypingRules extends Pick<TextInputProps, 'autoCapitalize'> {
  /** Matches are taken out of what is typed. */
  limitChars?: RegExp;
  /** Changes what is typed after that. */
  transformValue?: (text: string) => string;
  mask?: Mask;
}

/** Brings what is typed into the form that a field wants. The caret stays behind the same characters. */
export function useTypedText(
  { autoCapitalize, limitChars, transformValue, mask }: TypingRules,
  onTyped: (text: string) => void,
) {
  const caret = useRef<number>(undefined);
  const [selection, setSelection] = useState<{ start: number }>();

  const toWanted = (typed: string) => {
    let text = autoCapitalize === 'words' ? upperCaseEveryFirstChar(typed) : typed;
    if (limitChars) text = limitToChars(limitChars, text);
    if (transformValue) text = transformValue(text);
    return mask ? applyMask(text, mask.shape) : text;
  };

  return {
    selection,
    onSelectionChange: () => setSelection(undefined),
    onChange: (event) => {
      caret.current = caretOf(event);
    },
    onChangeText: (typed) => {
      const text = toWanted(typed);
      const start = toWanted(typed.slice(0, caret.current)).length;
      setSelection(text === typed ? undefined : { start });
      onTyped(text);
    },
  } satisfies TextInputProps;
}
