import { Platform, type TextInputProps, type TextStyle } from 'react-native';

export const VGSFieldType = {
  none: 'none',
  cardNumber: 'cardNumber',
  expDate: 'expDate',
  cvc: 'cvc',
  cardHolderName: 'cardHolderName',
  ssn: 'ssn',
} as const;

export type VaultFieldKind = (typeof VGSFieldType)[keyof typeof VGSFieldType];

interface Kind {
  /** What is typed, as the field shows it. */
  format: (typed: string) => string;
  isValid: (value: string) => boolean;
  input: TextInputProps;
}

const digitsOf = (typed: string) => typed.replace(/\D/g, '');

/** Digits in groups of these lengths. */
const grouped = (lengths: number[], separator: string) => (typed: string) => {
  let rest = digitsOf(typed);
  const groups = lengths.map((length) => {
    const group = rest.slice(0, length);
    rest = rest.slice(length);
    return group;
  });
  return groups.filter(Boolean).join(separator);
};

const digits: TextInputProps = { inputMode: 'numeric', autoCorrect: false };

/** Shows dots. Browsers get no password field: they would fill in a saved password, or offer to save the text. */
const hidden: TextInputProps =
  Platform.OS === 'web' ? { style: { WebkitTextSecurity: 'disc' } as TextStyle } : { secureTextEntry: true };

export const fieldKinds: Record<VaultFieldKind, Kind> = {
  none: { format: (typed) => typed, isValid: () => true, input: {} },
  cardNumber: {
    format: grouped([4, 4, 4, 4, 3], ' '),
    isValid: (value) => isCardNumber(digitsOf(value)),
    input: { ...digits, autoComplete: 'cc-number' },
  },
  expDate: {
    // Some password managers write the year in full.
    format: (typed) => grouped([2, 2], '/')(digitsOf(typed).replace(/^(\d\d)20(?=\d)/, '$1')),
    isValid: isExpiryAhead,
    input: { ...digits, autoComplete: 'cc-exp' },
  },
  cvc: {
    format: (typed) => digitsOf(typed).slice(0, 4),
    isValid: (value) => value.length >= 3,
    input: { ...digits, autoComplete: 'cc-csc', ...hidden },
  },
  cardHolderName: {
    format: (typed) => typed,
    isValid: (value) => /\p{L}/u.test(value),
    input: { autoComplete: 'cc-name', autoCapitalize: 'words', autoCorrect: false },
  },
  ssn: {
    format: grouped([3, 2, 4], '-'),
    isValid: (value) => digitsOf(value).length === 9,
    input: { ...digits, autoComplete: 'off', ...hidden },
  },
};

/** Card numbers end in a check digit. In the sum that proves it, every second digit from the right counts double. */
function isCardNumber(number: string): boolean {
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return number.length >= 12 && sum % 10 === 0;
}

/** A card is good until the end of its month. */
function isExpiryAhead(value: string): boolean {
  const [month = 0, year = 0] = value.split('/').map(Number);
  const now = new Date();
  const monthsLeft = (2000 + year - now.getFullYear()) * 12 + month - 1 - now.getMonth();
  return value.length === 5 && month >= 1 && month <= 12 && monthsLeft >= 0;
}
