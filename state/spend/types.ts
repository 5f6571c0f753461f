import type { Transaction } from '@/shared/domain/customerRecords';
import type { CustomerLedgerToPay } from '@/shared/domain/instalments';
import type {
  CalendarViewType,
  PaymentOptions,
  PaymentOptionsMultiple,
  PaymentSourceType,
} from '@/shared/domain/payment';
import type {
  AgreementType,
  ProductCode,
  PurchaseUnlockChannel,
  PurchaseUnlockMethod,
  PurchaseUnlockType,
} from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { RouteName } from '@/shared/navigation/routeNames';

/** What a purchase is addressed by. */
export type PurchaseId = Transaction['gpsTransactionId'];

/** The filter of the purchases list, as the purchase history takes it. */
export const PurchaseFilter = {
  ALL: 'ALL',
  OPEN: 'OPEN',
  REFUNDS: 'REFUNDED',
  PAY_IN_6_WEEKS: 'PAY_IN_4',
  PAY_OVER_3_MONTHS: 'PAY_IN_4_OVER_3_MONTHS',
  CLOSED: 'CLOSED',
} as const;
export type PurchaseFilter = (typeof PurchaseFilter)[keyof typeof PurchaseFilter];

/** A way to pay that is offered for an unlock. */
export interface PurchaseProduct {
  code: ProductCode;
  name: string;
  /** In the customer's currency. */
  fees?: { instore: number; online: number };
  status: { allowed: boolean; reason?: string };
  /** The share of the price that is paid at the unlock: 0.25 is a quarter. */
  downPayment?: number;
}

export interface PurchaseProducts {
  debits: PurchaseProduct[];
  loans: PurchaseProduct[];
}

/** The retailer of the current purchase journey. Without an id the card is unlocked for any retailer. */
export type CurrentRetailer = Partial<
  Pick<Retailer, 'id' | 'departmentId' | 'companyName' | 'storeType' | 'dynamicRewards'>
>;

export interface AgreementSignature {
  agreementType: AgreementType;
  version: string;
}

interface UnlockRequest {
  /** The customer's rewards are spent on this purchase. */
  rewardEnabled: boolean;
  /** A random text, new for each attempt. */
  reference: string;
  varboNow: boolean;
  purchaseUnlockChannel: PurchaseUnlockChannel;
  loanProductCode?: ProductCode;
  signatures: AgreementSignature[];
}

export interface RetailerUnlockRequest extends UnlockRequest {
  retailerId: Retailer['id'];
  departmentId?: Retailer['departmentId'];
  retailerName: string;
}

export interface AnywhereUnlockRequest extends UnlockRequest {
  unlockAnywhere: true;
  unlockType: PurchaseUnlockChannel;
}

export type PurchaseUnlockRequest = RetailerUnlockRequest | AnywhereUnlockRequest;

export interface PurchaseUnlockResult {
  /** The retailer's page to open after an online unlock. */
  redirectUrl?: string;
}

export interface AgreementVersion {
  majorVersion: number;
  minorVersion: number;
  patchVersion: number;
}

/** What the customer signs an agreement with. */
export interface SignatureData {
  agreementType: AgreementType;
  /** Such as "1.2.3". */
  agreementVersion: string;
  /** The typed name. */
  signature: string;
  purchaseUnlockId: string | null;
}

export interface RequiredAgreement {
  agreementType: string;
  /** A path below the back end's address. */
  url: string;
  /** The type that the signature is sent with. */
  agreementSignatureType: string;
  agreementVersion: string;
}

export interface RequiredSignatures {
  agreements: RequiredAgreement[];
  customerFullName?: string;
}

export interface SnoozePriorConfig {
  snoozeEnabled: boolean;
  fee?: number;
  rcaSigned: boolean;
}

export interface SnoozeAllowedAnswer {
  purchases?: { purchaseId: PurchaseId; snoozeAllowed: boolean }[];
}

