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

/** Starts a payment. It is ignored while another payment is under way. */
export const payEarly = createAction<PaymentOrder>('@SPEND/PAY_EARLY');

// The requests that a payment consists of. Even if one succeeds, its answer may say that the payment has failed.

export const postPayNow = createApiAction<PayNowRequest, unknown>('@SPEND/POST_PAY_NOW');

export const postPayNow3ds = createApiAction<PayNowRequest, ThreeDsResponse>('@SPEND/POST_PAY_NOW_THREE_DS');

export const postPayNowMulti = createApiAction<PayNowMultiRequest, ThreeDsResponse>(
  '@SPEND/POST_PAY_NOW_MULTI',
);

export const postPayNow3dsVerifyDevice = createApiAction<
  { threeDSReference: string; saleReference: string },
  ThreeDsResponse
>('@SPEND/POST_PAY_NOW_THREE_DS_VERIFY_DEVICE');

/** The bank's 3-D Secure page has ended with this outcome. An empty status means that the page itself failed. */
export const processPayNow3ds2CompleteChallenge = createAction<PayNow3dsOutcome & { status: string }>(
  '@SPEND/PROCESS_PAY_NOW_3DS2_COMPLETE_CHALLENGE',
);

export const setPayNow3dsChallenge = createAction<ThreeDsChallenge>('@SPEND/SET_PAY_NOW_3DS2_CHALLENGE');

/** The payment under way has ended. Without an outcome it has failed. */
export const setPayNow3dsChallengeResult = createAction<PayNow3dsOutcome | undefined>(
  '@SPEND/SET_PAY_NOW_3DS2_CHALLENGE_RESULT',
);

/** The payment sheet of this subject has opened. */
export const setPayNowSheet = createAction<PaymentSubject>('@SPEND/SET_PAY_NOW_SHEET');

/** The customer has seen how the payment of this subject ended. */
export const setPayNowTold = createAction<PaymentSubject>('@SPEND/SET_PAY_NOW_TOLD');

/** The sheet has closed: an outcome that the customer has seen in it is forgotten. */
export const setClearPayNowChallenge = createAction('@SPEND/SET_CLEAR_PAY_NOW_CHALLENGE');

/** A payment begins. Without a payload: the one under way has ended, and there is nothing to tell the customer. */
export const setPayNowLoading = createAction<EarlyPayment | undefined>('@SPEND/SET_PAY_NOW_LOADING');

/** Payments that the phone remembers from before a restart or a sign-out. Nobody knows how they ended. */
export const setPayNowFound = createAction<EarlyPayment[]>('@SPEND/SET_PAY_NOW_FOUND');

export const setPayNowOptionSelected = createAction<PaymentOptions | PaymentOptionsMultiple>(
  '@SPEND/SET_PAY_NOW_OPTION_SELECTED',
);

/** Fetches what is owed and what may be spent after a payment of this subject. */
export const refreshFigures = createAction<PaymentSubject>('@SPEND/REFRESH_FIGURES');

export const setPayNowCodeRefused = createAction('@SPEND/SET_PAY_NOW_CODE_REFUSED');

/** Makes the payment sheet of a subject open by itself. Once it has opened, this is dispatched without a subject. */
export const setPayNowModalOpened = createAction<PaymentSubject | undefined>(
  '@SPEND/SET_REDIRECT_TO_TRANSACTION_DETAILS',
);
