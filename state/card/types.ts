import type { BrowserInfo, ThreeDsChallenge } from '@/state/spend/payNow/types';

export interface CardState {
  /** The 3-D Secure page of the card that is being added. */
  challenge: ThreeDsChallenge;
  /** Failed attempts since the add-card screen last started over. */
  addCardError: number;
  /** When a card was last added: an ISO date-time, or empty. */
  cardSuccessfullyUpdatedTimestamp: string;
  /** The success sheet is to be shown. */
  cardSuccessfullyAdded: boolean;
}

/** The vault's fields that make up a debit card: the names under which they are sent, and refused. */
export const CARD_FIELDS = ['nameOnCard', 'cardNumber', 'cardExpDate', 'cardCvvNumber'] as const;

/** What travels with a debit card. The vault adds the card itself. */
export interface CardSaveRequest {
  additionalInfo: { browserInfo: BrowserInfo };
  /** Whether the billing address stands below. Otherwise it is the registered one. */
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
