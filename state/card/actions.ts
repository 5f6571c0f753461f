import { createAction } from '@reduxjs/toolkit';
import { createApiAction } from '@/shared/store/apiAction';
import type { ThreeDsChallenge, ThreeDsResponse } from '@/state/spend/payNow/types';
import type { CardSaveRequest } from './types';

export const setChallenge = createAction<ThreeDsChallenge>('@CARD/SET_CHALLENGE');
export const setCardAddedTimestamp = createAction<string>('@CARD/SET_CARD_ADDED_TIMESTAMP');
export const setDebitCardSuccessfullyAdded = createAction<boolean>('@CARD/SET_CARD_ADDED_SUCCESSFULLY');

/** Sends the card data in the vault's fields. If the error names refused fields, nothing was sent. */
export const saveDebitCard = createApiAction<CardSaveRequest>('@CARD/SAVE_DEBIT_CARD');
/** The answer to a card save or to the check of the device. None at all means that the card was saved. */
export const process3DS2Response = createAction<ThreeDsResponse | undefined>('@CARD/PROCESS_3DS2_RESPONSE');
/** The bank's 3-D Secure page has ended. Any status but "Success" is a failure. */
export const processCompleteChallenge = createAction<{ status: string; message?: string }>(
  '@CARD/PROCESS_COMPLETE_CHALLENGE',
);
/** The card form closes, and with it the bank's 3-D Secure page or its hidden check of the device. */
export const leaveCardForm = createAction('@CARD/LEAVE_FORM');
/** Carries the token of the hidden device check. */
export const sendVerifyDevice = createApiAction<string>('@CARD/SEND_VERIFY_DEVICE');

/** Counts one failed attempt; the success carries the new count. */
export const sendAddCardError = createApiAction<{ errorCode?: string } | undefined, number>(
  '@CARD/ADD_CARD_ERROR',
);
export const clearAddCardError = createAction<{ addCardError: number }>('@CARD/RESET_ADD_CARD_ERROR');
export const cardErrorNavigation = createAction<{ errorCode?: string }>('@CARD/CARD_ERROR_NAVIGATION');
