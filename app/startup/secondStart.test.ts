import type { UnknownAction } from '@reduxjs/toolkit';
import { client, vgsClient } from '@/api/clients';
import { renewing } from '@/api/renewing';
import { openPages, shownPages } from '@/platform/sdkPages/sdkPages';
import { attempt } from '@/sagas/attempt';
import { bodyOf } from '@/sagas/bodyOf';
import { submitToVault } from '@/sagas/submitToVault';
import { toast } from '@/shared/device/toast';
import { every, latest } from '@/shared/store/operations';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { appStartAuth, checkPasscode, renewTokenRequest } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import { appInitialisation } from '@/state/init';
import { payEarly } from '@/state/spend/payNow/actions';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import type { GivenAnswers, SentRequest } from '@/testing/backEndAnswers';
import {
  answerAsUsual,
  CUSTOMER,
  RENEWAL,
  secrets,
  settled,
  startSession,
  storeSession,
} from '@/testing/session';
import { watchInitSagas } from './initSagas';

jest.mock('@/platform/keyStore');
jest.spyOn(toast, 'error').mockImplementation();
const refusal = { status: 401, ok: false, text: async () => '' } as Response;
jest.spyOn(globalThis, 'fetch').mockResolvedValue(refusal);

const askForStatements = attempt(fetchAnnualStatements, () => bodyOf(client.get('/statements')));
const pay = () => submitToVault({ path: '/pay', record: {}, fields: [] });

/** Opens the app for a customer with a passcode. Tests then start it anew with the same store, as Android may do. */
async function openApp(answers: GivenAnswers = {}) {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const app = startSession(
    // The customer's token has run out.
    { answers: { 'GET /statements': () => settled().then(() => refusal), ...answers } },
    watchInitSagas,
    () => latest(fetchAnnualStatements, askForStatements),
    () => every(payEarly, pay),
  );
  /** Dispatches the actions, and waits for all that they lead to. */
  const follow = async (...actions: UnknownAction[]) => {
    for (const action of actions) app.dispatch(action);
    for (let round = 0; round < 5; round += 1) await settled();
  };
  const phone = {
    ...app,
    follow,
    router: () => app.getState().auth.activeRouter,
    /** Lets the app choose its first screen, as it does once the services are ready. */
    choose: () => follow(fetchFeatureFlags.success({}), appStartAuth()),
    unlock: () => follow(checkPasscode.start({ passcodeAttempt: '0123', attemptNumber: 1 })),
  };
  await phone.choose();
  await phone.unlock();
  return phone;
}

const startAnew = appInitialisation.start();

test('after the app has started anew, nothing of its last start covers the lock or gets past it', async () => {
  const { dispatch, getState, router, choose, unlock } = await openApp();
  expect(router()).toBe('APP');
  openPages(() => ({}) as never);
  dispatch(globalLoaderRequest(true));
  dispatch(fetchAnnualStatements.start());

  dispatch(startAnew);
  expect([router(), shownPages(), getState().globalLoader.globalLoader]).toEqual([undefined, null, false]);
  await choose();
  expect(router()).toBe('AWAITING_REAUTH');
  await unlock();
  expect(router()).toBe('APP');
});

test.each<[string, (phone: Awaited<ReturnType<typeof openApp>>) => unknown]>([
  ['the wallet', ({ store }) => renewing(store, () => vgsClient.get('/statements')).catch(() => {})],
  ['the vault', ({ dispatch }) => dispatch(payEarly({} as never))],
  ['the app itself', ({ dispatch }) => dispatch(fetchAnnualStatements.start())],
])('while the app is locked, a refused call by %s renews no token', async (_, ask) => {
  const phone = await openApp();
  phone.dispatch(startAnew);
  await phone.choose();
  phone.actions.length = 0;
  ask(phone);
  await phone.follow();
  expect(phone.actions).not.toContainEqual(renewTokenRequest.start());
  expect(phone.router()).toBe('AWAITING_REAUTH');
});

test.each([RENEWAL, CUSTOMER])(
  'if the app starts anew before the answer to %s, the lock holds until the passcode is entered again',
  async (awaited) => {
    const { promise, resolve } = Promise.withResolvers<void>();
    const answers = { [awaited]: (request: SentRequest) => promise.then(() => answerAsUsual(request)) };
    const { dispatch, getState, choose, unlock } = await openApp(answers);
    dispatch(startAnew);
    resolve();
    await choose();
    const { activeRouter, token, restoreError } = getState().auth;
    expect([activeRouter, token, restoreError]).toEqual(['AWAITING_REAUTH', undefined, undefined]);
    await unlock();
    expect(getState().auth.activeRouter).toBe('APP');
  },
);

test('a call that waits for a new token when the app starts anew ends no session and shows no error', async () => {
  const renewals = [answerAsUsual, () => new Promise<never>(() => {})];
  const { dispatch, getState, follow, router, choose } = await openApp({
    [RENEWAL]: (request) => renewals.shift()?.(request) ?? {},
  });
  await follow(fetchAnnualStatements.start());
  expect(renewals).toEqual([]);
  dispatch(startAnew);
  await choose();
  expect(getState().loading[fetchAnnualStatements.loadingKey]).toBe(false);
  expect([router(), secrets.has('USER_EMAIL')]).toEqual(['AWAITING_REAUTH', true]);
  expect(toast.error).not.toHaveBeenCalled();
});

test('a passcode that is still being checked when the app starts anew lets the customer in', async () => {
  const { dispatch, router, choose, unlock } = await openApp();
  dispatch(startAnew);
  await unlock();
  await choose();
  expect(router()).toBe('APP');
});

test('an operation that is under way when the app starts anew still reports its outcome', async () => {
  const { dispatch, store } = await openApp();
  dispatch(postSnoozePayment.start({ gpsTransactionId: 'P1', entireLoan: true }));
  dispatch(startAnew);
  const isSnoozed = outcomeOf(store, postSnoozePayment);
  dispatch(postSnoozePayment.success(undefined));
  expect(await isSnoozed).toBe(true);
});
