import { createAction } from '@reduxjs/toolkit';
import type { HelpArticle } from '@/platform/liveChat';
import type {
  ActivePurchaseUnlock,
  CustomerDetails,
  CustomerPlan,
  CustomerSpend,
  DebitCard,
  LimitBuilder,
  RegeneratedCard,
  SpendUnlock,
  TransactionSummary,
  VirtualCard,
} from '@/shared/domain/customerRecords';
import { createApiAction } from '@/shared/store/apiAction';
import type { ProfileChange } from '@/state/settings/types';
import type {
  ChatAttributes,
  LegacyRetailerFiltersEnum,
  ReferredFriendsPage,
  RefundReturnMatch,
  RetailerFilter,
  SelectedVideo,
  StoresEnum,
  TransactionHistoryPage,
  TransactionHistoryQuery,
  UnmatchedRefund,
} from './types';

/** With `silent`, a failure shows no toast: the app goes on with what it knows. */
export type Silence = { silent: true } | undefined;

// What the customer may spend, and on which terms

/** The success carries nothing when the answer is the same as last time. */
export const fetchCustomerSpend = createApiAction<
  Pick<ActivePurchaseUnlock, 'retailerId' | 'departmentId'> | undefined,
  CustomerSpend | undefined
>('@CUSTOMER/FETCH_CUSTOMER_SPEND');
export const fetchCustomerPlan = createApiAction<Silence, CustomerPlan | undefined>(
  '@CUSTOMER/FETCH_CUSTOMER_PLAN',
);
/** Fetches spend, plan and details again. */
export const refreshOutstandingTasks = createAction('@CUSTOMER/REFRESH_OUTSTANDING_TASKS');
export const setCustomerSpendUnlock = createAction<SpendUnlock>('@CUSTOMER/SET_CUSTOMER_SPEND_UNLOCK');
export const setBoostEnabled = createAction<boolean>('@CUSTOMER/SET_BOOST_ENABLED');
export const setIdvRequired = createAction<boolean>('@CUSTOMER/SET_IDV_REQUIRED');
export const setRetailerRewards = createAction<boolean>('@CUSTOMER/SET_RETAILER_REWARDS');
export const setVarboAnywhereRewards = createAction<boolean>('@CUSTOMER/SET_VARBO_ANYWHERE_REWARDS');
export const fetchLimitBuilderInfo = createApiAction<{ startup?: boolean } | undefined, LimitBuilder>(
  '@CUSTOMER/FETCH_LIMIT_BUILDER_INFO',
);

// Profile

export const fetchCustomerDetails = createApiAction<void, CustomerDetails | undefined>(
  '@CUSTOMER/FETCH_CUSTOMER_DETAILS',
);
/** Puts what the customer has just saved into the profile. */
export const setSavedDetails = createAction<ProfileChange>('@CUSTOMER/SET_SAVED_DETAILS');
export const fetchSetCustomerTags = createApiAction<string[], string[]>('@CUSTOMER/FETCH_SET_CUSTOMER_TAGS');
export const postResendEmailVerification = createApiAction('@CUSTOMER/POST_RESEND_EMAIL_VERIFICATION');
/** Carries the token of the link in the verification e-mail. */
export const postVerifyToken = createApiAction<{ token: string }>('@CUSTOMER/POST_VERIFY_TOKEN');
export const deactivateAccount = createApiAction('@CUSTOMER/DEACTIVATE_ACCOUNT');
/** The success carries nothing when a page after the first is asked for twice in a row: it isn't fetched again. */
export const fetchReferredFriends = createApiAction<
  { rowsPerPage: number; currentPage: number },
  ReferredFriendsPage | undefined
>('@CUSTOMER/FETCH_REFERRED_FRIENDS');

// Cards

/** True also fetches the profile if the card has no wallet token, to learn whether the e-mail address is verified. */
export const fetchVirtualCard = createApiAction<true | undefined, VirtualCard | undefined>(
  '@CUSTOMER/FETCH_VIRTUAL_CARD',
);
export const fetchRegenerateCard = createApiAction<
  Pick<VirtualCard, 'PAN' | 'cardExpDate' | 'publicToken'>,
  RegeneratedCard | undefined
>('@CUSTOMER/FETCH_REGENERATE_CARD');
export const fetchDebitCardDetails = createApiAction<Silence, DebitCard | undefined>(
  '@CUSTOMER/FETCH_DEBIT_CARD_DETAILS',
);
export const clearDebitCardDetails = createAction('@CUSTOMER/CLEAR_DEBIT_CARD_DETAILS');
export const postDebitCard = createApiAction<{ cardUpdateToken: string }>('@CUSTOMER/POST_DEBIT_CARD');
export const fetchDebitCardRelinkRequired = createApiAction<void, { enrolled?: boolean } | undefined>(
  '@CUSTOMER/FETCH_DEBIT_CARD_RELINK_REQUIRED',
);
export const setLinkNewCardDrawerDismissed = createAction<{ isDismissed: boolean }>(
  '@CUSTOMER/SET_LINK_NEW_CARD_DRAWER_DISMISSED',
);

// Purchases and refunds

export const fetchTransactionHistory = createApiAction<TransactionHistoryQuery, TransactionHistoryPage>(
  '@CUSTOMER/FETCH_TRANSACTION_HISTORY',
);
/** The summary over all purchases. One purchase is fetched with `fetchTransactionDetails`. */
export const fetchTransactionDetail = createApiAction<Silence, TransactionSummary | undefined>(
  '@CUSTOMER/FETCH_TRANSACTION_DETAIL',
);
export const fetchUpcomingTransaction = createApiAction<void, unknown>(
  '@CUSTOMER/FETCH_UPCOMING_TRANSACTION',
);
export const fetchUnmatchedRefunds = createApiAction<void, UnmatchedRefund[]>(
  '@CUSTOMER/FETCH_UNMATCH_REFUND',
);
export const postRefundReturn = createApiAction<RefundReturnMatch[], unknown>('@CUSTOMER/POST_REFUND_RETURN');

// Storefront

export const setStorefrontStore = createAction<StoresEnum>('@CUSTOMER/SET_STOREFRONT_STORE');
export const resetStorefront = createAction<boolean>('@CUSTOMER/RESET_STOREFRONT_STORE');
export const setRetailerFilters = createAction<RetailerFilter[]>('@CUSTOMER/SET_STOREFRONT_RETAILER_FILTERS');
/** Unchecks one filter. */
export const updateRetailerFilterLabels = createAction<LegacyRetailerFiltersEnum>(
  '@CUSTOMER/UPDATE_RETAILER_FILTER_LABELS',
);

// Help

/** The payload is what the live chat should know about this conversation. */
export const openIntercomChat = createAction<ChatAttributes | undefined>('@CUSTOMER/OPEN_INTERCOM_CHAT');
export const updateIntercomUser = createApiAction<ChatAttributes>('@CUSTOMER/UPDATE_INTERCOM_USER');
export const searchHelpCenter = createApiAction<string, HelpArticle[]>(
  '@CUSTOMER/SEARCH_INTERCOM_HELP_CENTER',
);
export const clearHelpCenterSearch = createAction('@CUSTOMER/CLEAR_INTERCOM_HELP_CENTER_SEARCH');
export const setSelectedVideo = createAction<SelectedVideo | null>('@CUSTOMER/SET_SELECTED_VIDEO');
