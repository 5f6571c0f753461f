import type { UnknownAction } from '@reduxjs/toolkit';
import {
  fetchOpenBankingConnectedAccounts,
  postOpenBankingReconfirmation,
  putOpenBankingRevokeConsent,
} from './actions';
import { openBankingReducer } from './reducer';
import type { ConnectedBankAccount, OpenBankingDeleteConsentStatus } from './types';

const account = (key: number, consentId: string): ConnectedBankAccount => ({
  key,
  consentId,
  status: 'Active',
  accountAccessExpiring: true,
  accountType: 'CURRENT',
  institutionName: 'Bank',
  accountNumber: '12345678',
  connectedDate: '2026-01-01',
  expirationDays: 3,
});
const connected = fetchOpenBankingConnectedAccounts.success({
  connectedAccounts: { active: [account(0, 'a'), account(1, 'b'), account(2, 'a')], inactive: [] },
});
const stateAfter = (...actions: UnknownAction[]) =>
  [connected, ...actions].reduce(openBankingReducer, undefined);
const active = (action: UnknownAction) => stateAfter(action)?.connectedAccounts?.active ?? [];

test('a confirmed consent runs longer for all of its accounts', () => {
  const confirmed = (expirationDays?: number) =>
    active(postOpenBankingReconfirmation.success({ consentId: 'a', expirationDays })).map(
      (each) => each.expirationDays,
    );
  expect(confirmed(90)).toEqual([90, 3, 90]);
  expect(confirmed(0)).toEqual([3, 3, 3]);
  expect(confirmed()).toEqual([3, 3, 3]);
});

test.each<[OpenBankingDeleteConsentStatus | undefined, string[]]>([
  ['SUCCESS', ['Revoked', 'Active', 'Revoked']],
  ['FAILED', ['Active', 'Active', 'Active']],
  [undefined, ['Active', 'Active', 'Active']],
])('a consent whose withdrawal ended with %s leaves its accounts as %j', (deleteConsentStatus, statuses) => {
  const revoked = putOpenBankingRevokeConsent.success({ consentId: 'a', deleteConsentStatus });
  expect(active(revoked).map(({ status }) => status)).toEqual(statuses);
});
