import { createReducer } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import { fetchRequiredSignatures, sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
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
    .addCase(setArkoseChallenge, payloadInto('arkoseChallenge'))
    .addCase(setArkoseToken, (state, { payload }) => {
      state.arkoseToken = payload;
      state.arkoseShouldMount = false;
    })
    .addCase(setArkoseShouldMount, payloadInto('arkoseShouldMount'))
    .addCase(setArkoseReset, (state) => {
      state.arkoseChallenge = false;
      state.arkoseShouldMount = false;
      state.arkoseToken = '';
    })
    .addCase(setSocureUUID, payloadInto('socureUUID'))
    .addCase(setSignUpCustomerId, payloadInto('customerId'))
    .addCase(setSignUpEmailId, payloadInto('emailId'))
    .addCase(setContactData, payloadInto('contactData'))
    .addCase(setCountryCode, payloadInto('countryCode'))
    .addCase(setContactNumber, payloadInto('contactNumber'))
    .addCase(setPersonalDetails, payloadInto('personalDetails'))
    .addCase(setRegistrationToken, payloadInto('registrationToken'))
    .addCase(setVerifyToken, payloadInto('verifyToken'))
    .addCase(setSignInToken, payloadInto('signInToken'))
    .addCase(completeSignUp.success, (state, { payload }) => {
      state.product = payload?.product;
    })
    // The old list must not be signed while the new one is being fetched.
    .addCase(fetchRequiredSignatures.start, (state) => {
      delete state.agreements;
    })
    .addCase(fetchRequiredSignatures.success, payloadInto('agreements'))
    .addCase(sendCustomerSignatureDetails.success, (state) => {
      if (state.agreements) state.agreements.agreements = [];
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
    .addCase(findAddressByName.success, payloadInto('findAddressItems'))
    .addCase(getAddressInfo.success, payloadInto('addressDetails'))
    .addCase(setManualAddressDetails, payloadInto('manualAddressDetails'))
    .addCase(clearAddressData, (state) => {
      delete state.findAddressItems;
      delete state.addressDetails;
      delete state.manualAddressDetails;
      state.address = {};
    });
});
