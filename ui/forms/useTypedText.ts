import { useState } from 'react';
import { Platform, type TextInputProps } from 'react-native';
import { useKeptCaret } from '@/platform/useKeptCaret';
import { limitToChars, upperCaseEveryFirstChar } from '@/shared/domain/text';
import { applyMask, type Mask } from './mask';

export interface TypingRules extends Pick<TextInputProps, 'autoCapitalize'> {
  /** Matches are taken out of what is typed. */
  limitChars?: RegExp;
  /** Changes the typed text, once `limitChars` has been applied. */
  transformValue?: (text: string) => string;
  mask?: Mask;
}

interface Field {
  value: string;
  focused: boolean;
  onTyped: (text: string) => void;
}

/** What counts as one word: "O'Neill", for example, or "SW1A-1AA". */
const WORDS = /\p{L}[\p{L}\p{M}\d'‘’-]*/gu;
const besideWords = (text: string) => text.replace(WORDS, '');

/** Brings what is typed into the form that a field wants. */
export function useTypedText(
  { autoCapitalize, limitChars, transformValue, mask }: TypingRules,
  { value, focused, onTyped }: Field,
) {
  const toWanted = (typed: string, caret?: number) => {
    let text = autoCapitalize === 'words' ? upperCaseEveryFirstChar(typed) : typed;
    if (limitChars) text = limitToChars(limitChars, text);
    if (transformValue) text = transformValue(text);
    return mask ? applyMask(text, mask.shape, caret) : text;
  };
  const typing = useKeptCaret(toWanted, onTyped);

  // If the app changes a word while it is being typed, Android's keyboards write the whole word again, so it doubles.
  // On Android words therefore show as they are typed until the field is left.
  const [typed, setTyped] = useState('');
  if (typed && !focused) setTyped('');
  const isChangedInWords = toWanted(typed) === value && besideWords(typed) === besideWords(value);

  return {
    ...typing,
    ...(Platform.OS === 'android' && isChangedInWords ? { value: typed, selection: undefined } : { value }),
    onChangeText: (text: string) => {
      setTyped(text);
      typing.onChangeText(text);
    },
  };
}
