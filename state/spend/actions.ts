import { createAction } from '@reduxjs/toolkit';
import type { CalendarViewType, PaymentOptions, PaymentOptionsMultiple } from '@/shared/domain/payment';
import type {
  PurchaseUnlockChannel,
  PurchaseUnlockMethod,
  PurchaseUnlockType,
} from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { RouteName } from '@/shared/navigation/routeNames';
import { createApiAction } from '@/shared/store/apiAction';
import type {
  AgreementSignature,
  AgreementVersion,
  AnnualStatement,
  AnywhereUnlockRequest,
  CurrentRetailer,
  DeclinedPurchase,
  PayNow3dsOutcome,
  PayNow3dsSuccess,
  PayNowMultiRequest,
  PayNowRequest,
  PendingPurchaseChallenge,
  PurchaseDecision,
  PurchaseFilter,
  PurchaseId,
  PurchaseProduct,
  PurchaseProducts,
  PurchaseUnlockResult,
  RequiredAgreement,
  RequiredSignatures,
  RetailerUnlockRequest,
  SignatureData,
  SnoozeAllowedAnswer,
  SnoozeAllowedTransactions,
  SnoozePriorConfig,
  ThreeDsChallenge,
  ThreeDsResponse,
  TransactionDetailsResponse,
} from './types';

// Agreements

export const fetchHasSignedAnyRca = createApiAction<void, { signed: boolean } | undefined>(
  '@SPEND/FETCH_HAS_SIGNED_ANY_RCA',
);
export const sendCustomerSignatureDetails = createApiAction<{ signatureData: SignatureData }>(
  '@SPEND/SEND_CUSTOMER_SIGNATURE_DETAILS',
);
export const fetchRequiredSignatures = createApiAction<void, RequiredSignatures | undefined>(
  'SIGN_UP/FETCH_REQUIRED_SIGNATURES',
);
/** The successes of the three downloads carry the path of the saved file. */
export const fetchAgreement = createApiAction<
  Pick<RequiredAgreement, 'agreementType' | 'url'>,
  string | undefined
>('SIGN_UP/FETCH_AGREEMENT');
export const fetchRCAAgreement = createApiAction<
  { purchaseUnlockChannel: PurchaseUnlockChannel; varboNow: boolean; agreementVersion: string },
  string | undefined
>('@SPEND/FETCH_UK_RCA_AGREEMENT');
export const fetchLatestRCAAgreementVersion = createApiAction<void, AgreementVersion | undefined>(
  '@SPEND/FETCH_LATEST_RCA_AGREEMENT_VERSION',
);
export const fetchUSLoanAgreement = createApiAction<
  { purchaseUnlockChannel: PurchaseUnlockChannel; varboNow: boolean },
  string | undefined
>('@SPEND/FETCH_US_LOAN_AGREEMENT');
export const fetchLatestLoanAgreementVersion = createApiAction<void, AgreementVersion | undefined>(
  '@SPEND/FETCH_LATEST_LOAN_AGREEMENT_VERSION',
);
export const setLoanAgreementAccepted = createAction<boolean>('@SPEND/UPDATE_LOAN_AGREEMENT_ACCEPTED');

// Retailer, purchase unlock and products

export const fetchRetailer = createApiAction<
  { retailerId: Retailer['id']; departmentId?: Retailer['departmentId'] },
  Retailer | undefined
>('@SPEND/FETCH_RETAILER');
export const setRetailer = createAction<Retailer | null>('@SPEND/SET_RETAILER');
export const setCurrentRetailer = createAction<CurrentRetailer>('@SPEND/SET_CURRENT_RETAILER');
export const setRefreshRetailer = createAction<boolean>('@SPEND/SET_REFRESH_RETAILER');
export const postUnlockRetailer = createApiAction<RetailerUnlockRequest, PurchaseUnlockResult | undefined>(
  '@SPEND/POST_UNLOCK_RETAILER',
);
export const postUnlockVarboAnywhere = createApiAction<
  AnywhereUnlockRequest,
  PurchaseUnlockResult | undefined
>('@SPEND/POST_UNLOCK_VARBO_PURCHASE');
export const clearUnlockStoreData = createAction('@SPEND/CLEAR_UNLOCK_RETAIL_DATA');
export const setPurchaseUnlockChannel = createAction<PurchaseUnlockChannel>(
  '@SPEND/SET_PURCHASE_UNLOCK_CHANNEL',
);
export const setPurchaseUnlockType = createAction<PurchaseUnlockType>('@SPEND/SET_PURCHASE_UNLOCK_TYPE');
export const setPurchaseUnlockMethod = createAction<PurchaseUnlockMethod>(
  '@SPEND/SET_PURCHASE_UNLOCK_METHOD',
);
export const setPurchaseUnlockProduct = createAction<PurchaseProduct | null>(
  '@SPEND/SET_PURCHASE_UNLOCK_PRODUCT',
);
export const clearPurchaseUnlockProduct = createAction('@SPEND/CLEAR_PURCHASE_UNLOCK_PRODUCT');
/** Started without a retailer, it fetches what an unlock anywhere may use. */
export const fetchPurchaseProducts = createApiAction<
  { retailerId?: Retailer['id'] } | undefined,
  { products?: PurchaseProducts } | undefined
>('@SPEND/FETCH_PURCHASE_PRODUCTS');
export const setCopyPurchaseVarboCardDetails = createAction<boolean>(
  '@SPEND/COPY_PURCHASE_VARBO_CARD_DETAILS',
);
export const setAutoBillingToggleEnabled = createAction<boolean>('@SPEND/SET_AUTO_BILLING_TOGGLE_ENABLED');
export const setActiveUnlockRewardsOn = createAction<unknown>('@SPEND/SET_ACTIVE_UNLOCK_REWARDS_ON');

