import type { HelpArticle } from '@/platform/liveChat';
import type { CountryCode } from '@/shared/domain/country';
import type {
  CustomerDetails,
  CustomerPlan,
  CustomerSpend,
  DebitCard,
  LimitBuilder,
  RegeneratedCard,
  Transaction,
  TransactionHistory,
  TransactionSummary,
  VirtualCard,
} from '@/shared/domain/customerRecords';
import type { DateGroup } from '@/shared/domain/purchaseLists';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { PurchaseFilter } from '@/state/spend/purchasesList/types';

/** The tabs of the storefront. */
export const StoresEnum = { ONLINE: 'online', INSTORE: 'instore' } as const;
export type StoresEnum = (typeof StoresEnum)[keyof typeof StoresEnum];

/** What a customer has to do before anything can be bought. */
export const OUTSTANDING_TASK = {
  DebitCardRequired: 'DEBIT_CARD_REQUIRED',
  IdvRequired: 'IDV_REQUIRED',
  EmailVerificationRequired: 'EMAIL_VERIFICATION_REQUIRED',
} as const;
export type OUTSTANDING_TASK = (typeof OUTSTANDING_TASK)[keyof typeof OUTSTANDING_TASK];

/** The filters of the retailer results and of the storefront's pills. */
export const RetailerFiltersEnum = {
  LOW_FEES: 'lower-fees',
  VOUCHER_CODES: 'vouchers',
  HIGH_REWARDS: 'online-dynamic-rewards',
  PAY_OVER_3_MONTHS: 'pay-over-3months',
} as const;
export type RetailerFiltersEnum = (typeof RetailerFiltersEnum)[keyof typeof RetailerFiltersEnum];

/** The filters of the filter drawer. Its requests use these names instead of those in `RetailerFiltersEnum`. */
export const LegacyRetailerFiltersEnum = {
  LOW_FEES: 'lowerFees',
  VOUCHER_CODES: 'vouchers',
  HIGH_REWARDS: 'onlineDynamicRewards',
} as const;
export type LegacyRetailerFiltersEnum =
  (typeof LegacyRetailerFiltersEnum)[keyof typeof LegacyRetailerFiltersEnum];

export interface RetailerFilter {
  value: LegacyRetailerFiltersEnum;
  checked: boolean;
}

/** A refund that waits for the customer to say which purchase it belongs to. */
export interface UnmatchedRefund extends RefundCandidate {
  matches: RefundCandidate[];
}

export interface RefundCandidate {
  transactionId: string;
  retailer: string;
  amount: number;
  currency: string;
  date: string;
}

export interface RefundReturnMatch {
  purchaseTransactionId: string;
  returnTransactionId: string;
}

export const FriendStatus = { IN_PROGRESS: 'IN_PROGRESS', COMPLETED: 'COMPLETED' } as const;
export type FriendStatus = (typeof FriendStatus)[keyof typeof FriendStatus];

export interface ReferredFriend {
  firstName: string;
  lastName: string;
  status: FriendStatus;
  /** What the customer earns for this friend. */
  referrerValue: number;
}

export interface ReferredFriendsPage {
  data?: ReferredFriend[];
  pageInfo: { hasMore: boolean; currentPage: number };
}

export interface SelectedVideo {
  source: string;
  thumbnail?: string;
  testId: string;
  videoName: string;
  cta?: { text: string; onClick: () => void };
}

/** Custom attributes of the customer in the live chat. */
export type ChatAttributes = Record<string, string | number | boolean | null | undefined>;

export interface TransactionHistoryQuery {
  /** From 1. */
  page: number;
  filter?: PurchaseFilter;
  startDate?: string;
  endDate?: string;
  /** Doesn't ask again which purchases may be snoozed. */
  noSnooze?: boolean;
  /** A failure shows no toast: the customer is reading something else. */
  silent?: boolean;
  /** With page 1: the later pages that the list holds are fetched again as well. Otherwise the list loses them. */
  keepsPages?: boolean;
}

export interface TransactionHistoryPage
  extends Omit<TransactionHistoryQuery, 'noSnooze' | 'keepsPages' | 'silent'> {
  /** Missing when nothing has changed since the list was last fetched. */
  data?: TransactionHistory;
  /** The last page that `data` contains: it may hold several. */
  lastPage?: number;
  /** The country whose dates the purchases are grouped by. */
  countryCode: CountryCode;
  responseHash: string;
}

/** The pages that have been fetched for one list of purchases. */
export interface PurchasePages extends Pick<TransactionHistoryQuery, 'filter' | 'startDate' | 'endDate'> {
  allTransactions: Transaction[];
  transactionsHaveNextPage?: boolean;
  /** From 1. */
  lastPage: number;
  /** The hash of the first page, by which an unchanged answer is recognised. */
  responseHash: string;
}

/** The lists of purchases, each of which is fetched and kept on its own. */
export type HistoryList = 'transactionHistory' | 'purchasesList' | 'statementPurchases';

/** The state of a list's last fetch, unless that has succeeded. */
export type ListRequest = 'loading' | 'failed';

export interface CustomerState {
  customerSpend?: CustomerSpend;
  /** The shop that `customerSpend` was last fetched for; none if it was fetched for buying anywhere. */
  customerSpendRetailerId?: Retailer['id'];
  customerPlan?: CustomerPlan;
  customerDetails?: CustomerDetails;
  /** The request to close the account got no clear answer: the account may be closed. */
  mayBeClosed?: boolean;
  virtualCard?: VirtualCard;
  regenerateCard?: RegeneratedCard;
  debitCard?: DebitCard;
  /** The debit card isn't known to be enrolled for 3-D Secure, so it has to be linked again before it can pay. */
  debitCardRelinkRequired: boolean;
  linkNewCardDrawerDismissed: boolean;

  /** All open purchases and the newest ones, whichever list has fetched them. */
  transactionHistory?: TransactionHistory;
  /** The open purchases, grouped by the date of their next instalment. */
  openTransactionsByDay?: DateGroup<Transaction>[];
  overdueTransactionsByDay?: DateGroup<Transaction>[];
  /** The pages of the purchases list, which the customer can filter. */
  purchasesList?: PurchasePages;
  /** The purchases of the annual statement that is open. */
  statementPurchases?: PurchasePages;
  /** The state of each list's last fetch. A fetch that has succeeded is removed. */
  historyRequests: Partial<Record<HistoryList, ListRequest>>;
  transactionDetail?: TransactionSummary;
  upcomingTransactions?: unknown;
  unmatchedRefunds?: UnmatchedRefund[];

  /** The only field of `CustomerState` that is kept over a restart. */
  limitBuilder?: LimitBuilder;
  referredFriends: {
    data: ReferredFriend[];
    pageInfo: { hasMore: boolean | null; currentPage: number | null; limit: number; totalPages: number };
  };

  /** Rewards are switched on for the retailer that is being unlocked. */
  retailerRewardsActive: boolean;
  varboAnywhereRewardsActive: boolean;
  /** The storefront tab that the open list or shop belongs to. */
  storefrontStore: StoresEnum;
  /** The dashboard is asked to bring the storefront back to its first tab. */
  resetStorefront?: boolean;
  retailerFilters: RetailerFilter[];
  selectedVideo: SelectedVideo | null;
  helpCenterSearchResult: HelpArticle[];
}
