import { createReducer } from '@reduxjs/toolkit';
import { clearAppStorage } from '@/state/app/actions';
import {
  fetchAllUserSettings,
  fetchBiometricsSettings,
  fetchCustomerPermissions,
  fetchDevicePaymentStatusSuccess,
  fetchOpenBankingAccountAuthRequest,
  fetchOpenBankingInstitutions,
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
  userSettings: {},
};

export const settingsReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(fetchAllUserSettings.success, (state, { payload }) => {
      state.userSettings = Object.fromEntries(payload.map((setting) => [setting.settingName, setting]));
    })
    .addCase(updateUserSetting.success, (state, { payload }) => {
      state.userSettings[payload.settingName] = payload;
    })
    .addCase(fetchCustomerPermissions.success, (state, { payload }) => {
      state.customerPermissions = payload;
    })
    .addCase(setShowVarboCard, (state, { payload }) => {
      state.showVarboCard = payload;
    })
    .addCase(setAddDebitCard, (state, { payload }) => {
      state.addDebitCard = payload;
    })
    .addCase(setIsVarboAnywherePage, (state, { payload }) => {
      state.isVarboAnywhere = payload;
    })
    .addCase(setPushProvisionSplashScreen, (state, { payload }) => {
      state.pushProvisionSplashScreen = payload;
    })
    .addCase(setCardPushStatus, (state, { payload }) => {
      state.cardPushStatus = payload;
    })
    .addCase(fetchDevicePaymentStatusSuccess, (state, { payload }) => {
      state.devicePaymentStatus = payload;
    })
    .addCase(fetchBiometricsSettings.success, (state, { payload }) => {
      state.biometrics = payload;
    })
    .addCase(toggleSecureAction.success, ({ biometrics }, { payload }) => {
      const { secureActions = [] } = biometrics;
      biometrics.secureActions = secureActions.includes(payload)
        ? secureActions.filter((action) => action !== payload)
        : [...secureActions, payload];
    })
    .addCase(fetchOpenBankingInstitutions.success, (state, { payload }) => {
      state.openBankingInstitutions = payload;
    })
    .addCase(fetchOpenBankingAccountAuthRequest.success, (state, { payload }) => {
      state.openBankingAccountAuth = payload;
    })
    // Biometrics belong to the device, not to the customer who signed out.
    .addCase(clearAppStorage, ({ biometrics }) => ({ ...INITIAL_STATE, biometrics }));
});
