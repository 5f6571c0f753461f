import { CountryCode } from '@/shared/domain/country';
import type { StatuspageComponentKey } from '@/shared/statuspage/incidents';
import { mockCountrySelector, mockLocaleSelector } from '@/state/mock/selectors';
import type { RootState } from '@/state/rootState';

export const appEnvSelector = (state: RootState) => state.app.env;

/** Unset until the first start-up has found the country. */
export const appCountrySelector = (state: RootState) => mockCountrySelector(state) ?? state.app.country;
export const appSafeCountrySelector = (state: RootState) => appCountrySelector(state) ?? CountryCode.GB;
export const appLocaleSelector = (state: RootState) => mockLocaleSelector(state) ?? state.app.locale;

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
