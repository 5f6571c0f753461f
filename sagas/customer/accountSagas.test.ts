import { createIntl } from 'react-intl';
import { setBearer } from '@/api/bearer';
import { callConfig } from '@/i18n/callConfig';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { toast } from '@/shared/device/toast';
import { navigationRef } from '@/shared/navigation/navigation';
import { logOutRequest, renewTokenRequest } from '@/state/auth/actions';
import {
  deactivateAccount,
  fetchCustomerDetails,
  fetchDebitCardDetails,
  fetchDebitCardRelinkRequired,
  fetchLimitBuilderInfo,
  fetchReferredFriends,
  fetchSetCustomerTags,
  fetchUnmatchedRefunds,
  postDebitCard,
  postRefundReturn,
  postResendEmailVerification,
  postVerifyToken,
} from '@/state/customer/actions';
import { customerLimitBuilderHasReachedMaxLimitSelector } from '@/state/customer/selectors';
import { cleanupRetailerGroups, fetchRetailerGroups } from '@/state/retailer/actions';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from './customerSagas';

const RESEND = 'POST /customer-api/resend-verification-email';
const RETURNS = 'POST /customer-api/returns';
const DEACTIVATE = 'GET /customer-api/customer-delete-by-user';
const LIMIT_BUILDER = 'GET /customer-api/limit-builder';

const start = (given: Parameters<typeof startSagas>[1]) => startSagas([watchCustomerSagas], given);
const showToast = jest.spyOn(toast, 'success').mockImplementation();

beforeEach(() => {
  clearJournal();
  showToast.mockClear();
  callConfig.intl = createIntl({ locale: 'en-GB', defaultLocale: 'en-GB' });
});
afterEach(() => jest.useRealTimers());

test('a customer verifies their e-mail address by a link, and gets no other link afterwards', async () => {
  const ben = signInAs('ben@varbo.example');
  const app = start(ben);
  await app.carryOut(fetchCustomerDetails.start(), fetchCustomerDetails);
  expect(app.getState().customer.customerDetails?.emailVerificationRequired).toBe(true);

  await app.carryOut(postResendEmailVerification.start(), postResendEmailVerification);
  const token = ben.sandbox.state.messages.at(-1)?.link?.split('/').at(-1) ?? '';
  // The back end takes the token only once. Using it again, as after a lost answer, still ends well.
  for (const _time of [1, 2]) await app.carryOut(postVerifyToken.start({ token }), postVerifyToken);
  expect(app.getState().customer.customerDetails?.emailVerificationRequired).toBe(false);
  expect(showToast.mock.calls.map(([text]) => text)).toEqual([
    'A new link has been sent to your email address.',
    'Thanks! Your email has been verified.',
    'Thanks! Your email has been verified.',
  ]);

  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
  const goBack = jest.spyOn(navigationRef, 'goBack').mockImplementation();
  app.dispatch(postResendEmailVerification.start());
  expect((await app.until(postResendEmailVerification.error)).payload).toMatchObject({
    message: 'You have already verified your email! Taking you back.',
    statusCode: 400,
  });
  expect(goBack).toHaveBeenCalledTimes(1);
});

test.each([
  { status: 400, data: { error: { errorCode: 'other' } } },
  { status: 406, data: {} },
  'no answer',
] as const)('if the verification e-mail cannot be sent (%j), a general error says so', async (answer) => {
  const app = start({ answers: { [RESEND]: answer } });
  app.dispatch(postResendEmailVerification.start());
  const { payload } = await app.until(postResendEmailVerification.error);
  expect(payload).toMatchObject({ message: 'Oops, something went wrong. Please try again later.' });
});

test('a manipulated token in a link cannot change which path is called', async () => {
  const app = start({ answers: { 'POST /customer-api/verifytoken/..%2Freturns%3Fx': {} } });
  app.dispatch(postVerifyToken.start({ token: '../returns?x' }));
  await app.until(postVerifyToken.success);
});

