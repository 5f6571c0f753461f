import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { contentInto, payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import {
  fetchAgreement,
  fetchHasSignedAnyRca,
  fetchLatestLoanAgreementVersion,
  fetchLatestRCAAgreementVersion,
  fetchRCAAgreement,
  fetchUSLoanAgreement,
  sendCustomerSignatureDetails,
  setLoanAgreementAccepted,
} from './actions';
import type { AgreementsState } from './types';

export const agreementsState: AgreementsState = {
  latestRCAAgreement: null,
  rcaAgreement: null,
  latestLoanAgreement: null,
  usLoanAgreement: null,
  loanAgreementAccepted: false,
  customerHasSignedAnyRCA: false,
};

export function addAgreementsCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(fetchHasSignedAnyRca.success, (state, { payload }) => {
      if (payload) state.customerHasSignedAnyRCA = payload.signed;
    })
    .addCase(sendCustomerSignatureDetails.success, (state) => {
      state.customerHasSignedAnyRCA = true;
    })
    // The old document must not be shown while another one is being fetched.
    .addCase(fetchRCAAgreement.start, (state) => {
      state.rcaAgreement = null;
    })
    .addCase(fetchAgreement.start, (state) => {
      state.rcaAgreement = null;
    })
    .addCase(fetchUSLoanAgreement.start, (state) => {
      state.usLoanAgreement = null;
    })
    .addCase(fetchRCAAgreement.success, contentInto('rcaAgreement'))
    .addCase(fetchAgreement.success, contentInto('rcaAgreement'))
    .addCase(fetchLatestRCAAgreementVersion.success, contentInto('latestRCAAgreement'))
    .addCase(fetchUSLoanAgreement.success, contentInto('usLoanAgreement'))
    .addCase(fetchLatestLoanAgreementVersion.success, contentInto('latestLoanAgreement'))
    .addCase(setLoanAgreementAccepted, payloadInto('loanAgreementAccepted'));
}
