import { fork } from 'typed-redux-saga';
import { latest } from '@/shared/store/operations';
import { setAppState } from '@/state/app/actions';
import {
  editValidatePhone,
  editVerifyOtp,
  fetchAllUserSettings,
  fetchCustomerPermissions,
  fetchDevicePaymentStatusRequest,
  fetchOpenBankingAccountAuthRequest,
  fetchOpenBankingInstitutions,
  fetchUserSetting,
  updateCardPushStatus,
  updateMultipleUserSettings,
  updatePersonalDetails,
  updateUserSetting,
} from '@/state/settings/actions';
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
import {
  handleUpdateCardPushStatus,
  updateDevicePaymentStatus,
  updatePaymentStatusOnReturn,
  watchEmailVerification,
} from './walletSagas';

export function* watchSettingsSagas() {
  yield* latest(fetchAllUserSettings, handleFetchAllUserSettings);
  yield* latest(fetchUserSetting, handleFetchUserSetting);
  yield* latest(updateUserSetting, handleUpdateUserSetting);
  yield* latest(updateMultipleUserSettings, handleUpdateMultipleUserSettings);

  yield* latest(updatePersonalDetails, handleUpdatePersonalDetails);
  yield* latest(fetchCustomerPermissions, handleFetchCustomerPermissions);
  yield* latest(editValidatePhone, handleEditValidatePhone);
  yield* latest(editVerifyOtp, handleEditMobileVerifyOtpFlow);

  yield* latest(updateCardPushStatus, handleUpdateCardPushStatus);
  yield* latest(fetchDevicePaymentStatusRequest, updateDevicePaymentStatus);
  yield* latest(setAppState, updatePaymentStatusOnReturn);
  yield* fork(watchEmailVerification);

  yield* latest(fetchOpenBankingInstitutions, handleFetchOpenBankingInstitutions);
  yield* latest(fetchOpenBankingAccountAuthRequest, handleFetchOpenBankingAccountAuthRequest);
}
