/** The documents that can prove who somebody is. */
export const OnfidoDocumentType = {
  PASSPORT: 'PASSPORT',
  DRIVING_LICENCE: 'DRIVING_LICENCE',
  NATIONAL_IDENTITY_CARD: 'NATIONAL_IDENTITY_CARD',
} as const;
export type OnfidoDocumentType = (typeof OnfidoDocumentType)[keyof typeof OnfidoDocumentType];
