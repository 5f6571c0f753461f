import { Platform } from 'react-native';
import { tell, tellAndCatch } from './journal';

const SDK = 'deviceWallet';

export const WalletService = { Apple: 'apple', Google: 'google', Samsung: 'samsung' } as const;
export type WalletService = (typeof WalletService)[keyof typeof WalletService];

/** Who issues the Varbo card in a country. */
export const VarboCardProcessor = { GPS: 'GPS', MARQETA: 'MARQETA' } as const;
export type VarboCardProcessor = (typeof VarboCardProcessor)[keyof typeof VarboCardProcessor];

export interface WalletLog {
  onInfo(text: string): void;
  onWarn(text: string): void;
  onError(text: string): void;
}

export interface WalletAvailability {
  availableWallets: WalletService[] | null;
  defaultWallet: WalletService | null;
}

export interface CardPushStatus extends WalletAvailability {
  activeWallet: WalletService | null;
  canPushCard: boolean;
  isCardPushed: boolean;
}

export interface WalletCard {
  cardToken: string;
  cardSecret: string;
  fullName: string;
  countryCode: string;
  phoneNumber: string;
  addressFirstLine: string;
  addressSecondLine: string;
  postalCode: string;
}

export interface DevicePaymentStatus {
  /** The wallet holds a card that can pay in the app. */
  canMakePayments: boolean;
  canSetupCards: boolean;
}

const WALLETS: WalletService[] = Platform.OS === 'android' ? ['google', 'samsung'] : ['apple'];

let isPrepared = false;

/** Until it is prepared, and when that failed, the wallet answers that there is nothing. */
export const deviceWallet = {
  /** Reports to the log in place of failing. */
  async prepare(applePayMerchantSuffix: string, log: WalletLog): Promise<void> {
    const failure = tellAndCatch(SDK, 'prepare', applePayMerchantSuffix);
    isPrepared = !failure;
    if (failure) log.onError(String(failure));
    else log.onInfo('prepared');
  },
  /** Loads what the wallets need to know of the card's processor. */
  async loadConfig(processor: VarboCardProcessor | undefined): Promise<void> {
    tell(SDK, 'loadConfig', processor);
    if (isPrepared && !processor) throw new Error('no processor for this country');
  },
  async availableWalletServices(): Promise<WalletAvailability> {
    tell(SDK, 'availableWalletServices');
    return isPrepared
      ? { availableWallets: WALLETS, defaultWallet: WALLETS[0] ?? null }
      : { availableWallets: null, defaultWallet: null };
  },
  async getCardPushStatus({ cardToken }: WalletCard): Promise<CardPushStatus> {
    tell(SDK, 'getCardPushStatus', cardToken);
    const wallets = await deviceWallet.availableWalletServices();
    return { ...wallets, activeWallet: wallets.defaultWallet, canPushCard: isPrepared, isCardPushed: false };
  },
  /** Of paying inside the app, which only iOS offers. */
  async getInAppPaymentStatus(): Promise<DevicePaymentStatus | null> {
    tell(SDK, 'getInAppPaymentStatus');
    return isPrepared && Platform.OS === 'ios' ? { canMakePayments: true, canSetupCards: true } : null;
  },
};
