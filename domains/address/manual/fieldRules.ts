import { withPlainApostrophes } from '@/shared/domain/text';
import type { FieldProps } from '@/ui/forms/ControlledTextInput';
import { US_LINE } from '../getAddressFromValues';
import type { ManualFields } from './useManualAddress';

type Rules = Record<Exclude<keyof ManualFields, 'state'>, Omit<FieldProps, 'name'>>;

/** Characters that are taken out of an address while it is typed. */
const FOREIGN = /[^a-zA-Z0-9 _\-—#'.,&()/]/g;

const orNothing = (text: string) => (text.trim() ? text : '');

const words = { autoCapitalize: 'words', autoCorrect: false, limitChars: FOREIGN } as const;

/** Ireland writes its addresses as Britain does. */
export const britishRules: Rules = {
  buildingNumber: { autoCapitalize: 'words', transformValue: withPlainApostrophes },
  street: { ...words, maxLength: 50 },
  city: { ...words, maxLength: 20 },
  postcode: { autoCapitalize: 'characters', autoCorrect: false, limitChars: /[^a-zA-Z0-9 ]/g },
};

export const americanRules: Rules = {
  buildingNumber: { autoCorrect: false, maxLength: US_LINE, limitChars: FOREIGN, transformValue: orNothing },
  street: { maxLength: 25, limitChars: FOREIGN },
  city: { autoCorrect: false, maxLength: 20, limitChars: FOREIGN, transformValue: orNothing },
  postcode: { inputMode: 'numeric', autoCorrect: false, limitChars: /\D/g },
};
