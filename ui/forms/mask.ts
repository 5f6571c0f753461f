/** One entry for each character: a fixed character, or a pattern for what can be typed there. */
export type MaskShape = readonly (string | RegExp)[];

export interface Mask {
  /** What a complete value looks like, such as "DD/MM/YYYY". */
  placeholder: string;
  shape: MaskShape;
}

const DIGIT = /\d/;

/** Fits both DD/MM/YYYY and MM/DD/YYYY. */
export const DATE_SHAPE: MaskShape = [DIGIT, DIGIT, '/', DIGIT, DIGIT, '/', DIGIT, DIGIT, DIGIT, DIGIT];

/**
 * Puts fixed characters, such as "/", before the next one that is typed. Drops characters that don't fit. "4/" becomes
 * "04/", but not if the caret stands before the "/": then a digit was deleted, and another one follows.
 */
export function applyMask(text: string, shape: MaskShape, caret = text.length): string {
  return [...text].reduce((masked, character, index) => {
    if (index < caret && character === shape[masked.length + 1])
      return `${masked.slice(0, -1)}0${masked.slice(-1)}${character}`;
    const fixed = fixedCharactersAt(masked.length, shape);
    if (fixed.startsWith(character)) return masked + character;
    const slot = shape[masked.length + fixed.length];
    return slot instanceof RegExp && slot.test(character) ? masked + fixed + character : masked;
  }, '');
}

function fixedCharactersAt(position: number, shape: MaskShape): string {
  const slot = shape[position];
  return typeof slot === 'string' ? slot + fixedCharactersAt(position + 1, shape) : '';
}
