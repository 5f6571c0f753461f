import { createReducer } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import {
  fetchOpenBankingConnectedAccounts,
  fetchOpenBankingLinkToken,
  postOpenBankingReconfirmation,
  putOpenBankingRevokeConsent,
} from './actions';
import {
  type ConnectedBankAccount,
  OpenBankingConsentStatus,
  OpenBankingDeleteConsentStatus,
  type OpenBankingState,
} from './types';

const initialState: OpenBankingState = {};

/** A revoked account stays among the active ones until the accounts are fetched again. */
function changeConsent(
  { connectedAccounts }: OpenBankingState,
  consentId: string,
  change: Partial<ConnectedBankAccount>,
) {
  for (const account of connectedAccounts?.active ?? []) {
    if (account.consentId === consentId) Object.assign(account, change);
  }
}

export const openBankingReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(fetchOpenBankingConnectedAccounts.success, (state, { payload }) => {
      if (payload) state.connectedAccounts = payload.connectedAccounts;
    })
    .addCase(postOpenBankingReconfirmation.success, (state, { payload }) => {
      const { consentId, expirationDays } = payload;
      if (expirationDays) {
        changeConsent(state, consentId, { status: OpenBankingConsentStatus.ACTIVE, expirationDays });
      }
    })
    .addCase(putOpenBankingRevokeConsent.success, (state, { payload }) => {
      const { SUCCESS, FAILED } = OpenBankingDeleteConsentStatus;
      const { consentId, deleteConsentStatus } = payload;
      if (deleteConsentStatus === SUCCESS || deleteConsentStatus === FAILED) {
        changeConsent(state, consentId, { status: OpenBankingConsentStatus.REVOKED });
      }
    })
    .addCase(fetchOpenBankingLinkToken.success, payloadInto('openBankingLinkToken'));
});
