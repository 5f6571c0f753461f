import { createReducer } from '@reduxjs/toolkit';
import { appInitialisation } from '@/state/init';
import { payloadInto } from '@/state/payloadInto';
import { setSocureUUID } from '@/state/signUp/actions';
import {
  fetchPromoInfo,
  initialiseAppsFlyer,
  initialiseIntercom,
  setAppCountry,
  setAppEnv,
  setAppLocale,
  setAppState,
  setIncidentHidden,
  setPerformanceReporting,
  setSplashScreenHidden,
} from './actions';
import type { AppSliceState } from './types';

const initialState: AppSliceState = {
  state: 'active',
  locale: 'en-GB',
  splashScreenHidden: false,
  appsFlyerInitialised: false,
  intercomInitialised: false,
  socureDataSent: false,
  hiddenIncident: {},
  performanceReporting: true,
};

export const appReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(appInitialisation.start, (state) => {
      state.splashScreenHidden = false;
    })
    .addCase(setAppState, payloadInto('state'))
    .addCase(setAppEnv, payloadInto('env'))
    .addCase(setAppCountry, payloadInto('country'))
    .addCase(setAppLocale, payloadInto('locale'))
    .addCase(setSplashScreenHidden, payloadInto('splashScreenHidden'))
    .addCase(initialiseAppsFlyer, (state, { payload }) => {
      state.appsFlyerInitialised = Boolean(payload);
    })
    .addCase(initialiseIntercom.success, (state) => {
      state.intercomInitialised = true;
    })
    .addCase(initialiseIntercom.error, (state) => {
      state.intercomInitialised = false;
    })
    .addCase(setSocureUUID, (state) => {
      state.socureDataSent = true;
    })
    .addCase(fetchPromoInfo.success, payloadInto('promoInfo'))
    .addCase(fetchPromoInfo.error, (state) => {
      delete state.promoInfo;
    })
    .addCase(setIncidentHidden, (state, { payload: { component, incidentId } }) => {
      state.hiddenIncident[component] = incidentId;
    })
    .addCase(setPerformanceReporting, payloadInto('performanceReporting'));
});
