import type { ConnectedBankAccount } from '@/state/openBanking/types';
import type { RootState } from '@/state/rootState';
import {
  generateNumberOfAccountsForConsentSelector,
  generateOpenBankingConnectedAccountSelector,
} from './openBankingSelectors';

const account = (key: number, consentId: string) => ({ key, consentId }) as ConnectedBankAccount;
const stateWith = (openBanking: RootState['openBanking']) => ({ openBanking }) as RootState;

const empty = stateWith({});
const connected = stateWith({
  connectedAccounts: { active: [account(0, 'a'), account(2, 'a')], inactive: [account(1, 'a')] },
});

test('an account is found by its key, whether it is active or inactive', () => {
  const find = (key: number, state = connected) => generateOpenBankingConnectedAccountSelector(key)(state);
  expect([0, 1, 2, 3].map((key) => find(key)?.key)).toEqual([0, 1, 2, undefined]);
  expect(find(0, empty)).toBeUndefined();
});

test('only active accounts are counted for a consent', () => {
  const count = (consentId: string | undefined, state = connected) =>
    generateNumberOfAccountsForConsentSelector(consentId)(state);
  expect([count('a'), count('b'), count(undefined), count('a', empty)]).toEqual([2, 0, 0, 0]);
});
