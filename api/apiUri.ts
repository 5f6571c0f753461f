/** The back end's paths, by area. "{name}" is filled with `fillPath`. */
export const API_URI = {
  AGREEMENTS: {
    AGREEMENT_LATEST_VERSION: '/customer-api/agreement/{agreementTypeURL}/latest',
    AGREEMENT_SIGNED_ANY: '/customer-api/agreement/signature/{agreementTypeURI}/signed',
    SEND_SIGNATURE: '/customer-api/agreement/signature',
    REQUIRES_SIGNATURE: '/customer-api/v2/agreements/requires-signature',
  },
  AUTH: {
    SIGNIN: '/customer-api/auth0/signin',
    RENEW_TOKEN: '/customer-api/auth0/renew-accesstoken',
    DEVICE_TOKEN: '/customer-api/device/token',
    SEND_DEVICE_OTP: '/customer-api/auth0/resendotp/{deviceGuid}',
  },
  CARD: {
    SAVE: '/customer-api/v2/cards/save',
    VERIFY_DEVICE: '/customer-api/v2/cards/save/device-verify',
  },
  CUSTOMER: {
    DETAIL: '/customer-api/customer-detail',
    LIMIT_BUILDER: '/customer-api/limit-builder',
    GET_REFEREES: '/customer-api/referrals/referees',
  },
  META: {
    PROMO_INFO: '/customer-api/v2/meta/promo-info',
  },
  ONBOARDING: {
    ADDRESS: {
      FIND: '/customer-api/address/find',
      RETRIEVE: '/customer-api/address/retrieve',
      VERIFY: '/customer-api/address/verify',
    },
  },
  OPEN_BANKING: {
    CALLBACK: '/customer-api/openbanking/callback',
    LINK: '/customer-api/openbanking/link',
    TOKEN: '/customer-api/openbanking/token',
    FETCH_INSTITUTIONS: '/customer-api/openbanking/institutions',
    FETCH_ACCOUNT_AUTH: '/customer-api/openbanking/account-auth-request',
    FETCH_CONNECTED_ACCOUNTS: '/customer-api/openbanking/connected-accounts',
    RECONFIRMATION: '/customer-api/openbanking/reconfirmation',
    REVOKE_CONSENT: '/customer-api/openbanking/revoke-consent',
  },
  REGISTRATION: {
    SIGNUP: '/customer-api/auth0/signup',
    SEND_OTP: '/customer-api/sendotp',
    VERIFY_OTP: '/customer-api/verifyotp',
    REGISTER: '/customer-api/register',
    /** Below the address-lookup service's own base URL. */
    POSTCODE_FIND: '/Capture/Interactive/Find/v1.00/json3.ws',
    POSTCODE_RETRIEVE: '/Capture/Interactive/Retrieve/v1.00/json3.ws',
    VERIFY_TOKEN: '/customer-api/verifytoken/{token}',
    VERIFY_TOKEN_AND_AUTH: '/customer-api/verifytoken/{token}?signIn=1',
    SUBMIT_CUSTOMER: '/customer-api/submitcustomer/{token}',
    COMPLETE_ONBOARDING: '/customer-api/complete-onboarding/{customerId}',
  },
  PROFILE: {
    UPDATE_PERSONAL_DETAILS: '/customer-api/customers/self-update',
    GET_CUSTOMER_PERMISSIONS: '/customer-api/customers/self-update/permissions',
    SEND_OTP: '/customer-api/auth0/otp',
  },
  SETTINGS: {
    USER_SETTINGS: '/customer-api/v3/setting',
  },
  RETAILERS: {
    SHOP_AGAIN: '/customer-api/retailers/shopagain',
    RECOMMENDATIONS: '/customer-api/v2/customers/retailers/recommendations',
    DYNAMIC_GROUPS: '/customer-api/retailers/dynamic-groups',
  },
  SPEND: {
    PAY_NOW_3DS: '/customer-api/v3/pay-now',
    PAY_NOW_3DS_VERIFY_DEVICE: '/customer-api/payment-service/v1/pay-now/three-ds/device-verify',
    PAY_NOW_MULTI: '/customer-api/payment-service/v1/multi-pay',
    PAY_NOW_V1: '/customer-api/pay-now',
    FETCH_DECLINES: '/customer-api/v1/customers/purchases/declines',
  },
} as const;
