// The back end sends and expects these values letter for letter, unless a comment says otherwise.

export const PurchaseUnlockType = { NONE: 'NONE', ANYWHERE: 'ANYWHERE', RETAILER: 'RETAILER' } as const;
export type PurchaseUnlockType = (typeof PurchaseUnlockType)[keyof typeof PurchaseUnlockType];

export const PurchaseUnlockChannel = { NONE: 'NONE', ONLINE: 'ONLINE', INSTORE: 'INSTORE' } as const;
export type PurchaseUnlockChannel = (typeof PurchaseUnlockChannel)[keyof typeof PurchaseUnlockChannel];

/** How the customer chose to pay. Requests tell it with `varboNow` and a product code instead. */
export const PurchaseUnlockMethod = { NONE: 'NONE', BNPL: 'BNPL', NOW: 'NOW' } as const;
export type PurchaseUnlockMethod = (typeof PurchaseUnlockMethod)[keyof typeof PurchaseUnlockMethod];

export const UnlockType = { INSTORE: 'INSTORE', ONLINE: 'ONLINE' } as const;
export type UnlockType = (typeof UnlockType)[keyof typeof UnlockType];

/** Where a retailer sells. */
export const StoreType = { BOTH: 'both', ONLINE: 'online', INSTORE: 'instore' } as const;
export type StoreType = (typeof StoreType)[keyof typeof StoreType];

/** Purchases, settings and fees use the first two values, `CustomerSpend.purchaseTypes` uses the last two. */
export const PurchaseType = {
  VARBO_NOW: 'VARBO_NOW',
  BNPL: 'BNPL',
  PAY_IN_1: 'PAY_IN_1',
  PAY_IN_4: 'PAY_IN_4',
} as const;
export type PurchaseType = (typeof PurchaseType)[keyof typeof PurchaseType];

/** The ways to pay for a purchase. */
export const ProductCode = {
  PAY_IN_1: 'payInOne',
  PAY_IN_4_OVER_6_WEEKS_25_DOWN: 'payIn4Over6w25dwn',
  PAY_IN_4_OVER_3_MONTHS_25_DOWN: 'payIn4Over3m25dwn',
  PAY_IN_4_OVER_6_WEEKS_50_DOWN: 'payIn4Over6w50dwn',
  PAY_IN_1_LEGACY: 'payInOne_legacy',
  PAY_IN_4_OVER_6_WEEKS_LEGACY: 'payIn4Over6w_legacy',
} as const;
export type ProductCode = (typeof ProductCode)[keyof typeof ProductCode];

export const AgreementType = {
  UK_RCA_INSTORE_FREE: 'UK_RCA_INSTORE_FREE',
  UK_RCA_INSTORE_FEES: 'UK_RCA_INSTORE_FEES',
  US_LOAN_AGREEMENT: 'US_LOAN_AGREEMENT',
  US_CPA: 'US_CPA',
} as const;
export type AgreementType = (typeof AgreementType)[keyof typeof AgreementType];

const AGREEMENT_TYPE_URL: Record<string, string> = {
  [AgreementType.UK_RCA_INSTORE_FREE]: 'uk-rca-instore-free',
  [AgreementType.UK_RCA_INSTORE_FEES]: 'uk-rca-instore-fees',
  [AgreementType.US_LOAN_AGREEMENT]: 'us-loan-agreement',
  [AgreementType.US_CPA]: 'us-cpa',
};

/** The agreement's segment in request paths. */
export const getAgreementTypeUrl = (agreementType: string): string | undefined =>
  AGREEMENT_TYPE_URL[agreementType];

export const RewardsType = { AMOUNT: 'AMOUNT', PERCENT: 'PERCENT' } as const;
export type RewardsType = (typeof RewardsType)[keyof typeof RewardsType];

export const TransactionStatus = {
  COMPLETE: 'COMPLETE',
  OPEN: 'OPEN',
  PARTIAL_REFUNDED: 'PARTIAL_REFUNDED',
  COMPLETE_PARTIAL_REFUNDED: 'COMPLETE_PARTIAL_REFUNDED',
  REFUND: 'REFUNDED',
} as const;
export type TransactionStatus = (typeof TransactionStatus)[keyof typeof TransactionStatus];

/** The type of the purchase that a chosen way to pay leads to. */
export function mapPurchaseUnlockMethodToPurchaseType(method: PurchaseUnlockMethod): PurchaseType | null {
  if (method === PurchaseUnlockMethod.NOW) return PurchaseType.VARBO_NOW;
  return method === PurchaseUnlockMethod.BNPL ? PurchaseType.BNPL : null;
}

/** For `getDisplayedTransactions`: `UPCOMING` and `OVERDUE` choose some purchases, the others all. Never sent. */
export const PurchaseTabEnum = {
  ALL: 'All',
  OPEN: 'Open',
  COMPLETE: 'Complete',
  OVERDUE: 'Overdue',
  UPCOMING: 'Upcoming',
} as const;
export type PurchaseTabEnum = (typeof PurchaseTabEnum)[keyof typeof PurchaseTabEnum];

/** Why a card purchase was declined. */
export const DeclineReason = {
  INVALID_CUSTOMER: 'MDR0001',
  INVALID_AMOUNT: 'MDR0002',
  PURCHASE_CARD_NOT_LINKED: 'MDR0003',
  TRANSACTION_LIMIT_EXCEEDED: 'MDR0004',
  INSUFFICIENT_FUNDS: 'MDR0005',
  MINIMUM_PURCHASE_VALUE_NOT_REACHED: 'MDR0006',
  CARD_STOLEN: 'MDR0007',
  NOT_UNLOCKED_FOR_RETAILER: 'MDR0009',
  BLOCKED_MERCHANT: 'MDR0010',
  UNLOCK_FOR_WRONG_RETAILER: 'MDR0011',
  DEBIT_INSUFFICIENT_FUNDS: 'MDR0012',
  DEBIT_DECLINED: 'MDR0013',
  DEBIT_LOST_STOLEN: 'MDR0014',
  CARD_NOT_ACTIVE: 'MDR0015',
  COLLECTION: 'MDR0016',
  INSTALMENT_OVERDUE: 'MDR0017',
  CLEAR_SETTLE: 'MDR0018',
  OVERDUE_CHURNED: 'MDR0019',
  DEBT_RESOLUTION_AGENCY: 'MDR0020',
  COLLECTION_VC: 'MDR0021',
  IDV_REQUIRED: 'MDR0022',
  FINANCIAL_DISTRESS: 'MDR0023',
  INSOLVENCY: 'MDR0024',
  RCA_REJECTED: 'MDR0025',
  PURCHASE_DISPUTE: 'MDR0026',
  UPDATE_PROFILE: 'MDR0028',
  ONBOARDING_BLOCK: 'MDR0029',
  CUSTOMER_ACCOUNT_SETUP_ONGOING: 'MDR0030',
  FINANCIAL_DISTRESS_VC: 'MDR0031',
  CARD_BLOCKED: 'MDR0032',
  GENERIC_1: 'MDR9998',
  GENERIC_2: 'MDR9999',
} as const;
export type DeclineReason = (typeof DeclineReason)[keyof typeof DeclineReason];
