import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ConnectedBankAccount } from '@/state/openBanking/types';
import {
  generateNumberOfAccountsForConsentSelector,
  generateOpenBankingConnectedAccountSelector,
  openBankingConnectedAccountsSelector,
} from '../openBankingSelectors';

/** Finds the opened account by its consent and account number, because each fetch gives the accounts new keys. */
export function useConnectedAccount(key: number) {
  const [selectOpened] = useState(() => generateOpenBankingConnectedAccountSelector(key));
  const found = useSelector(selectOpened);
  const [opened] = useState(found);
  const { active = [], inactive = [] } = useSelector(openBankingConnectedAccountsSelector) ?? {};
  const isOpened = ({ consentId, accountNumber }: ConnectedBankAccount) =>
    consentId === opened?.consentId && accountNumber === opened.accountNumber;

  // Accounts without a number can look the same, so the account that still has the opened `key` comes first.
  const account = found && isOpened(found) ? found : [...active, ...inactive].find(isOpened);

  const [countSharing] = useState(() => generateNumberOfAccountsForConsentSelector(opened?.consentId));
  return { account, sharing: useSelector(countSharing) };
}
