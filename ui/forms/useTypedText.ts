import type { TextInputProps } from 'react-native';
import { useKeptCaret } from '@/platform/useKeptCaret';
import { limitToChars, upperCaseEveryFirstChar } from '@/shared/domain/text';
import { applyMask, type Mask } from './mask';

export interface TypingRules extends Pick<TextInputProps, 'autoCapitalize'> {
  /** Matches are taken out of what is typed. */
  limitChars?: RegExp;
  /** Changes what is typed after that. */
  transformValue?: (text: string) => string;
  mask?: Mask;
}

/** Brings what is typed into the form that a field wants. */
export function useTypedText(
  { autoCapitalize, limitChars, transformValue, mask }: TypingRules,
  onTyped: (text: string) => void,
) {
  const toWanted = (typed: string) => {
    let text = autoCapitalize === 'words' ? upperCaseEveryFirstChar(typed) : typed;
    if (limitChars) text = limitToChars(limitChars, text);
    if (transformValue) text = transformValue(text);
    return mask ? applyMask(text, mask.shape) : text;
  };
  return useKeptCaret(toWanted, onTyped);
}
