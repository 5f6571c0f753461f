import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { postOpenBankingCallback } from '@/state/openBanking/actions';
import { payloadInto } from '@/state/payloadInto';
import {
  fetchAllUserSettings,
  fetchBiometricsSettings,
  fetchCustomerPermissions,
  fetchDevicePaymentStatusSuccess,
  fetchOpenBankingAccountAuthRequest,
  fetchOpenBankingInstitutions,
  forgetUserSetting,
  setAddDebitCard,
  setCardPushStatus,
  setIsVarboAnywherePage,
  setPushProvisionSplashScreen,
  setShowVarboCard,
  toggleSecureAction,
  updateUserSetting,
} from './actions';
import type { SettingsState } from './types';

export const INITIAL_STATE: SettingsState = {
  showVarboCard: false,
  isVarboAnywhere: false,
  addDebitCard: false,
  pushProvisionSplashScreen: false,
  cardPushStatus: null,
  devicePaymentStatus: null,
  biometrics: { isResolved: false },
  customerPermissions: [],
  areUserSettingsKnown: false,
  userSettings: {},
};

export const settingsReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(fetchAllUserSettings.success, (state, { payload }) => {
      state.userSettings = Object.fromEntries(payload.map((setting) => [setting.settingName, setting]));
      state.areUserSettingsKnown = true;
    })
    .addCase(updateUserSetting.success, (state, { payload }) => {
      state.userSettings[payload.settingName] = payload;
    })
    .addCase(forgetUserSetting, (state, { payload }) => {
      delete state.userSettings[payload];
      state.areUserSettingsKnown = false;
    })
    .addCase(fetchCustomerPermissions.success, payloadInto('customerPermissions'))
    .addCase(setShowVarboCard, payloadInto('showVarboCard'))
    .addCase(setAddDebitCard, payloadInto('addDebitCard'))
    .addCase(setIsVarboAnywherePage, payloadInto('isVarboAnywhere'))
    .addCase(setPushProvisionSplashScreen, payloadInto('pushProvisionSplashScreen'))
    .addCase(setCardPushStatus, payloadInto('cardPushStatus'))
    .addCase(fetchDevicePaymentStatusSuccess, payloadInto('devicePaymentStatus'))
    .addCase(fetchBiometricsSettings.success, payloadInto('biometrics'))
    .addCase(toggleSecureAction.success, ({ biometrics }, { payload }) => {
      const { secureActions = [] } = biometrics;
      biometrics.secureActions = secureActions.includes(payload)
        ? secureActions.filter((action) => action !== payload)
        : [...secureActions, payload];
    })
    .addCase(fetchOpenBankingInstitutions.success, payloadInto('openBankingInstitutions'))
    .addCase(fetchOpenBankingAccountAuthRequest.success, payloadInto('openBankingAccountAuth'))
    // The address of a bank's page is used only once, so that the page doesn't open again, or for another bank.
    .addMatcher(isAnyOf(fetchOpenBankingAccountAuthRequest.start, postOpenBankingCallback.start), (state) => {
      state.openBankingAccountAuth = undefined;
    });
});
