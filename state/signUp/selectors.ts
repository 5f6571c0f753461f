import type { RootState } from '@/state/rootState';

export const signUpArkoseChallengeSelector = (state: RootState) => state.signUp.arkoseChallenge;
export const signUpArkoseTokenSelector = (state: RootState) => state.signUp.arkoseToken;
export const signUpArkoseShouldMountSelector = (state: RootState) => state.signUp.arkoseShouldMount;
export const signUpSocureUUIDSelector = (state: RootState) => state.signUp.socureUUID;
export const signUpCustomerIdSelector = (state: RootState) => state.signUp.customerId;
export const signUpVerifyTokenSelector = (state: RootState) => state.signUp.verifyToken;
export const signUpCountryCodeSelector = (state: RootState) => state.signUp.countryCode;
export const signUpContactNumberSelector = (state: RootState) => state.signUp.contactNumber;
export const signUpContactDataSelector = (state: RootState) => state.signUp.contactData;
export const signUpPersonalDetailsSelector = (state: RootState) => state.signUp.personalDetails;
export const signUpProductSelector = (state: RootState) => state.signUp.product;
export const signUpAgreementsSelector = (state: RootState) => state.signUp.agreements;

export const signUpAddressDetailsSelector = (state: RootState) => state.signUp.addressDetails;
export const signUpManualAddressDetailsSelector = (state: RootState) => state.signUp.manualAddressDetails;
export const signUpAddressSelector = (state: RootState) => state.signUp.address;
export const signUpAddressFindSelector = (state: RootState) => state.signUp.address.find;
export const signUpAddressRetrieveSelector = (state: RootState) => state.signUp.address.retrieve;
export const signUpAddressVerifySelector = (state: RootState) => state.signUp.address.verify;
