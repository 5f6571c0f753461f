import { latest } from '@/shared/store/operations';
import {
  editValidatePhone,
  editVerifyOtp,
  fetchAllUserSettings,
  fetchBiometricsSettings,
  fetchCustomerPermissions,
  fetchDevicePaymentStatusRequest,
  fetchOpenBankingAccountAuthRequest,
  fetchOpenBankingInstitutions,
  fetchUserSetting,
  toggleSecureAction,
  updateCardPushStatus,
  updateMultipleUserSettings,
  updatePersonalDetails,
  updateUserSetting,
} from '@/state/settings/actions';
import { handleFetchBiometricsSettings, handleToggleSecureAction } from './biometricsSagas';
import {
  handleFetchOpenBankingAccountAuthRequest,
  handleFetchOpenBankingInstitutions,
} from './institutionSagas';
import {
  handleEditMobileVerifyOtpFlow,
  handleEditValidatePhone,
  handleFetchCustomerPermissions,
  handleUpdatePersonalDetails,
} from './profileSagas';
import {
  handleFetchAllUserSettings,
  handleFetchUserSetting,
  handleUpdateMultipleUserSettings,
  handleUpdateUserSetting,
} from './userSettingSagas';
import { handleUpdateCardPushStatus, updateDevicePaymentStatus } from './walletSagas';

export function* watchSettingsSagas() {
  yield* latest(fetchAllUserSettings, handleFetchAllUserSettings);
  yield* latest(fetchUserSetting, handleFetchUserSetting);
  yield* latest(updateUserSetting, handleUpdateUserSetting);
  yield* latest(updateMultipleUserSettings, handleUpdateMultipleUserSettings);

  yield* latest(updatePersonalDetails, handleUpdatePersonalDetails);
  yield* latest(fetchCustomerPermissions, handleFetchCustomerPermissions);
  yield* latest(editValidatePhone, handleEditValidatePhone);
  yield* latest(editVerifyOtp, handleEditMobileVerifyOtpFlow);

  yield* latest(fetchBiometricsSettings, handleFetchBiometricsSettings);
  yield* latest(toggleSecureAction, handleToggleSecureAction);

  yield* latest(updateCardPushStatus, handleUpdateCardPushStatus);
  yield* latest(fetchDevicePaymentStatusRequest, updateDevicePaymentStatus);

  yield* latest(fetchOpenBankingInstitutions, handleFetchOpenBankingInstitutions);
  yield* latest(fetchOpenBankingAccountAuthRequest, handleFetchOpenBankingAccountAuthRequest);
}
