import { Platform } from 'react-native';
import { type AnalyticsInstance, type AnalyticsProperties, analytics } from '@/platform/analytics';
import { settings } from '@/shared/config/settings';
import { COUNTRY_NUMERIC_TO_ALPHA_CODE, CountryCode } from '@/shared/domain/country';
import { type InteractionEvent, TrackingEventType } from '@/shared/domain/tracking';
import { ddError } from './logging';
import { withoutSecrets } from './withoutSecrets';

export const MixpanelUserProperty = {
  OneSignalUserId: '$onesignal_user_id',
  StorefrontAnywhereEnabled: '$storefront_anywhere_enabled',
} as const;
export type MixpanelUserProperty = (typeof MixpanelUserProperty)[keyof typeof MixpanelUserProperty];

export const MixpanelExperiment = {
  RemoveAnywhere: 'GB VARBO-21550 Remove Anywhere Storefront',
  StorefrontSearchRotatingPlaceholders: 'GB VARBO-21761 Storefront Search Field Rotating Placeholders',
  ShopAgainNoCompanyName: 'VARBO-22171 Shop again with no company name',
} as const;

type CustomerId = string | number;

const RESTORE_DELAY = 50;

/** Until analytics has started every operation does nothing: events are not kept for later. */
let instance: AnalyticsInstance | undefined;

export async function initMixpanel(countryCode: CountryCode | undefined, token: string) {
  const started = await analytics.initialise(token);
  if (Platform.OS === 'ios') started.setServerURL(settings.app.ANALYTICS_SERVER_URL);
  instance = started;
  if (countryCode) registerCountry(countryCode);
}

function registerCountry(countryCode: CountryCode) {
  const country = COUNTRY_NUMERIC_TO_ALPHA_CODE[countryCode];
  mixpanelRegisterSuperProperties({
    AppCountry: country,
    event_region: country.toLowerCase(),
    event_library: Platform.OS,
  });
}

/** The ids of American customers begin with "US", so that analytics doesn't take them for British ones. */
function analyticsId(customerId: CustomerId, countryCode: CountryCode | undefined): string {
  return countryCode === CountryCode.US ? `US${customerId}` : String(customerId);
}

export function mixpanelIdentify(customerId: CustomerId, countryCode: CountryCode) {
  const id = analyticsId(customerId, countryCode);
  instance?.identify(id);
  mixpanelRegisterUserProperty(MixpanelUserProperty.OneSignalUserId, id);
}

/** Links the customer's id to `previousId` or, without one, to the id that analytics is using now. */
export async function mixpanelAlias(
  customerId: CustomerId,
  previousId: CustomerId | undefined,
  countryCode: CountryCode,
) {
  const known = previousId ? analyticsId(previousId, countryCode) : await instance?.getDistinctId();
  if (known) instance?.alias(analyticsId(customerId, countryCode), known);
}

export function mixpanelRegisterUserProperty(name: MixpanelUserProperty, value: unknown) {
  instance
    ?.setUserProperty(name, value)
    .catch((error) => ddError('Mixpanel', { message: `Could not set ${name}`, error, context: { value } }));
}

/** Adds these properties to every later event, until `mixpanelReset`. */
export function mixpanelRegisterSuperProperties(properties: AnalyticsProperties) {
  instance?.registerSuperProperties(properties);
}

export function mixpanelTrack(eventName: string, properties: AnalyticsProperties = {}) {
  instance?.track(eventName, withoutSecrets(properties));
}

/** Starts a timer: the next event of this name says how much time has passed since this call. */
export function mixpanelTimeEvent(eventName: string) {
  instance?.timeEvent(eventName);
}

export function mixpanelScreenView(screen: string, properties: AnalyticsProperties = {}) {
  mixpanelTrack('screen_view', { ...properties, screen });
  mixpanelTrack(screen, { ...properties, screen, event_type: TrackingEventType.SCREEN_VIEW });
}

/** Makes analytics forget who the customer is. Only the country and the source of the installation are kept. */
export async function mixpanelReset() {
  if (!instance) return;
  const known: AnalyticsProperties = await instance.getSuperProperties().catch(() => ({}));
  const { AppCountry, campaign, media_source } = known;
  instance.reset();
  if (!AppCountry) return;
  setTimeout(() => mixpanelRegisterSuperProperties({ AppCountry, campaign, media_source }), RESTORE_DELAY);
}

/** Reports that a control was used. The values in `primary` win over those in `fallback`; false sends no event. */
export function trackInteractionWithMixpanel(
  primary?: Partial<InteractionEvent> | false,
  fallback?: Partial<InteractionEvent>,
) {
  if (primary === false) return;
  const eventName = primary?.eventName || fallback?.eventName;
  if (eventName) mixpanelTrack(eventName, { ...fallback?.params, ...primary?.params });
}

export function formatWaitlistId(waitlistNumber: CustomerId): string {
  return `W${String(waitlistNumber).padStart(8, '0')}`;
}
