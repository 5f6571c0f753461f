import { createReducer } from '@reduxjs/toolkit';
import { clearAppStorage } from '@/state/app/actions';
import { fetchRequiredSignatures } from '@/state/spend/actions';
import {
  clearAddressData,
  completeSignUp,
  findAddressByName,
  findAddressRequest,
  getAddressInfo,
  retrieveAddressRequest,
  setArkoseChallenge,
  setArkoseReset,
  setArkoseShouldMount,
  setArkoseToken,
  setContactData,
  setContactNumber,
  setCountryCode,
  setManualAddressDetails,
  setPersonalDetails,
  setRegistrationToken,
  setSignInToken,
  setSignUpCustomerId,
  setSignUpEmailId,
  setSocureUUID,
  setVerifyToken,
  verifyAddressRequest,
} from './actions';
import type { SignUpState } from './types';

const initialState: SignUpState = {
  customerId: 0,
  arkoseChallenge: false,
  arkoseToken: '',
  arkoseShouldMount: false,
  address: {},
};

export const signUpReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setArkoseChallenge, (state, { payload }) => {
      state.arkoseChallenge = payload;
    })
    .addCase(setArkoseToken, (state, { payload }) => {
      state.arkoseToken = payload;
      state.arkoseShouldMount = false;
    })
    .addCase(setArkoseShouldMount, (state, { payload }) => {
      state.arkoseShouldMount = payload;
    })
    .addCase(setArkoseReset, (state) => {
      state.arkoseChallenge = false;
      state.arkoseShouldMount = false;
      state.arkoseToken = '';
    })
    .addCase(setSocureUUID, (state, { payload }) => {
      state.socureUUID = payload;
    })
    .addCase(setSignUpCustomerId, (state, { payload }) => {
      state.customerId = payload;
    })
    .addCase(setSignUpEmailId, (state, { payload }) => {
      state.emailId = payload;
    })
    .addCase(setContactData, (state, { payload }) => {
      state.contactData = payload;
    })
    .addCase(setCountryCode, (state, { payload }) => {
      state.countryCode = payload;
    })
    .addCase(setContactNumber, (state, { payload }) => {
      state.contactNumber = payload;
    })
    .addCase(setPersonalDetails, (state, { payload }) => {
      state.personalDetails = payload;
    })
    .addCase(setRegistrationToken, (state, { payload }) => {
      state.registrationToken = payload;
    })
    .addCase(setVerifyToken, (state, { payload }) => {
      state.verifyToken = payload;
    })
    .addCase(setSignInToken, (state, { payload }) => {
      state.signInToken = payload;
    })
    .addCase(completeSignUp.success, (state, { payload }) => {
      state.product = payload?.product;
    })
    .addCase(fetchRequiredSignatures.success, (state, { payload }) => {
      state.agreements = payload;
    })
    .addCase(findAddressRequest.success, (state, { payload }) => {
      state.address.find = payload;
    })
    .addCase(retrieveAddressRequest.success, (state, { payload }) => {
      state.address.retrieve = payload;
    })
    .addCase(verifyAddressRequest.success, (state, { payload }) => {
      state.address.verify = payload;
    })
    .addCase(findAddressByName.success, (state, { payload }) => {
      state.findAddressItems = payload;
    })
    .addCase(getAddressInfo.success, (state, { payload }) => {
      state.addressDetails = payload;
    })
    .addCase(setManualAddressDetails, (state, { payload }) => {
      state.manualAddressDetails = payload;
    })
    .addCase(clearAddressData, (state) => {
      delete state.findAddressItems;
      delete state.addressDetails;
      delete state.manualAddressDetails;
      state.address = {};
    })
    .addCase(clearAppStorage, () => initialState);
});