/** By purchase id: may the purchase be snoozed. */
export type SnoozeAllowedTransactions = Record<PurchaseId, boolean>;

export interface TransactionDetailsResponse {
  transaction: Transaction;
  retailerLogo?: string;
  paidInFullWithVarboNow?: boolean;
  paidInFullWithRewards?: boolean;
}

/** A card purchase that waits for the customer's approval. */
export interface PendingPurchaseChallenge {
  secure3DActionId: string;
  merchantName: string;
  /** Decimal text. */
  transactionAmount: string;
  transactionCurrency: string;
}

export interface PurchaseDecision {
  secure3DActionId: string;
  approved: boolean;
}

export interface DeclinedPurchase {
  transactionId: string;
  transactionAmount: number;
  transactionCurrency: string;
  retailerName: string;
  /** A `DeclineReason`, or a code that is newer than the app. */
  declineReason: string;
  purchaseDate: string;
}

export interface AnnualStatement {
  startDate: string;
  endDate: string;
  accountOpened: string;
  creditLimit: number;
  interestPaid: number;
  fees: number;
  /** In minor units. */
  rewardsEarned: number;
}

/** What the browser-information page finds out. */
export interface CollectedBrowserInfo {
  ScreenWidth: number | '';
  ScreenHeight: number | '';
  ColorDepth: number | '';
  UserAgent: string;
  /** Minutes of UTC minus local time. */
  TimeZoneOffset: number;
  TimeZone: number;
  Language: string;
  JavaEnabled: boolean;
  JavascriptEnabled: boolean;
  AcceptHeader: string;
}

/** The browser information of a 3-D Secure request. */
export interface BrowserInfo extends Partial<CollectedBrowserInfo> {
  IP: string;
}

/** What the app's web views post while a card is authenticated. */
export type ThreeDsWebViewMessage =
  | { process: 'browserInfo'; status: number; browserInfo: CollectedBrowserInfo }
  | { process: 'on3DSVerifyCallback'; status?: string; title?: string; message?: string };

export interface ThreeDsPage {
  pageType: 'HTML' | 'HTML_HIDDEN' | 'URL';
  htmlData?: string;
  redirectUrl?: string;
  /** The reference that the device verification sends back. */
  token?: string;
}

/** The back end's answer to every payment and card save with 3-D Secure. */
export interface ThreeDsResponse {
  /** A `Status3ds` when paying; 201 for a saved card. */
  status: string | number;
  title?: string;
  message?: string;
  saleReference?: string;
  /** Why a card was rejected. */
  code?: string;
  threeDs?: ThreeDsPage;
}

/** The 3-D Secure page to load: a challenge that the customer sees, or a hidden check of the device. */
export interface ThreeDsChallenge {
  html?: string;
  url?: string;
  visible: boolean;
}

/** How a payment with a challenge ended. */
export interface PayNow3dsOutcome {
  title?: string;
  message?: string;
  status?: string;
}

export interface PayNow3dsResult extends PayNow3dsOutcome {
  challengeFinished: boolean;
}

export interface EWalletDto {
  ewallet: true;
  ewalletType: 'applepay';
  /** The device wallet's answer, with its payment data parsed. */
  ewalletPaymentObj: { token: { paymentData: unknown; transactionIdentifier?: string } };
}

export interface PayNowRequest {
  customerLedgerId: Transaction['customerLedgerId'];
  /** With two decimals. */
  paymentAmount: string;
  source: PaymentSourceType | null;
  /** Only where the payment runs with 3-D Secure. */
  browserInfo?: BrowserInfo;
  eWalletDto?: EWalletDto;
}

export interface PayNowMultiRequest {
  /** With two decimals. */
  paymentAmount: string;
  customerLedgers: CustomerLedgerToPay[];
  browserInfo: BrowserInfo;
  eWalletDto?: EWalletDto;
}

/** What the request map keeps of a payment with 3-D Secure. */
export interface PayNow3dsAdditionalData extends Record<string, unknown> {
  displayTitle?: string;
  displayMessage?: string;
  status3ds?: string | number;
}