test('a refund that is matched with a purchase leaves the list', async () => {
  const amelia = signInAs('amelia@varbo.example');
  const at = new Date().toISOString();
  amelia.customer.returns.push({ id: 'R1', retailerName: 'Fellside Kit', amount: 2_000, at });
  const app = start(amelia);
  await app.carryOut(fetchUnmatchedRefunds.start(), fetchUnmatchedRefunds);
  const [refund] = app.getState().customer.unmatchedRefunds ?? [];
  const purchaseTransactionId = refund?.matches[0]?.transactionId ?? '';

  const match = { purchaseTransactionId, returnTransactionId: refund?.transactionId ?? '' };
  await app.carryOut(postRefundReturn.start([match]), fetchUnmatchedRefunds);
  expect(app.getState().customer.unmatchedRefunds).toEqual([]);
});

test.each([
  [{ status: 406, data: { error: { additionalInfo: 'Too late' } } }, 'Too late'],
  [{ status: 406, data: { error: { additionalInfo: '' } } }, 'Oops, something went wrong'],
  ['no answer', 'Oops, something went wrong'],
] as const)('a refund that could not be matched (%j) says why', async (answer, message) => {
  const app = start({ answers: { [RETURNS]: answer } });
  app.dispatch(postRefundReturn.start([]));
  expect((await app.until(postRefundReturn.error)).payload).toMatchObject({ message });
  expect(app.actions.some(fetchUnmatchedRefunds.start.match)).toBe(false);
});

test('a customer who closes their account has four seconds to read that, and is then signed out', async () => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const navigate = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  const app = start({ answers: { [DEACTIVATE]: {} } });
  app.dispatch(deactivateAccount.start());
  await jest.advanceTimersByTimeAsync(3999);
  expect(navigate.mock.lastCall).toMatchObject([
    { payload: { name: 'DeactivateAccountStack', params: { screen: 'DeactivateAccountSecondPage' } } },
  ]);
  expect(app.actions.some(logOutRequest.match)).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(app.actions.some(logOutRequest.match)).toBe(true);
});

test('after a sign-out by hand, a closed account does not sign out the next customer', async () => {
  jest.useFakeTimers();
  const app = start({ answers: { [DEACTIVATE]: {} } });
  app.dispatch(deactivateAccount.start());
  await jest.advanceTimersByTimeAsync(1000);
  app.dispatch(logOutRequest());
  await jest.advanceTimersByTimeAsync(10_000);
  expect(app.actions.filter(logOutRequest.match)).toHaveLength(1);
});

test.each([
  ['the answer gets lost', 1, [503, 401]],
  ['two answers get lost and they try again', 2, [503, 503, 401]],
])('a customer learns that their account is closed even if %s', async (_, attempts, statuses) => {
  setBearer('access');
  const app = start({ answers: { [DEACTIVATE]: () => ({ status: statuses.shift() }) } });
  app.dispatch(deactivateAccount.start());
  if (attempts > 1) {
    await app.until(deactivateAccount.error);
    app.dispatch(deactivateAccount.start());
  }
  await app.until(renewTokenRequest.start);
  app.dispatch(renewTokenRequest.error({ message: 'The session is over' }));
  await app.until(deactivateAccount.success);
  expect(showToast).toHaveBeenCalledWith('Your account has been deactivated');
});

test('an account that cannot be closed stays open, and the customer learns why', async () => {
  await initMixpanel(undefined, 'token');
  const app = start({
    answers: { [DEACTIVATE]: { status: 400, data: { error: { displayMessage: 'Pay first' } } } },
  });
  app.dispatch(deactivateAccount.start());
  expect((await app.until(deactivateAccount.error)).payload).toMatchObject({
    message: 'Pay first',
    statusCode: 400,
  });
  expect(told('analytics', 'track')).toEqual([
    [
      'deactivate_account_error',
      { name: 'AxiosError', message: 'Pay first', stack: expect.stringContaining('status code 400') },
    ],
  ]);
});