// Card purchases that wait for the customer's approval

export const fetchPendingPurchaseChallenges = createApiAction<void, PendingPurchaseChallenge[]>(
  '@SPEND/FETCH_PENDING_PURCHASE_CHALLENGES',
);
export const acknowledge3DSPurchaseConfirmation = createApiAction<PurchaseDecision>(
  '@SPEND/APPROVE_3DS_PAYMENT_CONFIRMATION',
);
export const setForceCloseModals = createAction<boolean>('@SPEND/SET_FORCE_CLOSE_MODALS');

// Snooze

export const fetchPriorSnoozeConfig = createApiAction<void, SnoozePriorConfig | undefined>(
  '@SPEND/FETCH_PRIOR_SNOOZE_CONFIG',
);
export const fetchTransactionSnoozeAllowed = createApiAction<{ transactionId: PurchaseId }, boolean>(
  '@SPEND/FETCH_TRANSACTION_SNOOZE_ALLOWED',
);
export const fetchSnoozeAllowedMultipleTransactions = createApiAction<
  PurchaseId[],
  SnoozeAllowedAnswer | undefined
>('@SPEND/FETCH_SNOOZE_ALLOWED_MULTIPLE_TRANSACTIONS');
export const setSnoozeAllowedTransactions = createAction<SnoozeAllowedTransactions>(
  '@SPEND/SET_SNOOZE_ALLOWED_TRANSACTIONS',
);
export const postSnoozePayment = createApiAction<
  { gpsTransactionId: PurchaseId; entireLoan: boolean },
  unknown
>('@SPEND/POST_SNOOZE_PAYMENT');

// Purchase details, auto billing, purchases list, declines and statements

/** One purchase; the summary of what is owed over all of them is `fetchTransactionDetail`. */
export const fetchTransactionDetails = createApiAction<
  { gpsTransactionId: PurchaseId },
  TransactionDetailsResponse
>('@SPEND/FETCH_TRANSACTION_DETAILS');
export const clearTransactionDetails = createAction('@SPEND/CLEAR_TRANSACTION_DETAILS');
export const fetchPaymentDetailsFromLoanService = createApiAction<{ gpsTransactionId: PurchaseId }, unknown>(
  '@SPEND/FETCH_TRANSACTION_DETAILS_LOAN_SERVICE',
);
export const toggleAutoBilling = createApiAction<{
  gpsTransactionId: PurchaseId;
  /** True switches auto billing off. */
  skipAutoDeduct: boolean;
  signature: AgreementSignature | null;
}>('@SPEND/TOGGLE_AUTO_BILLING');
export const setTransactionHistoryPage = createAction<number>('@SPEND/SET_TRANSACTION_HISTORY_PAGE');
export const setPurchasesFilter = createAction<PurchaseFilter>('@SPEND/SET_PURCHASES_FILTER');
export const setPurchasesBannerDeleted = createAction<boolean>('@SPEND/SET_PURCHASES_BANNER_DELETED');
export const setSnoozeUnlockedModalVisible = createAction<boolean>('@SPEND/SNOOZE_UNLOCKED_MODAL_VISIBLE');
export const setSnoozeUnlockedModalShown = createAction<boolean>('@SPEND/SET_SNOOZE_UNLOCKED_MODAL_SHOWN');
export const fetchDeclines = createApiAction<void, DeclinedPurchase[]>('@SPEND/FETCH_DECLINES');
export const fetchAnnualStatements = createApiAction<void, AnnualStatement[]>(
  '@SPEND/FETCH_ANNUAL_STATEMENTS',
);

// Pay now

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

// Calendar of upcoming payments

export const setCalendarViewType = createAction<CalendarViewType>('@SPEND/SET_CALENDAR_VIEW_TYPE');
export const setAllViewDate = createAction<string>('@SPEND/SET_ALL_VIEW_DATE');
export const setDailyViewDate = createAction<string>('@SPEND/SET_DAILY_VIEW_DATE');
export const setWeeklyViewDate = createAction<string>('@SPEND/SET_WEEKLY_VIEW_DATE');
export const setMonthlyViewDate = createAction<string>('@SPEND/SET_MONTHLY_VIEW_DATE');
export const setVisibleMonth = createAction<string>('@SPEND/SET_VISIBLE_MONTH');
export const setCalendarOpen = createAction<boolean>('@SPEND/SET_CALENDAR_OPEN');
export const setCustomPeriodSelected = createAction<boolean>('@SPEND/SET_CUSTOM_PERIOD_SELECTED');
export const setSelectedPeriodStartDate = createAction<string>('@SPEND/SET_SELECTED_PERIOD_START_DATE');
export const setSelectedPeriodEndDate = createAction<string>('@SPEND/SET_SELECTED_PERIOD_END_DATE');

// Origin of the settings screen, rewards counter and what was shown once

export const setPurchaseDefaultSettingOrigin = createAction<RouteName | null>(
  '@SPEND/SET_PURCHASE_DEFAULT_SETTING_ORIGIN',
);
export const setShownRewardsAmount = createAction<number>('@SPEND/SET_CURRENT_REWARDS_AMOUNT');
export const setInstoreWelcomeShown = createAction<boolean>('@SPEND/SET_INSTORE_WELCOME_SHOWN');
export const setVarboExpressIntroductionShown = createAction<boolean>(
  '@SPEND/SET_VARBO_EXPRESS_INTRODUCTION_SHOWN',
);
