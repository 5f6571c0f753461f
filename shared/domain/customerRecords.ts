/**
 * What the back end tells about one signed-in customer, as it sends it. Amounts are in major units of the
 * customer's currency (12.5 is twelve pounds fifty), dates are ISO 8601 texts.
 */

import type { CardType } from './account';
import type { CountryCode, Currency } from './country';
import type { PaymentStatusID, PaymentType } from './payment';
import type {
  ProductCode,
  PurchaseType,
  PurchaseUnlockChannel,
  PurchaseUnlockType,
  TransactionStatus,
} from './purchase';

/** What the customer may spend now, and on which terms. */
export interface CustomerSpend {
  currency: Currency;
  availableToSpend?: number;
  /** A debit card is linked for the repayments. */
  hasActivePaymentCard?: boolean;
  inStoreAvailable?: boolean;
  /** Purchases that are paid in full at checkout are allowed. */
  varboNowAvailable?: boolean;
  isCardDelinkedDueToStolenOrBlacklisted?: boolean;
  showAvailableToSpendOnStorefront?: boolean;
  idvRequired?: boolean;
  ignoreTransactionFee?: boolean;
  /** In percent: 2 is 2 %. */
  rewardsPercentageEarnRate?: number;
  rewardsEarnRate?: RewardsEarnRates;
  /** Null while the fees of another shop are being fetched. */
  fees?: SpendFee[] | null;
  /** By list name. The list "allowed" holds the types that the customer may use now. */
  purchaseTypes?: Record<string, { type: PurchaseType }[]>;
  /** Only while a purchase is unlocked. */
  unlock?: SpendUnlock | null;
  activePurchaseUnlock?: ActivePurchaseUnlock | null;
  /** Set by the app. */
  boostEnabled?: boolean;
  /** The digest of the answer, added by the app. If the next answer has the same digest, this record stays. */
  responseHash?: string;
}

/** In percent. */
export interface RewardsEarnRates {
  rewardsPercentEarnRateNonAffiliate?: number;
  rewardsPercentEarnRateAffiliateOnline?: number;
  rewardsPercentEarnRateAffiliateInStore?: number;
}

/** What one purchase of a type costs in a channel. */
export interface SpendFee {
  applicable: boolean;
  purchaseType: PurchaseType;
  purchaseUnlockChannel: PurchaseUnlockChannel;
  amount?: number;
}

export interface SpendUnlock {
  currentlyActive: boolean;
  withRewards?: boolean;
  /** The purchase is paid in full at checkout. */
  withVarboNow?: boolean;
  loanProductCode?: ProductCode;
  purchaseUnlockChannel: PurchaseUnlockChannel;
  purchaseUnlockType: PurchaseUnlockType;
}

/** The current unlock with its retailer. The card is enabled while the unlock is active and has an expiry time. */
export interface ActivePurchaseUnlock {
  currentlyActive: boolean;
  expiryTime?: string;
  purchaseUnlockType: PurchaseUnlockType;
  purchaseUnlockChannel: PurchaseUnlockChannel;
  withVarboNow?: boolean;
  loanProductCode?: ProductCode;
  retailerId?: number;
  departmentId?: number;
  companyName?: string;
  companyLogo?: string;
}

export interface CustomerPlan {
  product?: PlanProduct;
  /** Whether the app asks for an identity check. An unlock also depends on `CustomerSpend.idvRequired`. */
  idvRequired?: boolean;
  rewards?: PlanRewards;
  /** What is paid first when paying in four: 0.25 is a quarter. */
  firstInstalmentFraction?: number;
  /** A purchase amount to explain instalments with. */
  exampleAmount?: number;
  accountSetupOngoing?: boolean;
  allowedBalance?: number;
  instalmentsOverdue?: boolean | number;
  snoozeAllowed?: boolean;
  openTransactionLimit?: number;
}

export interface PlanProduct {
  code?: string;
  productFees?: { defaultPurchaseFee?: number };
  loanProducts?: PlanLoanProduct[];
}

export interface PlanLoanProduct {
  code?: ProductCode;
  name?: string;
  downpaymentPercent?: number;
}

export interface PlanRewards {
  /** In points. */
  totalAmount?: number;
  /** The total in money. */
  totalConverted?: number;
}

/** The customer's profile. */
export interface CustomerDetails {
  customerId: number;
  firstName: string;
  lastName: string;
  preferredName?: string;
  emailId: string;
  /** Without the calling code. */
  contactNumber?: string;
  /** The calling code of the phone number, such as "44". */
  countryCode?: string;
  dob?: string;
  registrationDate?: string;
  /** The first entry is the customer's address. The app ignores all others. */
  address?: CustomerAddress[];
  tags?: string[];
  inviteCode?: string;
  idvRequired?: boolean;
  emailVerificationRequired?: boolean;
  openBankingConnected?: boolean;
  openBankingAllowed?: boolean;
  openBankingAccountAccessExpiring?: boolean;
  showOpenBankingSplashScreen?: boolean;
  /** For the live chat only, never for a log. */
  userHashIOS?: string;
  userHashAndroid?: string;
}

