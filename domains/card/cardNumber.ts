import { CardType } from '@/shared/domain/account';

/** The card number in groups of four digits. */
export const formatPanNo = (number = '') => number.match(/.{1,4}/g)?.join('  ') ?? '';

export const getLast4CardNumberDigits = (number?: string) => number?.slice(-4) || 'XXXX';

export const formatCardNumber = (number = '') => `**** ${number.slice(-4)}`;

const SCHEMES: Record<CardType, string> = {
  [CardType.MASTERCARD]: 'Mastercard',
  [CardType.MASTERCARD_OLD]: 'Mastercard',
  [CardType.VISA]: 'Visa',
};

export const resolveCardType = (type: string) => SCHEMES[type as CardType] ?? '';

/** What a screen reader says for a card number. Of a masked one it says only the last digits, not every star. */
export const tellCardNumber = (shown: string) => shown.replace(/^\D+(?=\d)/, 'ending in ');
