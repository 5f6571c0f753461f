import { Config } from '@/shared/config/buildConfig';
import { CountryCode } from '@/shared/domain/country';
import type { StatuspageComponentKey } from '@/shared/statuspage/incidents';
import { mockCountrySelector, mockLocaleSelector } from '@/state/mock/selectors';
import type { RootState } from '@/state/rootState';

/** Testers can choose the environment. A release build that follows on the same device ignores their choice. */
export const appEnvSelector = (state: RootState) => (Config.IS_TEST_BUILD ? state.app.env : undefined);

const SERVED: (CountryCode | undefined)[] = Object.values(CountryCode);

/** Unset until the first start-up has found the country. A stored one that the app doesn't serve is ignored. */
export const storedCountrySelector = ({ app: { country } }: RootState) =>
  SERVED.includes(country) ? country : undefined;
/** The country of the customer's account. Back end, secure entries and the ids for other services depend on it. */
export const accountCountrySelector = (state: RootState) => storedCountrySelector(state) ?? CountryCode.GB;

/** The country that screens, texts and flags go by: the account's, unless a developer has chosen another. */
export const appCountrySelector = (state: RootState) =>
  mockCountrySelector(state) ?? storedCountrySelector(state);
export const appSafeCountrySelector = (state: RootState) => appCountrySelector(state) ?? CountryCode.GB;
export const appLocaleSelector = (state: RootState) => mockLocaleSelector(state) ?? state.app.locale;

/** The customer is in another app. */
export const isAppAwaySelector = (state: RootState) => state.app.state === 'background';

export const appSplashScreenHiddenSelector = (state: RootState) => state.app.splashScreenHidden;
export const appsFlyerInitialisedSelector = (state: RootState) => state.app.appsFlyerInitialised;
export const intercomInitialisedSelector = (state: RootState) => state.app.intercomInitialised;
export const socureDataSentSelector = (state: RootState) => state.app.socureDataSent;
export const performanceReportingSelector = (state: RootState) => state.app.performanceReporting;

export const appPromoInfoSelector = (state: RootState) => state.app.promoInfo;
export const appPromoInfoRewardsPercentageSelector = (state: RootState) =>
  state.app.promoInfo?.rewardsPercentage;
export const appPromoInfoRefereeAmountSelector = (state: RootState) => state.app.promoInfo?.refereeValue;
export const appPromoInfoReferrerAmountSelector = (state: RootState) => state.app.promoInfo?.referrerValue;

/** The incident that the customer has closed for a component of the status page. */
export const appHiddenIncidentSelector = (component: StatuspageComponentKey) => (state: RootState) =>
  state.app.hiddenIncident[component];
