import { Platform } from 'react-native';
import { deviceWalletModule } from './deviceWalletModule';
import type {
  CardPushStatus,
  DevicePaymentStatus,
  PushableCard,
  VarboCardProcessor,
  WalletAvailability,
  WalletPaymentRequest,
  WalletPaymentResponse,
} from './deviceWalletTypes';

/** Hears what the phone's wallets report. */
export interface WalletLog {
  onInfo(text: string): void;
  onWarn(text: string): void;
  onError(text: string): void;
}

const NO_WALLETS: WalletAvailability = { availableWallets: null, defaultWallet: null };

let isPrepared = false;
let log: WalletLog | undefined;

/**
 * Connects the app to the phone's wallets. Until `prepare` has succeeded, each operation does nothing or answers that
 * there is no wallet, and the developer's console says why.
 */
export const DeviceWalletSDK = {
  /** Never throws. If it fails, `handlers.onWarn` is told. */
  async prepare(configuration: { applePayMerchantSuffix: string }, handlers: WalletLog) {
    log = handlers;
    try {
      await deviceWalletModule.prepare(configuration);
      isPrepared = true;
      log.onInfo('prepared');
    } catch (failure) {
      isPrepared = false;
      log.onWarn(toError(failure).message);
    }
  },

  /** Paying in the app with the wallet. */
  paymentService: {
    async getInAppPaymentStatus(): Promise<DevicePaymentStatus | null> {
      return canPay('getInAppPaymentStatus') ? reported(deviceWalletModule.getInAppPaymentStatus()) : null;
    },
    /** Opens the wallet's own screen for adding a card. */
    setupPaymentCard() {
      if (canPay('setupPaymentCard')) deviceWalletModule.setupPaymentCard();
    },
    /** Gives null if the customer doesn't authorise the payment. */
    async requestPayment(request: WalletPaymentRequest): Promise<WalletPaymentResponse | null> {
      return canPay('requestPayment') ? reported(deviceWalletModule.requestPayment(request)) : null;
    },
  },

  /** The Varbo card in the wallet. */
  provisioningService: {
    openWalletApp() {
      if (isReady('openWalletApp')) deviceWalletModule.openWalletApp();
    },
    /** Loads what the wallets need to know of the card's processor. */
    async loadConfig(processor: VarboCardProcessor | undefined): Promise<void> {
      if (isReady('loadConfig')) await deviceWalletModule.loadConfig(processor);
    },
    async availableWalletServices(): Promise<WalletAvailability> {
      return isReady('availableWalletServices') ? deviceWalletModule.availableWalletServices() : NO_WALLETS;
    },
    async getCardPushStatus(card: PushableCard): Promise<CardPushStatus> {
      return isReady('getCardPushStatus')
        ? reported(deviceWalletModule.getCardPushStatus(flatten(card)))
        : { ...NO_WALLETS, activeWallet: null, canPushCard: false, isCardPushed: false };
    },
    /** True if this has put the card into the active wallet. False if it was already there, or the customer refused. */
    async pushCard(card: PushableCard): Promise<boolean> {
      if (!isReady('pushCard')) return false;
      const status = await reported(deviceWalletModule.getCardPushStatus(flatten(card)));
      if (status?.canPushCard) return reported(deviceWalletModule.pushCard());
      log?.onWarn('cannot push provided card');
      return false;
    },
  },
};

function isReady(operation: string) {
  if (!isPrepared) console.warn(`DeviceWallet (${operation}) - did not prepare successfully`);
  return isPrepared;
}

function canPay(operation: string) {
  if (Platform.OS !== 'android') return isReady(operation);
  console.warn(`DeviceWallet - ${operation} is not supported on Android`);
  return false;
}

const flatten = ({ customer, ...card }: PushableCard) => ({ ...card, ...customer });

/** Logs a failure, and hands it on to the caller with the wallet's own error code. */
async function reported<Answer>(answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (failure) {
    const error = toError(failure);
    log?.onError(error.message);
    throw error;
  }
}

const toError = (failure: unknown) => (failure instanceof Error ? failure : new Error(String(failure)));
