import { Linking, Platform } from 'react-native';
import { signInAtBank } from '@/sandbox/banks/linkingRoutes';
import { settings } from '@/shared/config/settings';
import { setAppState } from '@/state/app/actions';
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
  const visit = signInAs(email);
  const app = startSagas([watchOpenBankingSagas, watchCustomerSagas], visit);
  const readAccounts = async () => {
    await app.carryOut(fetchOpenBankingConnectedAccounts.start(), fetchOpenBankingConnectedAccounts);
    return app.getState().openBanking.connectedAccounts;
  };
  return { ...app, readAccounts, sandbox: visit.sandbox };
}

/** The customer goes to the bank's page, says yes or no there, and comes back. */
async function answerAtBank(app: ReturnType<typeof openApp>, url: string, agreed: boolean) {
  app.dispatch(setAppState('background'));
  const body = JSON.stringify({ agreed });
  await app.sandbox.handle({ method: 'POST', url, headers: { 'content-type': 'application/json' }, body });
  app.dispatch(setAppState('active'));
}

const renewal = [
  postOpenBankingReconfirmation.start({ consentId: 'consent-1001-2' }),
  postOpenBankingReconfirmation,
] as const;
const revocation = [
  putOpenBankingRevokeConsent.start({ consentId: 'consent-1001-2' }),
  putOpenBankingRevokeConsent,
] as const;

test.each([
  [true, 90],
  [false, 6],
])('after a visit to the bank (agreed: %s) all accounts are up to date', async (agreed, days) => {
  const app = openApp('amelia@varbo.example');
  openUrl.mockImplementationOnce((url) => answerAtBank(app, url, agreed));
  await app.carryOut(...renewal);
  const { active = [] } = app.getState().openBanking.connectedAccounts ?? {};
  expect(active.map(({ expirationDays }) => expirationDays)).toEqual([70, days, days, days]);
  expect(app.getState().customer.customerDetails?.openBankingAccountAccessExpiring).toBe(!agreed);
});

test('a consent is renewed even if the customer takes a minute to let the browser open the bank’s page', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const app = openApp('amelia@varbo.example');
  openUrl.mockImplementationOnce(async (url) => {
    await jest.advanceTimersByTimeAsync(60_000);
    setTimeout(() => answerAtBank(app, url, true));
  });
  await app.carryOut(...renewal);
  expect(app.getState().openBanking.connectedAccounts?.active[1]?.expirationDays).toBe(90);
  jest.useRealTimers();
});

test('the accounts tell whether a consent was revoked, even if the answer got lost', async () => {
  const app = openApp('amelia@varbo.example');
  await app.readAccounts();
  const status = () => app.getState().openBanking.connectedAccounts?.active[1]?.status;

  app.sandbox.state.faults.push({
    call: 'PUT /customer-api/openbanking/revoke-consent',
    status: 500,
    times: 1,
  });
  app.dispatch(revocation[0]);
  await app.until(putOpenBankingRevokeConsent.error);
  expect(status()).toBe('Active');

  const body = { deleteConsentStatus: 'FAILED' };
  app.sandbox.state.faults.push({
    call: 'PUT /customer-api/openbanking/revoke-consent',
    status: 200,
    body,
    times: 1,
  });
  app.actions.length = 0;
  app.dispatch(revocation[0]);
  expect((await app.until(putOpenBankingRevokeConsent.error)).payload).toMatchObject({
    cause: 'The consent was not revoked',
  });
  expect(status()).toBe('Active');

  app.sandbox.state.faults.push({
    call: 'PUT /customer-api/openbanking/revoke-consent',
    loseAnswer: true,
    times: 1,
  });
  await app.carryOut(...revocation);
  expect(app.getState().openBanking.connectedAccounts?.active).toHaveLength(1);
});

test.each([
  ['ios', { redirectUri: settings.app.OPEN_BANKING_REDIRECT_URI }],
  ['android', { androidPackageName: 'com.payvarbo.app' }],
] as const)('on %s the bank can lead back to the app, and its account is connected', async (os, wayBack) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const app = openApp('olivia@varbo.example');
  await app.carryOut(fetchOpenBankingLinkToken.start(), fetchOpenBankingLinkToken);
  expect(app.requests[0]?.body).toEqual(wayBack);
  const { openBankingLinkToken } = app.getState().openBanking;
  expect(openBankingLinkToken).toBeTruthy();

  const token = signInAtBank(app.sandbox.state, openBankingLinkToken, 'harbour-mutual');
  await app.carryOut(postOpenBankingToken.start({ token }), fetchCustomerDetails);
  expect(app.getState().customer.customerDetails?.openBankingConnected).toBe(true);
  expect((await app.readAccounts())?.active).toHaveLength(1);
  platform.restore();
});

// The back end never answers here. One more account than before shows that it has taken the consent.
test.each([
  [0, 1, 'in the open app', postOpenBankingCallback.success],
  [2, 3, 'in the open app', postOpenBankingCallback.success],
  [2, 2, 'in the open app', postOpenBankingCallback.error],
  [2, 3, 'that starts the app', postOpenBankingCallback.success],
])('accounts (%i, then %i) tell if a return from the bank %s worked', async (before, after, when, end) => {
  const lists = [before, after].map((count) => Array(count).fill({ status: 'Active' }));
  const app = startSagas([watchOpenBankingSagas, watchCustomerSagas], {
    answers: {
      'GET /customer-api/openbanking/connected-accounts': () => ({ data: { accounts: lists.shift() } }),
      'GET /customer-api/customer': { data: { data: {} } },
      'POST /customer-api/openbanking/callback': 'no answer',
    },
  });
  if (when === 'in the open app') {
    await app.carryOut(fetchOpenBankingConnectedAccounts.start(), fetchOpenBankingConnectedAccounts);
  }
  app.dispatch(postOpenBankingCallback.start({ consentToken: `of ${before} and ${after}, ${when}` }));
  await app.until(end);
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
