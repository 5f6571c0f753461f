import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { clearJournal, fail, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { postUnlockRetailer, postUnlockVarboAnywhere } from '@/state/spend/unlock/actions';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchLoggerSagas } from '../logger/loggerSagas';
import { agreementsFlow } from './agreementsFlow';
import { purchaseProductsFlow } from './purchaseProductsFlow';
import { purchaseUnlockFlow } from './purchaseUnlockFlow';

const UNLOCK = 'POST /customer-api/unlock-purchase';
const { ONLINE, INSTORE } = PurchaseUnlockChannel;

const forRetailer = (purchaseUnlockChannel: PurchaseUnlockChannel) => ({
  rewardEnabled: false,
  reference: 'r1',
  varboNow: false,
  purchaseUnlockChannel,
  signatures: [],
  retailerId: 7,
  departmentId: 2,
  retailerName: 'Corner Shop',
});

const tracked = () => told('analytics', 'track').map(([name]) => name);

beforeEach(async () => {
  callConfig.intl = createIntl({ locale: 'en' });
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  clearJournal();
});

test.each([
  [false, ONLINE, 'applepay', true],
  [true, ONLINE, null, false],
  [true, INSTORE, 'applepay', false],
  [true, INSTORE, null, true],
])(
  'after an unlock (from the drawer: %p, channel: %s, wallet: %p) the spend is fetched at once: %p',
  async (isNewECJ, channel, activeWallet, isFetched) => {
    const app = startSagas([purchaseUnlockFlow], {
      state: {
        settings: { cardPushStatus: { activeWallet } as never },
        customer: { customerSpendRetailerId: 7 },
      },
      answers: { [UNLOCK]: { data: { data: {} } } },
    });
    app.dispatch(postUnlockRetailer.start({ ...forRetailer(channel), isNewECJ }));
    await app.until(postUnlockRetailer.success);
    expect(app.requests[0]?.body).toEqual(forRetailer(channel));
    const fetches = app.actions.filter(fetchCustomerSpend.start.match);
    expect(fetches.map(({ payload }) => payload)).toEqual(
      isFetched ? [{ retailerId: 7, departmentId: 2 }] : [],
    );
  },
);

const refusal = { error: { errorCode: 'idv-required', displayMessage: 'Prove it' } };