test.each([
  ['a visit tells how it has grown since the last one', undefined, 500, { delta: 250, onTimeDelta: 2 }],
  ['a first visit tells of no growth', undefined, 0, { delta: 0, onTimeDelta: 2 }],
  ['a start of the app keeps the growth shown last', { startup: true }, 500, { delta: 50, onTimeDelta: 1 }],
])('credit limit: %s', async (_, payload, current, { delta, onTimeDelta }) => {
  const app = start({
    state: {
      customer: {
        limitBuilder: {
          limits: { min: 0, max: 1000, current, delta: 50 },
          summary: { onTime: 3, paymentStreak: 3, onTimeDelta: 1 },
        },
      },
    },
    answers: {
      [LIMIT_BUILDER]: {
        data: {
          limits: { min: 0, max: 1000, current: 750 },
          summary: { onTime: 5, paymentStreak: null },
          tasks: [],
        },
      },
    },
  });
  app.dispatch(fetchLimitBuilderInfo.start(payload));
  await app.until(fetchLimitBuilderInfo.success);
  expect(app.getState().customer.limitBuilder).toEqual({
    limits: { min: 0, max: 1000, current: 750, delta },
    summary: { onTime: 5, onTimeDelta },
    tasks: [],
  });
});

test('a customer whose credit limit comes as null has not reached the maximum', async () => {
  const app = start({ answers: { [LIMIT_BUILDER]: { data: { limits: null, summary: null, tasks: null } } } });
  await app.carryOut(fetchLimitBuilderInfo.start(), fetchLimitBuilderInfo);
  expect(customerLimitBuilderHasReachedMaxLimitSelector(app.getState())).toBe(false);
});

test('referred friends are listed page after page, and each visit fetches the first page again', async () => {
  const app = start(signInAs('amelia@varbo.example'));
  const fetchPage = async (currentPage: number) => {
    await app.carryOut(fetchReferredFriends.start({ rowsPerPage: 5, currentPage }), fetchReferredFriends);
    return app.getState().customer.referredFriends;
  };
  expect(await fetchPage(0)).toMatchObject({ data: { length: 5 }, pageInfo: { hasMore: true } });
  const all = await fetchPage(1);
  expect(all).toMatchObject({ data: { length: 7 }, pageInfo: { hasMore: false } });
  expect(await fetchPage(1)).toEqual(all);
  expect(app.requests).toHaveLength(2);
  expect(app.getState().loading[fetchReferredFriends.loadingKey]).toBe(false);
  for (const _visit of [1, 2]) expect(await fetchPage(0)).toMatchObject({ data: { length: 5 } });
  expect(app.requests).toHaveLength(4);
});

test('new tags bring a new storefront', async () => {
  const app = start(signInAs('amelia@varbo.example'));
  app.dispatch(fetchSetCustomerTags.start(['travel']));
  await app.until(fetchRetailerGroups.start);
  expect(app.actions.slice(1).map(({ type }) => type)).toEqual([
    fetchSetCustomerTags.success.type,
    cleanupRetailerGroups.type,
    fetchRetailerGroups.start.type,
  ]);
});

test('a card that was added is shown in place of the former one', async () => {
  const app = start(signInAs('amelia@varbo.example'));
  app.dispatch(postDebitCard.start({ cardUpdateToken: 'token' }));
  await app.until(postDebitCard.success);
  expect(app.actions.some(fetchDebitCardDetails.success.match)).toBe(true);
  expect(app.getState().customer.debitCard?.cardNumber).toEqual(expect.any(String));
  expect(showToast).toHaveBeenCalledWith('New card added!');
});

test.each<[GivenAnswers[string], boolean]>([
  [{ data: { enrolled: true } }, false],
  [{ data: { enrolled: false } }, true],
  [{ status: 406, data: { enrolled: true } }, true],
  ['no answer', true],
])(
  'a card is to be linked again unless the back end knows it is enrolled (%j)',
  async (answer, isRequired) => {
    const app = start({ answers: { 'GET /customer-api/cards/3ds/enrolled': answer } });
    app.dispatch(fetchDebitCardRelinkRequired.start());
    await new Promise((resolve) => setTimeout(resolve));
    expect(app.getState().customer.debitCardRelinkRequired).toBe(isRequired);
    expect(app.getState().loading[fetchDebitCardRelinkRequired.loadingKey]).toBe(false);
  },
);
