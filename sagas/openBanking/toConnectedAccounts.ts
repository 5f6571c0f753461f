import {
  type ConnectedBankAccount,
  type ConnectedBankAccounts,
  OpenBankingConsentStatus,
} from '@/state/openBanking/types';

export type BankAccountAnswer = Omit<ConnectedBankAccount, 'key'>;

/**
 * Separates the accounts that can be used from the others. Their `key` is their place in the answer. A sort code of six
 * digits is shown in pairs. American codes have nine digits, and stay as they are.
 */
export function toConnectedAccounts(answer: BankAccountAnswer[]): ConnectedBankAccounts {
  const accounts = answer.map((account, key) => ({
    ...account,
    key,
    sortCode: account.sortCode?.replace(/^(\d{2})(\d{2})(\d{2})$/, '$1-$2-$3'),
  }));
  const isActive = ({ status }: ConnectedBankAccount) => status === OpenBankingConsentStatus.ACTIVE;
  return {
    active: accounts.filter(isActive),
    inactive: accounts.filter((account) => !isActive(account)),
  };
}
