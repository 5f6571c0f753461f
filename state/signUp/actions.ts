import { createAction } from '@reduxjs/toolkit';
import type { CountryCode } from '@/shared/domain/country';
import { createApiAction } from '@/shared/store/apiAction';
import type {
  AddressCandidate,
  AddressFindAnswer,
  AddressQuery,
  AddressToVerify,
  ApplicationResponse,
  ContactData,
  LookupAddress,
  LoqateFindItem,
  LoqateRetrieveItem,
  ManualAddress,
  PersonalDetailsPayload,
  RegisterResponse,
  SendOtpPayload,
  SignUpCredentials,
  SignUpResponse,
  VerifyOtpPayload,
} from './types';

// Bot challenge and device risk

export const setArkoseChallenge = createAction<boolean>('@SIGN_UP/SET_ARKOSE_CHALLENGE');
/** An empty text takes the token away. */
export const setArkoseToken = createAction<string>('@SIGN_UP/SET_ARKOSE_TOKEN');
export const setArkoseShouldMount = createAction<boolean>('@SIGN_UP/SET_ARKOSE_SHOULD_MOUNT');
export const setArkoseReset = createAction('@SIGN_UP/SET_ARKOSE_RESET');
export const setSocureUUID = createAction<string>('@SIGN_UP/SET_SOCURE_UUID');

// What one step hands to the next

export const setSignUpCustomerId = createAction<number>('@SIGN_UP/SET_SIGNUP_CUSTOMER_ID');
export const setSignUpEmailId = createAction<string>('@SIGN_UP/SET_SIGNUP_EMAIL_ID');
export const setContactData = createAction<ContactData | undefined>('@SIGN_UP/SET_CONTACT_DATA');
export const setCountryCode = createAction<string>('@SIGN_UP/SET_COUNTRY_CODE');
export const setContactNumber = createAction<string>('@SIGN_UP/SET_CONTACT_NUMBER');
export const setPersonalDetails = createAction<PersonalDetailsPayload>('@SIGN_UP/SET_PERSONAL_DETAILS');
export const setRegistrationToken = createAction<string>('@SIGN_UP/SET_REGISTRATION_TOKEN');
export const setVerifyToken = createAction<string>('@SIGN_UP/SET_VERIFY_TOKEN');
export const setSignInToken = createAction<string>('@SIGN_UP/SET_SIGNIN_TOKEN');

// The steps

export const registerEmail = createApiAction<SignUpCredentials, Omit<SignUpResponse, 'refreshToken'>>(
  '@SIGN_UP/REGISTER_EMAIL',
);
export const validatePhone = createApiAction<SendOtpPayload>('@SIGN_UP/VALIDATE_PHONE');
/** The error says in `additionalData.isWrongOTP` whether the code was wrong. */
export const verifyOtp = createApiAction<VerifyOtpPayload>('@SIGN_UP/VERIFY_OTP');
export const sendPersonalDetails = createApiAction<PersonalDetailsPayload>('@SIGN_UP/SEND_PERSONAL_DETAILS');
/** Sends the stored details. The number goes from its field to the vault: the app never holds it. */
export const sendSocialSecurityNumber = createApiAction('@SIGN_UP/SEND_SOCIAL_SECURITY_NUMBER');
export const completeSignUp = createApiAction<RegisterResponse, ApplicationResponse | undefined>(
  '@SIGN_UP/COMPLETE_SIGN_UP',
);
export const fetchOnboardingAgreements = createApiAction<void, { agreementRequired: boolean }>(
  '@SIGN_UP/FETCH_ONBOARDING_AGREEMENTS',
);
export const beforeOnboarding = createApiAction('@SIGN_UP/BEFORE_ONBOARDING');
export const resetPasswordRequest = createApiAction<{ email: string }>('@SIGN_UP/RESET_PASSWORD');

// Address

export const findAddressRequest = createApiAction<AddressQuery, AddressFindAnswer>('@SIGN_UP/FIND_ADDRESS');
export const retrieveAddressRequest = createApiAction<Pick<AddressCandidate, 'id'>, LookupAddress>(
  '@SIGN_UP/RETRIEVE_ADDRESS',
);
/** The success carries nothing when there is nothing to choose from. */
export const verifyAddressRequest = createApiAction<AddressToVerify, LookupAddress[] | undefined>(
  '@SIGN_UP/VERIFY_ADDRESS',
);
export const setManualAddressDetails = createAction<ManualAddress>('@SIGN_UP/SET_MANUAL_ADDRESS_DETAILS');
export const clearAddressData = createAction('@SIGN_UP/CLEAR_ADDRESS_DATA');

/** Like `getAddressInfo`, this asks the address-lookup service directly, and not through the back end. */
export const findAddressByName = createApiAction<
  { text: string; appCountry?: CountryCode; container?: string },
  LoqateFindItem[]
>('@SIGN_UP/FIND_ADDRESS_BY_NAME');
export const getAddressInfo = createApiAction<LoqateFindItem['Id'], LoqateRetrieveItem>(
  '@SIGN_UP/GET_ADDRESS_INFO',
);
