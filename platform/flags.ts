import { guarded } from './guarded';
import { failIfAsked, offerAtConsole, tell } from './journal';
import { keyValueStore } from './keyValueStore';

const SDK = 'flags';
/** Where the device keeps the values that `setFlag` gave, as JSON. */
const OVERRIDES_KEY = 'varbo.flags';

export type FlagUserContext = Record<string, unknown> & { kind: 'user'; key: string; anonymous: boolean };
export type FlagListener = (key: string) => void;

export interface FlagsConfiguration {
  /** The service's key for each environment, by the environment's name, such as "GB". */
  secondaryMobileKeys: Record<string, string>;
  mobileKey: string;
  context: FlagUserContext;
  timeoutSeconds: number;
}

/** The flags that are on for everybody. A flag that is neither here nor in `SERVED_IN` has its caller's fallback. */
const SERVED: Record<string, unknown> = {
  'mobile-passcode': true,
  'mobile-renew-header-reset': true,

  // My Account
  'mobile-annual-statements': true,
  'mobile-icon-switcher': true,
  'mobile-limit-builder': true,
  'show-referral-friends': true,

  // Connecting a bank
  'mobile-connected-yapily-institutions': true,
  'mobile-open-banking-v2': true,

  // The dashboard
  'acquirer-and-card-expire-date-banners': true,
  'mobile-add-to-wallet-banner': true,

  // Paying early
  'mobile-enable-pay-now-cvv': true,
  'mobile-ui-show-wallet-pay-in-payments-screen': true,
  'payment-service-3ds-pay-now-mobile': true,
  'upcoming-screen-pay-now': true,

  // The storefront
  'category-tenancy-retailers-enabled': true,
  'mobile-anywhere-storefront': true,
  'mobile-continue-shopping': true,
  'mobile-instore-storefront': true,
  'mobile-search-recommendations': true,
  'mobile-storefront-retailer-filter': true,
  'mobile-vouchers': true,
  'pay-over-3-storefront-tile': true,
  'retailer-page-filter-pills': true,
  'show-retailer-categories': true,
  'storefront-filter-pills': true,
  'storefront-search-rotating-placeholders': true,
};

/** The flags that are on in one environment only. */
const SERVED_IN: Record<string, Record<string, unknown>> = {
  GB: {
    'new-ecj-flow-enabled': true,
    'snooze-enabled': true,
    'mobile-purchases-screen-snooze': true,
    'snooze-unlocked-enabled': true,
    'upcoming-screen-pay-now-v2': true,
  },
};

let overrides: Record<string, unknown> = {};
let environments: string[] = [];
const listeners = new Set<{ key: string; listener: FlagListener; environment: string }>();

/** Gives a flag a value in every environment, until it is set to undefined. Outlives a restart. */
export async function setFlag(key: string, value: boolean | number | string | undefined) {
  overrides = { ...overrides, [key]: value };
  await keyValueStore.setItem(OVERRIDES_KEY, JSON.stringify(overrides));
  for (const each of listeners) if (each.key === key) each.listener(key);
}

/** A short wait, because the real service answers over the network, never at once. */
const soon = () => new Promise((resolve) => setTimeout(resolve, 10));

async function variation<Value>(key: string, fallback: Value, environment: string): Promise<Value> {
  failIfAsked(SDK, 'variation');
  const value = overrides[key] ?? SERVED_IN[environment]?.[key] ?? SERVED[key];
  return (value as Value | undefined) ?? fallback;
}

/** A flag has the value that `setFlag` gave it, else that of `SERVED_IN` or `SERVED`, else the caller's fallback. */
export const flags = guarded(SDK, {
  async configure(configuration: FlagsConfiguration): Promise<void> {
    tell(SDK, 'configure', configuration);
    overrides = { ...JSON.parse((await keyValueStore.getItem(OVERRIDES_KEY)) ?? '{}'), ...overrides };
    environments = Object.keys(configuration.secondaryMobileKeys);
  },
  async setOnline(): Promise<void> {
    tell(SDK, 'setOnline');
  },
  /** Should end soon even without a network, because a sign-in waits for it. */
  async identify(context: FlagUserContext): Promise<void> {
    tell(SDK, 'identify', context);
    await soon();
  },
  async isInitialized(environment: string): Promise<boolean> {
    tell(SDK, 'isInitialized', environment);
    return environments.includes(environment);
  },
  boolVariation: (key: string, fallback = false, environment: string) =>
    variation(key, fallback, environment),
  numberVariation: (key: string, fallback = 0, environment: string) => variation(key, fallback, environment),
  stringVariation: (key: string, fallback = '', environment: string) => variation(key, fallback, environment),
  /** The listener is called with the key whenever the flag changes. */
  registerFeatureFlagListener(key: string, listener: FlagListener, environment: string) {
    listeners.add({ key, listener, environment });
  },
  unregisterFeatureFlagListener(key: string, listener: FlagListener, environment: string) {
    for (const each of listeners) {
      const isSame = each.key === key && each.listener === listener && each.environment === environment;
      if (isSame) listeners.delete(each);
    }
  },
  close() {
    tell(SDK, 'close');
    listeners.clear();
  },
});

offerAtConsole({ setFlag });
