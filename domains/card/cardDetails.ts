import type { RegeneratedCard, VirtualCard } from '@/shared/domain/customerRecords';

/** The card's details as its views show and copy them, in full or masked. */
export interface CardDetails {
  PAN: string;
  CVV: string;
  expiryDate: string;
  fullName: string;
}

export const fullDetails = ({ PAN, CVV, cardExpDate }: RegeneratedCard, fullName: string): CardDetails => ({
  PAN,
  CVV,
  expiryDate: cardExpDate,
  fullName,
});

/** Only the last four digits of the card number stay readable: the thirteenth to the sixteenth. */
const masked = ({ PAN }: VirtualCard) => ({ PAN: `${'*'.repeat(12)}${PAN.slice(12, 16)}`, CVV: '***' });

export const maskedDetails = (card: VirtualCard, fullName: string): CardDetails => ({
  ...masked(card),
  expiryDate: card.cardExpDate,
  fullName,
});

export const maskCard = (card: RegeneratedCard): RegeneratedCard => ({ ...card, ...masked(card) });
