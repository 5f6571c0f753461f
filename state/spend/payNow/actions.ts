import { createAction } from '@reduxjs/toolkit';
import type { PaymentOptions, PaymentOptionsMultiple } from '@/shared/domain/payment';
import { createApiAction } from '@/shared/store/apiAction';
import type {
  PayNow3dsOutcome,
  PayNow3dsSuccess,
  PayNowMultiRequest,
  PayNowRequest,
  ThreeDsChallenge,
  ThreeDsResponse,
} from './types';

export const postPayNow = createApiAction<PayNowRequest, unknown>('@SPEND/POST_PAY_NOW');

export const postPayNow3ds = createApiAction<PayNowRequest, PayNow3dsSuccess>('@SPEND/POST_PAY_NOW_THREE_DS');

export const postPayNowMulti = createApiAction<PayNowMultiRequest, PayNow3dsSuccess>(
  '@SPEND/POST_PAY_NOW_MULTI',
);

export const postPayNow3dsVerifyDevice = createApiAction<{
  threeDSReference: string;
  saleReference: string;
  isPayMultiple: boolean;
}>('@SPEND/POST_PAY_NOW_THREE_DS_VERIFY_DEVICE');

export const process3DS2ResponsePayNow = createAction<{ data?: ThreeDsResponse; isPayMultiple: boolean }>(
  '@SPEND/PROCESS_3DS2_RESPONSE_PAY_NOW',
);

export const processPayNow3ds2CompleteChallenge = createAction<
  PayNow3dsOutcome & { status: string; isPayMultiple: boolean }
>('@SPEND/PROCESS_PAY_NOW_3DS2_COMPLETE_CHALLENGE');

export const setPayNow3dsChallenge = createAction<ThreeDsChallenge>('@SPEND/SET_PAY_NOW_3DS2_CHALLENGE');

/** Without an outcome the payment has failed or was broken off. */
export const setPayNow3dsChallengeResult = createAction<PayNow3dsOutcome | undefined>(
  '@SPEND/SET_PAY_NOW_3DS2_CHALLENGE_RESULT',
);

export const setClearPayNowChallenge = createAction('@SPEND/SET_CLEAR_PAY_NOW_CHALLENGE');

export const setPayNowLoading = createAction<boolean>('@SPEND/SET_PAY_NOW_LOADING');

export const setPayNowOptionSelected = createAction<PaymentOptions | PaymentOptionsMultiple>(
  '@SPEND/SET_PAY_NOW_OPTION_SELECTED',
);

export const setPayNowModalOpened = createAction<boolean>('@SPEND/SET_REDIRECT_TO_TRANSACTION_DETAILS');

export const setPayNowLatestAmount = createAction<number>('@SPEND/SET_PAY_NOW_LATEST_AMOUNT');
