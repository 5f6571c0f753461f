import type { RegeneratedCard, VirtualCard } from '@/shared/domain/customerRecords';

/** What the card views show and copy: in full or masked. */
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
export const maskedDetails = ({ PAN, cardExpDate }: VirtualCard, fullName: string): CardDetails => ({
  PAN: `${'*'.repeat(12)}${PAN.slice(12, 16)}`,
  CVV: '***',
  expiryDate: cardExpDate,
  fullName,
});
