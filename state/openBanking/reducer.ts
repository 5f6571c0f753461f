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

/** Changes all accounts of a consent. They only move between `active` and `inactive` when they are fetched again. */
function changeConsent(
  { connectedAccounts }: OpenBankingState,
  consentId: string,
  change: Partial<ConnectedBankAccount>,
) {
  const { active = [], inactive = [] } = connectedAccounts ?? {};
  for (const account of [...active, ...inactive]) {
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
        changeConsent(state, consentId, {
          status: OpenBankingConsentStatus.ACTIVE,
          accountAccessExpiring: false,
          expirationDays,
        });
      }
    })
    .addCase(putOpenBankingRevokeConsent.success, (state, { payload }) => {
      const { consentId, deleteConsentStatus } = payload;
      if (deleteConsentStatus === OpenBankingDeleteConsentStatus.SUCCESS) {
        changeConsent(state, consentId, {
          status: OpenBankingConsentStatus.REVOKED,
          accountAccessExpiring: false,
        });
      }
    })
    .addCase(fetchOpenBankingLinkToken.success, payloadInto('openBankingLinkToken'));
});