test.each<[string, GivenAnswers[string], object, string | undefined, logged: string]>([
  ['refused', { status: 400, data: refusal }, { statusCode: 400 }, 'idv-required', 'Prove it'],
  ['answered without success', { status: 406, data: {} }, { statusCode: 406 }, undefined, 'status code 406'],
])('an unlock that is %s fails, and is not sent again', async (_what, answer, status, code, logged) => {
  const unlock = forRetailer(ONLINE);
  const app = startSagas([purchaseUnlockFlow, purchaseProductsFlow, agreementsFlow, watchLoggerSagas], {
    answers: { [UNLOCK]: answer, 'other calls': { data: {} } },
  });
  app.dispatch(postUnlockRetailer.start(unlock));
  const { payload } = await app.until(postUnlockRetailer.error);
  expect(payload).toMatchObject({
    ...status,
    message: 'Oops, something went wrong',
    silent: true,
    errorCode: code,
    additionalData: { unlockData: unlock },
  });
  expect(app.getState().spend.unlockError).toBe(code);
  expect(app.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
  expect(tracked()).toEqual(['requested_purchase_unlock']);
  const context = { retailerId: 7, departmentId: 2, errorCode: code };
  expect(told('remoteLogging', 'warn')).toEqual([
    [expect.stringContaining(logged), expect.objectContaining({ context })],
  ]);
});

test.each([
  ['with a code', { error: { errorCode: 'terms-changed' } }],
  ['without a code', {}],
])('after a refusal %s, the ways to pay and the agreement are asked for side by side', async (_, data) => {
  const app = startSagas([purchaseUnlockFlow, purchaseProductsFlow, agreementsFlow], {
    answers: { [UNLOCK]: { status: 400, data }, 'other calls': () => new Promise(() => {}) },
  });
  app.dispatch(postUnlockRetailer.start(forRetailer(ONLINE)));
  await new Promise((resolve) => setTimeout(resolve));
  expect(app.requests.map(({ path }) => path)).toEqual([
    '/customer-api/unlock-purchase',
    expect.stringContaining('products'),
    expect.stringContaining('agreement'),
  ]);
});

const held = { currentlyActive: true, retailerId: 7, purchaseUnlockChannel: ONLINE, withVarboNow: false };

test.each<[string, GivenAnswers[string], GivenAnswers[string], boolean]>([
  ['the answer gets lost after the unlock', 'no answer', { data: { activePurchaseUnlock: held } }, true],
  ['the back end fails after the unlock', { status: 504 }, { data: { activePurchaseUnlock: held } }, true],
  ['the request gets lost', 'no answer', { data: {} }, false],
  [
    'the request gets lost after an older unlock with other terms',
    'no answer',
    { data: { activePurchaseUnlock: { ...held, withVarboNow: true } } },
    false,
  ],
  ['neither the unlock nor the spend record is answered', 'no answer', 'no answer', false],
])(
  'if %s, the unlock is looked up in the spend record and not sent again',
  async (_what, answer, spend, isUnlocked) => {
    const app = startSagas([purchaseUnlockFlow, watchCustomerSagas], {
      state: { customer: { customerSpendRetailerId: 7 } },
      answers: { [UNLOCK]: answer, 'GET /customer-api/v2/spend': spend },
    });
    app.dispatch(postUnlockRetailer.start(forRetailer(ONLINE)));
    await app.until(isUnlocked ? postUnlockRetailer.success : postUnlockRetailer.error);
    expect(app.requests.map(({ method, query }) => [method, query.retailerId])).toEqual([
      ['POST', undefined],
      ['GET', '7'],
    ]);
  },
);

test.each([
  ['active', 1],
  ['background', 0],
])('a second after the unlock, the spend is fetched if the app is in front (%s)', async (state, fetches) => {
  jest.useFakeTimers();
  const app = startSagas([purchaseUnlockFlow], {
    state: { app: { state } },
    answers: { [UNLOCK]: { data: { data: {} } } },
  });
  app.dispatch(postUnlockRetailer.start({ ...forRetailer(ONLINE), isNewECJ: true }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(app.actions.filter(fetchCustomerSpend.start.match)).toHaveLength(fetches);
  jest.useRealTimers();
});

test('after an unlock, the spend is fetched for the shop that the customer has gone on to', async () => {
  const app = startSagas([purchaseUnlockFlow], { answers: { [UNLOCK]: { data: { data: {} } } } });
  app.dispatch(postUnlockRetailer.start(forRetailer(ONLINE)));
  app.dispatch(fetchCustomerSpend.start({ retailerId: 8 }));
  await app.until(postUnlockRetailer.success);
  const fetches = app.actions.filter(fetchCustomerSpend.start.match);
  expect(fetches.map(({ payload }) => payload)).toEqual([{ retailerId: 8 }, { retailerId: 8 }]);
});

test('analytics counts an unlock that a newer one replaces, but only the newer one has a result', async () => {
  const channel = { purchaseUnlockChannel: ONLINE, unlockType: ONLINE } as const;
  const { retailerId, departmentId, retailerName, ...common } = forRetailer(ONLINE);
  const anywhere = { ...common, ...channel, unlockAnywhere: true } as const;
  const app = startSagas([purchaseUnlockFlow], {
    answers: { [UNLOCK]: ({ body }) => ({ data: { data: { redirectUrl: Object(body).reference } } }) },
  });
  app.dispatch(postUnlockVarboAnywhere.start(anywhere));
  app.dispatch(postUnlockVarboAnywhere.start({ ...anywhere, reference: 'r2' }));
  await app.until(postUnlockVarboAnywhere.success);
  expect(app.actions.filter(postUnlockVarboAnywhere.success.match)).toMatchObject([
    { payload: { redirectUrl: 'r2' } },
  ]);
  expect(tracked()).toEqual([
    'unlocked_purchase_unlock_anywhere',
    'unlocked_purchase_unlock_anywhere',
    'production_app_card_unlocked',
  ]);
});

test('an unlock succeeds even if analytics fails', async () => {
  fail('analytics', 'timeEvent');
  fail('analytics', 'track');
  const app = startSagas([purchaseUnlockFlow], { answers: { [UNLOCK]: { data: { data: {} } } } });
  app.dispatch(postUnlockRetailer.start(forRetailer(ONLINE)));
  await app.until(postUnlockRetailer.success);
  expect(app.requests).toHaveLength(1);
});
