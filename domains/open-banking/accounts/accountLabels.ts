import {
  type ConnectedBankAccount,
  OpenBankingAccountType,
  OpenBankingConsentStatus,
} from '@/state/openBanking/types';

const { ACTIVE, REVOKED, EXPIRED } = OpenBankingConsentStatus;

/** The key under which a screen's `messages` name a status. */
export function getStatusMessage(
  status: ConnectedBankAccount['status'],
  accountAccessExpiring?: boolean,
): 'active' | 'requiresAttention' | 'revoked' | 'expired' | 'inactive' {
  if (status === ACTIVE) return accountAccessExpiring ? 'requiresAttention' : 'active';
  if (status === REVOKED) return 'revoked';
  return status === EXPIRED ? 'expired' : 'inactive';
}

/** The key under which a screen's `messages` name a kind of account. */
export function getAccountTypeMessage(
  accountType: ConnectedBankAccount['accountType'],
): 'currentAccount' | 'savingsAccount' | 'account' {
  if (accountType === OpenBankingAccountType.CURRENT) return 'currentAccount';
  return accountType === OpenBankingAccountType.SAVINGS ? 'savingsAccount' : 'account';
}
