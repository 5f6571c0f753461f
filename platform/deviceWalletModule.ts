import { nanoid } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import type { DeviceSheet } from './deviceSheet';
import type {
  CardPushStatus,
  DevicePaymentStatus,
  PushableCard,
  VarboCardProcessor,
  WalletAvailability,
  WalletPaymentRequest,
  WalletPaymentResponse,
  WalletService,
} from './deviceWalletTypes';
import { guarded } from './guarded';
import { offerAtConsole, tell } from './journal';
import { keyValueStore } from './keyValueStore';

const SDK = 'deviceWallet';
const PHONE = 'varbo.phoneWallets';

interface Phone {
  /** The first is the phone's default, and the one that the Varbo card goes into. */
  wallets: WalletService[];
  /** The tokens of the cards in each wallet. */
  cards: { [Wallet in WalletService]?: string[] };
}

type FlatCard = Omit<PushableCard, 'customer'> & PushableCard['customer'];

/** A browser counts as an iPhone. */
const NEW_PHONE: Phone = {
  wallets: Platform.OS === 'android' ? ['google', 'samsung'] : ['apple'],
  cards: {},
};

let givenAnswer: boolean | undefined;
let cardToPush: string | undefined;

async function readPhone(): Promise<Phone> {
  return { ...NEW_PHONE, ...JSON.parse((await keyValueStore.getItem(PHONE)) ?? '{}') };
}

async function changePhone(change: Partial<Phone>) {
  await keyValueStore.setItem(PHONE, JSON.stringify({ ...(await readPhone()), ...change }));
}

/** Sets the phone's wallets, the default first: `setWallets('samsung', 'google')`. Restart the app afterwards. */
export const setWallets = (...wallets: WalletService[]) => changePhone({ wallets });

/** Sets what the customer answers whenever a wallet asks. Without an argument, a sheet asks them each time. */
export function answerWallet(isAgreed?: boolean) {
  givenAnswer = isAgreed;
}

async function ask(question: DeviceSheet) {
  if (givenAnswer !== undefined) return givenAnswer;
  const { showDeviceSheet } = await import('./deviceSheet');
  return showDeviceSheet(question);
}

/** Stands in for the wallets of the phone. The cards in them outlive a restart of the app. */
export const deviceWalletModule = guarded(
  SDK,
  {
    async prepare(configuration: { applePayMerchantSuffix: string }): Promise<void> {
      tell(SDK, 'prepare', configuration);
    },
    async loadConfig(processor: VarboCardProcessor | undefined): Promise<void> {
      tell(SDK, 'loadConfig', processor);
      if (!processor) throw new Error('no processor for this country');
    },
    async availableWalletServices(): Promise<WalletAvailability> {
      tell(SDK, 'availableWalletServices');
      const { wallets } = await readPhone();
      return { availableWallets: wallets, defaultWallet: wallets[0] ?? null };
    },
    /** Also remembers this card, which the next `pushCard` puts into the wallet. */
    async getCardPushStatus({ cardToken }: FlatCard): Promise<CardPushStatus> {
      tell(SDK, 'getCardPushStatus', cardToken);
      cardToPush = cardToken;
      const { wallets, cards } = await readPhone();
      const [activeWallet = null] = wallets;
      const isCardPushed = activeWallet !== null && cards[activeWallet]?.includes(cardToken) === true;
      return {
        availableWallets: wallets,
        defaultWallet: activeWallet,
        activeWallet,
        canPushCard: activeWallet !== null && !isCardPushed,
        isCardPushed,
      };
    },
    async pushCard(): Promise<boolean> {
      tell(SDK, 'pushCard', cardToPush);
      const card = cardToPush;
      const { wallets, cards } = await readPhone();
      const [wallet] = wallets;
      if (!card || !wallet) return false;
      const isAgreed = await ask({
        title: 'Add the Varbo card?',
        text: 'You can then pay with your phone, in stores and in apps.',
        button: 'Add card',
        refusal: 'Not now',
      });
      if (isAgreed) await changePhone({ cards: { ...cards, [wallet]: [...(cards[wallet] ?? []), card] } });
      return isAgreed;
    },
    openWalletApp() {
      tell(SDK, 'openWalletApp');
      ask({ title: 'Varbo', text: 'Hold your phone near the reader to pay.', button: 'Done' });
    },
    async getInAppPaymentStatus(): Promise<DevicePaymentStatus> {
      tell(SDK, 'getInAppPaymentStatus');
      return { canMakePayments: true, canSetupCards: true };
    },
    setupPaymentCard() {
      tell(SDK, 'setupPaymentCard');
      ask({ title: 'Cards', text: 'This is where a card is added to the wallet.', button: 'Done' });
    },
    async requestPayment(request: WalletPaymentRequest): Promise<WalletPaymentResponse | null> {
      tell(SDK, 'requestPayment', request);
      const { total, totalLabel, currencyCode: currency } = request;
      const sum = total.toLocaleString('en', { style: 'currency', currency });
      const isAgreed = await ask({
        title: sum,
        text: `${totalLabel} to Varbo`,
        button: 'Pay',
        refusal: 'Cancel',
      });
      if (!isAgreed) return null;
      const paymentData = JSON.stringify({ version: 'EC_v1', data: nanoid(), signature: nanoid() });
      return { token: { paymentData, transactionId: nanoid() } };
    },
  },
  ['pushCard', 'requestPayment'],
);

offerAtConsole({ setWallets, answerWallet });
