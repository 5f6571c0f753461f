export const WalletService = { Apple: 'apple', Google: 'google', Samsung: 'samsung' } as const;
export type WalletService = (typeof WalletService)[keyof typeof WalletService];

/** The companies that process the Varbo cards, in the UK and in the US. */
export const VarboCardProcessor = { GPS: 'GPS', MARQETA: 'MARQETA' } as const;
export type VarboCardProcessor = (typeof VarboCardProcessor)[keyof typeof VarboCardProcessor];

/** What a wallet's pay button is for, as the platform numbers it. */
export const PayButtonType = {
  Plain: 0,
  Buy: 1,
  SetUp: 2,
  InStore: 3,
  Donate: 4,
  Checkout: 5,
  Book: 6,
  Subscribe: 7,
  Reload: 8,
  AddMoney: 9,
  TopUp: 10,
  Order: 11,
  Rent: 12,
  Support: 13,
  Contribute: 14,
  Tip: 15,
} as const;
export type PayButtonType = (typeof PayButtonType)[keyof typeof PayButtonType];

export interface WalletAvailability {
  availableWallets: WalletService[] | null;
  defaultWallet: WalletService | null;
}

/** Whether the Varbo card is in the phone's wallet, or can be put into it. */
export interface CardPushStatus extends WalletAvailability {
  /** The wallet that the card sits in or would go to. */
  activeWallet: WalletService | null;
  canPushCard: boolean;
  isCardPushed: boolean;
}

/** The Varbo card as a wallet takes it. The secret is good for one use. */
export interface PushableCard {
  cardToken: string;
  cardSecret: string;
  customer: {
    fullName: string;
    countryCode: string;
    phoneNumber: string;
    addressFirstLine: string;
    addressSecondLine: string;
    postalCode: string;
  };
}

/** Whether the phone's wallet can pay within the app. Android phones don't tell. */
export interface DevicePaymentStatus {
  /** The wallet holds a card that can pay in the app. */
  canMakePayments: boolean;
  canSetupCards: boolean;
}

export interface WalletPaymentRequest {
  /** In pounds, euros or dollars, not in pence or cents. */
  total: number;
  totalLabel: string;
  /** Such as "GB". */
  countryCode: string;
  /** Such as "GBP". */
  currencyCode: string;
}

export interface WalletPaymentResponse {
  token: {
    /** JSON text. */
    paymentData: string;
    transactionId: string;
  };
}
