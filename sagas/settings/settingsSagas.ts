import { takeLatest } from 'typed-redux-saga';
import { safely } from '@/shared/store/safely';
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
  yield* takeLatest(fetchAllUserSettings.start, safely(handleFetchAllUserSettings));
  yield* takeLatest(fetchUserSetting.start, safely(handleFetchUserSetting));
  yield* takeLatest(updateUserSetting.start, safely(handleUpdateUserSetting));
  yield* takeLatest(updateMultipleUserSettings.start, safely(handleUpdateMultipleUserSettings));

  yield* takeLatest(updatePersonalDetails.start, safely(handleUpdatePersonalDetails));
  yield* takeLatest(fetchCustomerPermissions.start, safely(handleFetchCustomerPermissions));
  yield* takeLatest(editValidatePhone.start, safely(handleEditValidatePhone));
  yield* takeLatest(editVerifyOtp.start, safely(handleEditMobileVerifyOtpFlow));

  yield* takeLatest(fetchBiometricsSettings.start, safely(handleFetchBiometricsSettings));
  yield* takeLatest(toggleSecureAction.start, safely(handleToggleSecureAction));

  yield* takeLatest(updateCardPushStatus, safely(handleUpdateCardPushStatus));
  yield* takeLatest(fetchDevicePaymentStatusRequest, safely(updateDevicePaymentStatus));

  yield* takeLatest(fetchOpenBankingInstitutions.start, safely(handleFetchOpenBankingInstitutions));
  yield* takeLatest(
    fetchOpenBankingAccountAuthRequest.start,
    safely(handleFetchOpenBankingAccountAuthRequest),
  );
}
