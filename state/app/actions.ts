import { createAction } from '@reduxjs/toolkit';
import type { EnvironmentName } from '@/shared/config/environments';
import type { CountryCode } from '@/shared/domain/country';
import type { StatuspageComponentKey } from '@/shared/statuspage/incidents';
import { createApiAction } from '@/shared/store/apiAction';
import type { PromoInfo } from './types';

export const hideSplashScreen = createAction('@APP/HIDE_SPLASH_SCREEN');
export const setSplashScreenHidden = createAction<boolean>('@APP/SET_SPLASH_SCREEN_HIDDEN');
export const setAppState = createAction<string>('@APP/SET_APP_STATE');
/** Without a name the app goes back to Production. */
export const setAppEnv = createAction<EnvironmentName | undefined>('@APP/SET_APP_ENV');
/** Starts the attribution SDK. It counts as started only if the payload is a number other than 0. */
export const initialiseAppsFlyer = createAction<number | undefined>('@APP/INIT_APPSFLYER');
export const initialiseAppsFlyerLink = createApiAction('@APP/INIT_APPSFLYER_LINK');
export const initialiseIntercom = createApiAction('@APP/INIT_INTERCOM');
export const identifyIntercomUser = createApiAction('@APP/IDENTIFY_INTERCOM_USER');
export const sendSocureData = createAction('@APP/SEND_SOCURE_DATA');
export const setAppCountry = createAction<CountryCode>('@APP/SET_COUNTRY');
export const setAppLocale = createAction<string>('@APP/SET_LOCALE');
export const setIncidentHidden = createAction<{ component: StatuspageComponentKey; incidentId: string }>(
  '@APP/SET_INCIDENT_HIDDEN',
);
/** Resets the store for the next customer, except for what `STAYS` in `app/sliceReducers.ts` lists. */
export const clearAppStorage = createAction('@APP/CLEAR_STORAGE');
export const fetchPromoInfo = createApiAction<void, PromoInfo>('@APP/FETCH_PROMO_INFO');
export const updateAxiosClients = createApiAction('@APP/UPDATE_AXIOS_CLIENTS');
export const codePushReady = createAction('@APP/CODE_PUSH_READY');
export const initialiseNotifications = createApiAction('@APP/INIT_NOTIFICATIONS');
export const setPerformanceReporting = createAction<boolean>('@APP/SET_PERFORMANCE_REPORTING');
