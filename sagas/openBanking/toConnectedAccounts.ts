import {
  type ConnectedBankAccount,
  type ConnectedBankAccounts,
  OpenBankingConsentStatus,
} from '@/state/openBanking/types';

export type BankAccountAnswer = Omit<ConnectedBankAccount, 'key'>;

/**
 * The accounts that can be used, and the others. Each keeps its place in the answer as its key. A sort code has six
 * digits, in pairs; the US has nine, as they are.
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
