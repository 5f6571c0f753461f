import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { ConnectedBankAccount } from '@/state/openBanking/types';
import {
  generateNumberOfAccountsForConsentSelector,
  generateOpenBankingConnectedAccountSelector,
  openBankingConnectedAccountsSelector,
} from '../openBankingSelectors';

/** Each fetch numbers the accounts anew: the one that was opened is found again by what it is. */
export function useConnectedAccount(key: number) {
  const [selectOpened] = useState(() => generateOpenBankingConnectedAccountSelector(key));
  const found = useSelector(selectOpened);
  const [opened] = useState(found);
  const { active = [], inactive = [] } = useSelector(openBankingConnectedAccountsSelector) ?? {};
  const isOpened = ({ consentId, accountNumber }: ConnectedBankAccount) =>
    consentId === opened?.consentId && accountNumber === opened.accountNumber;

  // Credit cards have no number: of several that look the same it is the one that still has the key.
  const account = found && isOpened(found) ? found : [...active, ...inactive].find(isOpened);

  const [countSharing] = useState(() => generateNumberOfAccountsForConsentSelector(opened?.consentId));
  return { account, sharing: useSelector(countSharing) };
}
