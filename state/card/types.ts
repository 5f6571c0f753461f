import type { BrowserInfo, ThreeDsChallenge } from '@/state/spend/payNow/types';

export interface CardState {
  /** The 3-D Secure page of the card that is being added. */
  challenge: ThreeDsChallenge;
  /** How many attempts have failed. More than 1 opens the sheet that offers help, which sets it back to 1. */
  addCardError: number;
  /** When a card was last added: an ISO date-time, or empty. */
  cardSuccessfullyUpdatedTimestamp: string;
  /** The success sheet is to be shown. */
  cardSuccessfullyAdded: boolean;
}

/** The names of the vault's fields for a debit card. The error of `saveDebitCard` names refused fields the same way. */
export const CARD_FIELDS = ['nameOnCard', 'cardNumber', 'cardExpDate', 'cardCvvNumber'] as const;

/** What the app sends to save a debit card. The vault adds the card's own data. */
export interface CardSaveRequest {
  additionalInfo: { browserInfo: BrowserInfo };
  /** Whether `billingAddress` counts. If not, the card has the customer's registered address. */
  differentAddress: boolean;
  billingAddress: {
    addressLine1: string;
    addressLine2: string;
    city: string;
    postalCode: string;
    state: string;
    countryCode: string;
  };
}
