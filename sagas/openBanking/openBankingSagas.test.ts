import { Linking, Platform } from 'react-native';
import { settings } from '@/app/config/settings';
import { fetchCustomerDetails } from '@/state/customer/actions';
import {
  fetchOpenBankingConnectedAccounts,
  fetchOpenBankingLinkToken,
  postOpenBankingCallback,
  postOpenBankingReconfirmation,
  postOpenBankingToken,
  putOpenBankingRevokeConsent,
} from '@/state/openBanking/actions';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchOpenBankingSagas } from './openBankingSagas';
import { toConnectedAccounts } from './toConnectedAccounts';

const openUrl = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {});

/** A customer of the local back end uses the app. */
function openApp(email: string) {
  const app = startSagas([watchOpenBankingSagas, watchCustomerSagas], signInAs(email));
  const readAccounts = async () => {
    await app.carryOut(fetchOpenBankingConnectedAccounts.start(), fetchOpenBankingConnectedAccounts);
    return app.getState().openBanking.connectedAccounts;
  };
  return { ...app, readAccounts };
}

test('a consent is confirmed at the bank where the bank asks for it, and can be revoked', async () => {
  const app = openApp('amelia@varbo.example');
  const { active = [] } = (await app.readAccounts()) ?? {};
  for (const { consentId } of active) {
    await app.carryOut(postOpenBankingReconfirmation.start({ consentId }), postOpenBankingReconfirmation);
  }
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('/bank/confirmation'));
  expect(openUrl.mock.calls.length).toBeLessThan(active.length);

  const consentId = active[0]?.consentId ?? '';
  await app.carryOut(putOpenBankingRevokeConsent.start({ consentId }), putOpenBankingRevokeConsent);
  const left = await app.readAccounts();
  expect(left?.active.some((account) => account.consentId === consentId)).toBe(false);
});

test.each([
  ['ios', { redirectUri: settings.app.OPEN_BANKING_REDIRECT_URI }],
  ['android', { androidPackageName: 'com.payvarbo.app' }],
] as const)('on %s the linked bank finds its way back, and the account is there', async (os, wayBack) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const app = openApp('olivia@varbo.example');
  await app.carryOut(fetchOpenBankingLinkToken.start(), fetchOpenBankingLinkToken);
  expect(app.requests[0]?.body).toEqual(wayBack);
  expect(app.getState().openBanking.openBankingLinkToken).toBeTruthy();

  await app.carryOut(postOpenBankingToken.start({ token: 'public-token' }), fetchCustomerDetails);
  expect(app.getState().customer.customerDetails?.openBankingConnected).toBe(true);
  expect((await app.readAccounts())?.active).toHaveLength(1);
  platform.restore();
});

test('a callback that the bank did not send is refused, without a toast', async () => {
  const app = openApp('ben@varbo.example');
  app.dispatch(postOpenBankingCallback.start({ consentToken: 'forged', userUuid: 'user-1002' }));
  const { payload } = await app.until(postOpenBankingCallback.error);
  expect(payload).toMatchObject({ statusCode: 403, silent: true });
});

test('accounts keep their place in the answer and show their sort code in pairs', () => {
  const account = {
    consentId: 'c1',
    accountAccessExpiring: false,
    accountType: 'CURRENT',
    institutionName: 'Harbour Mutual',
    accountNumber: '12345678',
    connectedDate: '2031-01-01',
    expirationDays: 80,
  } as const;
  const accounts = toConnectedAccounts([
    { ...account, status: 'Expired', sortCode: '12-34-56' },
    { ...account, status: 'Active', sortCode: '123456' },
    { ...account, status: 'Revoked' },
  ]);
  const shown = (list: typeof accounts.active) => list.map(({ key, sortCode }) => [key, sortCode]);
  expect(shown(accounts.active)).toEqual([[1, '12-34-56']]);
  expect(shown(accounts.inactive)).toEqual([
    [0, '12-34-56'],
    [2, undefined],
  ]);
});
