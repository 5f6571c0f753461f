import { CountryCode } from '@/shared/domain/country';
import type { StatuspageComponentKey } from '@/shared/statuspage/incidents';
import { mockCountrySelector, mockLocaleSelector } from '@/state/mock/selectors';
import type { RootState } from '@/state/rootState';

export const appEnvSelector = (state: RootState) => state.app.env;

const SERVED: (CountryCode | undefined)[] = Object.values(CountryCode);

/** Unset until the first start-up has found the country. What the device has stored counts if it is one of ours. */
export const appCountrySelector = (state: RootState) => {
  const country = mockCountrySelector(state) ?? state.app.country;
  return SERVED.includes(country) ? country : undefined;
};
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
