import { createAction } from '@reduxjs/toolkit';
import type { PaymentOptions, PaymentOptionsMultiple } from '@/shared/domain/payment';
import { createApiAction } from '@/shared/store/apiAction';
import type {
  EarlyPayment,
  PaymentOrder,
  PaymentSubject,
  PayNow3dsOutcome,
  PayNowMultiRequest,
  PayNowRequest,
  ThreeDsChallenge,
  ThreeDsResponse,
} from './types';

/** Pays. As long as a payment is under way, another one isn't even begun. */
export const payEarly = createAction<PaymentOrder>('@SPEND/PAY_EARLY');

// The calls that a payment is made of. Their success is that they were answered, whatever the answer says.

export const postPayNow = createApiAction<PayNowRequest, unknown>('@SPEND/POST_PAY_NOW');

export const postPayNow3ds = createApiAction<PayNowRequest, ThreeDsResponse>('@SPEND/POST_PAY_NOW_THREE_DS');

export const postPayNowMulti = createApiAction<PayNowMultiRequest, ThreeDsResponse>(
  '@SPEND/POST_PAY_NOW_MULTI',
);

export const postPayNow3dsVerifyDevice = createApiAction<
  { threeDSReference: string; saleReference: string },
  ThreeDsResponse
>('@SPEND/POST_PAY_NOW_THREE_DS_VERIFY_DEVICE');

/** How the bank's page says that it ended. An empty status: it broke. */
export const processPayNow3ds2CompleteChallenge = createAction<PayNow3dsOutcome & { status: string }>(
  '@SPEND/PROCESS_PAY_NOW_3DS2_COMPLETE_CHALLENGE',
);

export const setPayNow3dsChallenge = createAction<ThreeDsChallenge>('@SPEND/SET_PAY_NOW_3DS2_CHALLENGE');

/** The payment under way has ended. Without an outcome it has failed. */
export const setPayNow3dsChallengeResult = createAction<PayNow3dsOutcome | undefined>(
  '@SPEND/SET_PAY_NOW_3DS2_CHALLENGE_RESULT',
);

/** A sheet has opened. */
export const setPayNowSheet = createAction<PaymentSubject>('@SPEND/SET_PAY_NOW_SHEET');

/** The customer has seen how this one's payment ended. */
export const setPayNowTold = createAction<PaymentSubject>('@SPEND/SET_PAY_NOW_TOLD');

/** The sheet has closed: an outcome that the customer has seen in it is forgotten. */
export const setClearPayNowChallenge = createAction('@SPEND/SET_CLEAR_PAY_NOW_CHALLENGE');

/** A payment begins. Without one: what was under way has ended, and there is nothing to tell. */
export const setPayNowLoading = createAction<EarlyPayment | undefined>('@SPEND/SET_PAY_NOW_LOADING');

/** From before the app was closed, or the customer signed out. */
export const setPayNowFound = createAction<EarlyPayment[]>('@SPEND/SET_PAY_NOW_FOUND');

export const setPayNowOptionSelected = createAction<PaymentOptions | PaymentOptionsMultiple>(
  '@SPEND/SET_PAY_NOW_OPTION_SELECTED',
);

export const setPayNowCodeRefused = createAction('@SPEND/SET_PAY_NOW_CODE_REFUSED');

/** Has a sheet open by itself. Without a subject: it has. */
export const setPayNowModalOpened = createAction<PaymentSubject | undefined>(
  '@SPEND/SET_REDIRECT_TO_TRANSACTION_DETAILS',
);
