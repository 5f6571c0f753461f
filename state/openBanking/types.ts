export const OpenBankingConsentStatus = {
  ACTIVE: 'Active',
  EXPIRED: 'Expired',
  REVOKED: 'Revoked',
  INACTIVE: 'Inactive',
} as const;
export type OpenBankingConsentStatus =
  (typeof OpenBankingConsentStatus)[keyof typeof OpenBankingConsentStatus];

export const OpenBankingDeleteConsentStatus = { SUCCESS: 'SUCCESS', FAILED: 'FAILED' } as const;
export type OpenBankingDeleteConsentStatus =
  (typeof OpenBankingDeleteConsentStatus)[keyof typeof OpenBankingDeleteConsentStatus];

export const OpenBankingAccountType = {
  CASH_TRADING: 'CASH_TRADING',
  CASH_INCOME: 'CASH_INCOME',
  CASH_PAYMENT: 'CASH_PAYMENT',
  CHARGE_CARD: 'CHARGE_CARD',
  CHARGES: 'CHARGES',
  COMMISSION: 'COMMISSION',
  CREDIT_CARD: 'CREDIT_CARD',
  CURRENT: 'CURRENT',
  E_MONEY: 'E_MONEY',
  LIMITED_LIQUIDITY_SAVINGS_ACCOUNT: 'LIMITED_LIQUIDITY_SAVINGS_ACCOUNT',
  LOAN: 'LOAN',
  MARGINAL_LENDING: 'MARGINAL_LENDING',
  MONEY_MARKET: 'MONEY_MARKET',
  MORTGAGE: 'MORTGAGE',
  NON_RESIDENT_EXTERNAL: 'NON_RESIDENT_EXTERNAL',
  OTHER: 'OTHER',
  OVERDRAFT: 'OVERDRAFT',
  OVERNIGHT_DEPOSIT: 'OVERNIGHT_DEPOSIT',
  PREPAID_CARD: 'PREPAID_CARD',
  SALARY: 'SALARY',
  SAVINGS: 'SAVINGS',
  SETTLEMENT: 'SETTLEMENT',
  TAX: 'TAX',
  UNKNOWN: 'UNKNOWN',
} as const;
export type OpenBankingAccountType = (typeof OpenBankingAccountType)[keyof typeof OpenBankingAccountType];

/** A bank account to which the customer has given Varbo access. */
export interface ConnectedBankAccount {
  /** The account's place in the back end's list, from 0. Added by the app. */
  key: number;
  /** Several accounts may share one consent. */
  consentId: string;
  status: OpenBankingConsentStatus;
  accountAccessExpiring: boolean;
  accountType: OpenBankingAccountType;
  iconUrl?: string;
  institutionName: string;
  sortCode?: string;
  accountNumber: string;
  connectedDate: string;
  expirationDays: number;
}

export interface ConnectedBankAccounts {
  active: ConnectedBankAccount[];
  inactive: ConnectedBankAccount[];
}

export interface OpenBankingState {
  connectedAccounts?: ConnectedBankAccounts;
  /** The token with which the bank-linking SDK starts. */
  openBankingLinkToken?: string;
}
