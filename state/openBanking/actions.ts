import { createApiAction } from '@/shared/store/apiAction';
import type { ConnectedBankAccount, ConnectedBankAccounts, OpenBankingDeleteConsentStatus } from './types';

type Consent = Pick<ConnectedBankAccount, 'consentId'>;

export const fetchOpenBankingConnectedAccounts = createApiAction<
  void,
  { connectedAccounts: ConnectedBankAccounts } | undefined
>('@OPEN_BANKING/FETCH_CONNECTED_ACCOUNTS');
export const postOpenBankingReconfirmation = createApiAction<Consent, Consent & { expirationDays?: number }>(
  '@OPEN_BANKING/POST_RECONFIRMATION',
);
export const putOpenBankingRevokeConsent = createApiAction<
  Consent,
  Consent & { deleteConsentStatus?: OpenBankingDeleteConsentStatus }
>('@OPEN_BANKING/POST_REVOKE_CONSENT');

export const fetchOpenBankingLinkToken = createApiAction<void, string>(
  '@OPEN_BANKING/FETCH_OPEN_BANKING_LINK_TOKEN',
);
/** Carries the public token that the bank-linking SDK ended with. */
export const postOpenBankingToken = createApiAction<{ token: string }>('@CUSTOMER/POST_OPEN_BANKING_TOKEN');
/** Carries what the bank's redirect brought back. */
export const postOpenBankingCallback = createApiAction<{
  consentToken?: string;
  userUuid?: string;
  institution?: string;
}>('@OPEN_BANKING/POST_OPEN_BANKING_CALLBACK');
