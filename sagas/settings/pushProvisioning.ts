import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { type CardPushStatus, type PushableCard, VarboCardProcessor } from '@/platform/deviceWalletTypes';
import { mixpanelRegisterSuperProperties } from '@/services/analytics';
import { onesignalDeleteTags, onesignalSendTags } from '@/services/pushIdentity';
import { Config } from '@/shared/config/buildConfig';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerDetails, CustomerSpend, VirtualCard } from '@/shared/domain/customerRecords';

const { provisioningService } = DeviceWalletSDK;

/** The companies that process the cards of each country. No wallet takes Irish cards. */
const PROCESSORS: Partial<Record<CountryCode, VarboCardProcessor>> = {
  [CountryCode.GB]: VarboCardProcessor.GPS,
  [CountryCode.US]: VarboCardProcessor.MARQETA,
};

/** The status of a card that no wallet takes. */
export const NO_STATUS: CardPushStatus = {
  availableWallets: null,
  defaultWallet: null,
  activeWallet: null,
  canPushCard: false,
  isCardPushed: false,
};

export const hasCardProcessor = (country: CountryCode) => country in PROCESSORS;

/** Prepares the device's wallets for the card of a country. */
export async function loadConfig(country: CountryCode) {
  try {
    await provisioningService.loadConfig(PROCESSORS[country]);
  } catch (error) {
    throw failure('loadConfig - an unexpected error occurred whilst loading the configuration file', error);
  }
}

/** The card as a wallet takes it, with a secret that is good for one use. */
export async function generatePushableCard(
  details: CustomerDetails | undefined,
  card: VirtualCard | undefined,
  spend: CustomerSpend | undefined,
): Promise<PushableCard> {
  if (!spend?.inStoreAvailable) {
    throw new Error('generatePushableCard - inStoreAvailable is false for this user');
  }
  if (!card || !details) throw new Error('generatePushableCard - missing required information');
  if (!card.publicToken) {
    throw new Error(
      "generatePushableCard - the card's token is null. The customer might not have verified their email yet.",
    );
  }
  try {
    const cardSecret = await fetchCardSecret();
    return { cardToken: card.publicToken, cardSecret, customer: toCardHolder(details) };
  } catch (error) {
    throw failure('generatePushableCard - an unexpected error occurred whilst generating the card', error);
  }
}

async function fetchCardSecret() {
  const answer = await client.get<Envelope<{ cardSecret?: string }>>(API_URI.CARD.PUSH_PROVISIONING);
  const { cardSecret } = answer.data.data;
  if (!cardSecret) throw new Error('generatePushableCard - the card secret could not be generated');
  return cardSecret;
}

function toCardHolder({ firstName, lastName, countryCode, contactNumber, address }: CustomerDetails) {
  const [home] = address ?? [];
  if (!home) throw new Error('the customer has no address');
  return {
    fullName: `${firstName} ${lastName}`,
    countryCode: countryCode ?? '',
    phoneNumber: contactNumber ?? '',
    addressFirstLine: home.addressLine1 ?? '',
    addressSecondLine: home.addressLine2 ?? '',
    postalCode: home.postalCode ?? '',
  };
}

/**
 * Tells whether the card is in a wallet of the device, or can be put into one. Test builds use `mockStatus` instead. If
 * an answer gets lost, this fails, so that the app doesn't take the phone for one without wallets.
 */
export async function generatePushableCardInfo(
  details: CustomerDetails | undefined,
  card: VirtualCard | undefined,
  spend: CustomerSpend | undefined,
  mockStatus: CardPushStatus,
): Promise<CardPushStatus> {
  if (Config.IS_TEST_BUILD) return mockStatus;
  if (!spend || !card || !details) throw new Error('generatePushableCardInfo - missing required information');
  const wallets = await provisioningService.availableWalletServices();
  if (!spend.inStoreAvailable) return { ...NO_STATUS, ...wallets };
  // The card has no token before the e-mail address is verified, and no wallet takes it without one.
  if (!card.publicToken) return NO_STATUS;
  return provisioningService.getCardPushStatus(await generatePushableCard(details, card, spend));
}

/** From now on every analytics event carries the card's wallet status. */
export function sendCardPushStatusToMixpanel(status?: CardPushStatus) {
  mixpanelRegisterSuperProperties({
    ...namedWallets(status),
    availableWallets: status?.availableWallets,
    canPushCard: status?.canPushCard,
    isCardPushed: status?.isCardPushed,
  });
}

/** In-app and push messages are chosen by these tags. */
export function sendCardPushStatusToOneSignal(status?: CardPushStatus) {
  if (!status) {
    onesignalDeleteTags(['activePaymentService', 'defaultWallet']);
    return;
  }
  onesignalSendTags({
    ...namedWallets(status),
    canPushCard: status.canPushCard ? 'yes' : 'no',
    isCardPushed: status.isCardPushed ? 'yes' : 'no',
  });
}

function namedWallets(status?: CardPushStatus) {
  return {
    activePaymentService: status?.activeWallet ?? 'unavailable',
    defaultWallet: status?.defaultWallet ?? 'no-default',
  };
}

function failure(what: string, cause: unknown) {
  return new Error(`${what}: ${cause instanceof Error ? cause.message : cause}`, { cause });
}