export interface PayNow3dsSuccess extends ThreeDsResponse {
  additionalData: PayNow3dsAdditionalData;
}

export interface SpendState {
  purchaseUnlockChannel: PurchaseUnlockChannel;
  purchaseUnlockType: PurchaseUnlockType;
  purchaseUnlockMethod: PurchaseUnlockMethod;
  purchaseUnlockProduct: PurchaseProduct | null;
  retailer?: Retailer | null;
  /** The retailer screen must fetch its retailer and the customer's spend again. */
  refreshRetailer: boolean;
  /** Null until products were fetched. */
  purchaseProducts?: PurchaseProducts | null;
  unlockRetailPurchase?: PurchaseUnlockResult;
  unlockVarboAnywhere?: PurchaseUnlockResult;
  /** The back end's code of the last failed unlock. */
  unlockError?: string;
  /** The purchase card section copies the card number once. */
  copyPurchaseVarboCardDetails: boolean;
  autoBillingToggleEnabled: boolean;

  latestRCAAgreement: AgreementVersion | null;
  /** The path of the downloaded file. */
  rcaAgreement: string | null;
  latestLoanAgreement: AgreementVersion | null;
  /** The path of the downloaded file. */
  usLoanAgreement: string | null;
  loanAgreementAccepted: boolean;
  customerHasSignedAnyRCA: boolean;

  snoozePriorConfig?: SnoozePriorConfig;
  /** Of the purchase whose details are open. */
  transactionSnoozeAllowed: boolean;
  snoozeAllowedTransactions: SnoozeAllowedTransactions;
  snoozeUnlockedModalVisible: boolean;

  transactionDetails: TransactionDetailsResponse | null;
  purchasesFilter: PurchaseFilter;
  /** The last requested page, from 1. */
  transactionHistoryPage: number;
  purchaseChallenges: PendingPurchaseChallenge[];
  declinedTransactions: DeclinedPurchase[];
  /** Newest first. */
  annualStatements?: AnnualStatement[];
  /** Another screen asks the card settings screen to close its sheet. */
  forceCloseModals: boolean;
  /** The route from which the default way to pay is being set. */
  purchaseDefaultSettingOrigin: RouteName | null;

  isLoadingPayNow: boolean;
  payNow3dsChallenge: ThreeDsChallenge;
  payNow3dsResult: PayNow3dsResult;
  /** The pay-now sheet opens again once a card has been added. */
  payNowModalOpened: boolean;
  /** Chosen before the customer left to add a card. */
  payNowOptionSelected?: PaymentOptions | PaymentOptionsMultiple;
  payNowLatestAmount: number;

  /** The calendar's dates are day keys such as "2024-05-31". */
  calendarViewType: CalendarViewType;
  allViewSelectedDate: string;
  dailyViewSelectedDate: string;
  weeklyViewSelectedDate: string;
  monthlyViewSelectedDate: string;
  visibleMonth: string;
  selectedPeriodStartDate: string;
  selectedPeriodEndDate: string;
  customPeriodSelected: boolean;
  calendarOpen: boolean;
}

/** What outlives a restart and a sign-out. */
export interface SpendPersistState {
  purchasesBannerDeleted: boolean;
  instoreWelcomeShown: boolean;
  varboExpressIntroductionShown: boolean;
  snoozeUnlockedModalShown: boolean;
  mostRecentRetailerUnlockSettings: { method: PurchaseUnlockMethod; rewardEnabled: boolean };
  mostRecentAnywhereUnlockSettings: {
    channel: PurchaseUnlockChannel;
    method: PurchaseUnlockMethod;
    rewardEnabled: boolean;
  };
  currentRetailer: CurrentRetailer | null;
  /** The rewards amount that the dashboard showed last. */
  shownRewardsAmount?: number;
  activeUnlockRewardsOn?: unknown;
}
