import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/state/rootState';

/** Banks that the customer can't choose, though the back end lists them. */
const HIDDEN_INSTITUTIONS = ['starling_ob'];

export const settingsShowVarboCardSelector = (state: RootState) => state.settings.showVarboCard;
export const settingsAddDebitCardSelector = (state: RootState) => state.settings.addDebitCard;
export const settingsIsVarboAnywherePageSelector = (state: RootState) => state.settings.isVarboAnywhere;
export const settingsCardPushStatusSelector = (state: RootState) => state.settings.cardPushStatus;
export const settingsCardPushActiveWalletSelector = (state: RootState) =>
  state.settings.cardPushStatus?.activeWallet;
export const settingsBiometricsSelector = (state: RootState) => state.settings.biometrics;
export const settingsPushProvisionSplashScreenSelector = (state: RootState) =>
  state.settings.pushProvisionSplashScreen;
export const settingsDevicePaymentStatusSelector = (state: RootState) => state.settings.devicePaymentStatus;
export const getCustomerPermissions = (state: RootState) => state.settings.customerPermissions;
export const getOpenBankingAccountAuthResponse = (state: RootState) => state.settings.openBankingAccountAuth;

export const getOpenBankingInstitutions = createSelector(
  [(state: RootState) => state.settings.openBankingInstitutions],
  (held) => ({
    ...held,
    institutions: held?.institutions?.filter(({ id }) => !HIDDEN_INSTITUTIONS.includes(id)),
  }),
);
