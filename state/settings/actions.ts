import { createAction } from '@reduxjs/toolkit';
import type { CardPushStatus, DevicePaymentStatus } from '@/platform/deviceWalletTypes';
import type { UserSettingType } from '@/shared/domain/account';
import { createApiAction } from '@/shared/store/apiAction';
import type {
  BiometricsSettings,
  CustomerPermissions,
  OpenBankingAccountAuth,
  OpenBankingInstitution,
  OpenBankingInstitutions,
  PersonalDetailsUpdate,
  SecureAction,
  UserSetting,
  UserSettingUpdate,
} from './types';

// Settings that the back end keeps

export const fetchAllUserSettings = createApiAction<void, UserSetting[]>('@SETTINGS/FETCH_ALL_USER_SETTINGS');
export const updateUserSetting = createApiAction<UserSettingUpdate, UserSetting>(
  '@SETTINGS/UPDATE_USER_SETTINGS',
);
/** Saves one value for several settings. For each of them, a success or error of `updateUserSetting` follows. */
export const updateMultipleUserSettings = createApiAction<
  Omit<UserSettingUpdate, 'settingName'> & { settingNames: UserSettingType[] }
>('@SETTINGS/UPDATE_MULTIPLE_USER_SETTINGS');
/** The setting comes as a success of `updateUserSetting`. */
export const fetchUserSetting = createApiAction<UserSettingType>('@SETTINGS/FETCH_USER_SETTING');
/** For a setting that may or may not have been saved: it has to be fetched again. */
export const forgetUserSetting = createAction<UserSettingType>('@SETTINGS/FORGET_USER_SETTING');

// Profile

export const fetchCustomerPermissions = createApiAction<{ emailId: string }, CustomerPermissions[]>(
  '@SETTINGS/FETCH_CUSTOMER_PERMISSIONS',
);
export const updatePersonalDetails = createApiAction<PersonalDetailsUpdate>(
  '@SETTINGS/UPDATE_PERSONAL_DETAILS',
);
export const editValidatePhone = createApiAction<{
  contactNumber: string;
  email: string;
  silent: boolean;
  isResend: boolean;
}>('@SETTINGS/VALIDATE_PHONE');
/** The error says in `additionalData.isWrongOTP` whether the code was wrong. */
export const editVerifyOtp = createApiAction<{
  customerId?: number;
  contactNumber: string;
  email: string;
  otp: string;
  silent: boolean;
}>('@SETTINGS/VERIFY_OTP');

// Card and device wallet

export const setShowVarboCard = createAction<boolean>('@SETTINGS/SET_SHOW_VARBO_CARD');
export const setAddDebitCard = createAction<boolean>('@SETTINGS/SET_ADD_DEBIT_CARD');
export const setIsVarboAnywherePage = createAction<boolean>('@SETTINGS/IS_VARBO_ANYWHERE_PAGE');
export const setPushProvisionSplashScreen = createAction<boolean>(
  '@SETTINGS/SET_PUSH_PROVISION_SPLASH_SCREEN',
);
/** The status comes with `setCardPushStatus`. */
export const updateCardPushStatus = createApiAction('@SETTINGS/UPDATE_CARD_PUSH_STATUS');
export const setCardPushStatus = createAction<CardPushStatus>('@SETTINGS/SET_CARD_PUSH_STATUS');
export const fetchDevicePaymentStatusRequest = createAction('@SETTINGS/FETCH_DEVICE_PAYMENT_STATUS_REQUEST');
export const fetchDevicePaymentStatusSuccess = createAction<DevicePaymentStatus | null>(
  '@SETTINGS/FETCH_DEVICE_PAYMENT_STATUS_SUCCESS',
);
export const fetchDevicePaymentStatusError = createAction<{
  message?: string;
  /** The wallet's own error code. */
  statusCode?: string | number;
}>('@SETTINGS/FETCH_DEVICE_PAYMENT_STATUS_ERROR');

// Biometrics

export const fetchBiometricsSettings = createApiAction<void, BiometricsSettings>(
  '@SETTINGS/FETCH_BIOMETRICS_SETTINGS',
);
export const toggleSecureAction = createApiAction<SecureAction, SecureAction>(
  '@SETTINGS/TOGGLE_SECURE_ACTION',
);

// Linking a bank

export const fetchOpenBankingInstitutions = createApiAction<void, OpenBankingInstitutions>(
  '@CUSTOMER/FETCH_OPEN_BANKING_INSTITUTIONS',
);
export const fetchOpenBankingAccountAuthRequest = createApiAction<
  OpenBankingInstitution['id'],
  OpenBankingAccountAuth
>('@CUSTOMER/FETCH_OPEN_BANKING_ACCOUNT_AUTH_REQUEST');
