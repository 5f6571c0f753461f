import type { ThreeDsChallenge } from '@/state/spend/payNow/types';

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
