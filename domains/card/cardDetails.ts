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

/** The last four digits stand at the thirteenth to sixteenth place of the record's number. */
const masked = ({ PAN }: VirtualCard) => ({ PAN: `${'*'.repeat(12)}${PAN.slice(12, 16)}`, CVV: '***' });

export const maskedDetails = (card: VirtualCard, fullName: string): CardDetails => ({
  ...masked(card),
  expiryDate: card.cardExpDate,
  fullName,
});

export const maskCard = (card: RegeneratedCard): RegeneratedCard => ({ ...card, ...masked(card) });