export interface CustomerAddress {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  postalCode?: string;
  country?: { name?: string; numericCode?: CountryCode | number };
}

/** One purchase. */
export interface Transaction {
  /** Names the purchase in notifications and requests. Only payments name it by `customerLedgerId`. */
  gpsTransactionId: string;
  issuerPurchaseId?: string;
  customerLedgerId: string;
  /** The retailer's name. If it is missing, the customer reads "Varbo Anywhere". */
  displayName?: string;
  amount: number;
  currency: Currency;
  fee?: number;
  status: TransactionStatus;
  purchaseType: PurchaseType;
  paymentType: PaymentType;
  /** What is still to be paid. At 0 the purchase is closed. */
  owingAmount?: number;
  /** Paid so far. */
  balance?: number;
  /** Paid with rewards. */
  credit?: number;
  nextDueAmount?: number;
  dueDate?: string;
  transactionDate: string;
  createdDate?: string;
  returnAmount?: number;
  returnDetails?: PurchaseReturn[];
  /** The part of a refund that went back to the customer's bank. */
  refundToBankAmount?: number;
  /** In the order of the payments. */
  paymentSchedule: Instalment[];
}

export interface PurchaseReturn {
  amount: number;
  /** If missing, it is the purchase's currency. */
  currency?: Currency;
  transactionDate: string;
}

/** One payment of a purchase. */
export interface Instalment {
  paymentScheduleId: string;
  /** From 1. */
  scheduleNumber: number;
  paymentStatusId: PaymentStatusID;
  scheduleAmount: number;
  /** The amount that was first set. */
  originalInstalmentAmount?: number;
  /** Once the instalment is paid: the amount that was paid. */
  originalPaymentAmount?: number;
  /** When the instalment is due. */
  paymentDate: string;
  /** When the instalment was due before a snooze moved it. */
  origPaymentDate?: string;
  paymentReceivedDate?: string;
  /** The instalment is overdue. */
  missedPayment?: boolean;
  latePayment?: boolean;
  nextPayment?: boolean;
  /** The instalment isn't collected automatically. The last instalment's value holds for the whole purchase. */
  skipAutoDeduct?: boolean;
  currency?: Currency;
  /** Names the purchase: all its instalments have the same. */
  customerLedgerId: string;
}

/** One or more pages of the purchase history. */
export interface TransactionHistory {
  /** Newest first. */
  allTransactions?: Transaction[];
  /** Every open purchase, whatever the page. */
  openTransaction?: Transaction[];
  hasNext?: boolean;
  /** The digest of the answer, added by the app to notice when the next answer is the same. */
  responseHash?: string;
  /** The digest of `openTransaction` alone: fetching any list of purchases can change the open ones. */
  openHash?: string;
}

export interface TransactionSummary {
  totalOverdueAmount?: number;
  currency?: Currency;
}

/** How the customer's credit limit can grow. */
export interface LimitBuilder {
  limits?: LimitBuilderLimits;
  summary?: LimitBuilderSummary;
  tasks?: LimitBuilderTask[];
}

export interface LimitBuilderLimits {
  min: number;
  max: number;
  current: number;
  /** How far `current` moved since it was last fetched. Added by the app. */
  delta?: number;
}

export interface LimitBuilderSummary {
  onTime?: number;
  paymentStreak?: number;
  /** How far `onTime` moved since it was last fetched. Added by the app. */
  onTimeDelta?: number;
}

export interface LimitBuilderTask {
  code: string;
  title: string;
  description: string;
  path: string;
  completed: boolean;
}

/** The card that the repayments are taken from. */
export interface DebitCard {
  cardType: CardType;
  /** Only the last four digits are ever shown. */
  cardNumber: string;
  /** "MMYY". */
  cardExpDate: string;
  nameOnCard?: string;
  postalCode?: string;
}

/** The Varbo card. */
export interface VirtualCard {
  PAN: string;
  cardExpDate: string;
  /** Identifies the card to a device wallet. Missing until the e-mail address is verified. */
  publicToken?: string;
  cardValid?: boolean;
  /** The address of a picture of the card, without the details that the app writes on it. */
  image?: string;
  blockedReason?: string;
  blockedBy?: string;
}

/** The Varbo card with its full number and its security code. */
export interface RegeneratedCard {
  PAN: string;
  CVV: string;
  cardExpDate: string;
}
