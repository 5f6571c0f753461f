import { told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { fetchTransactionSnoozeAllowed, postSnoozePayment } from '@/state/spend/snooze/actions';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { snoozeFlow } from './snoozeFlow';
import { transactionDetailsFlow } from './transactionDetailsFlow';

const SNOOZE = 'POST /customer-api/v2/loans/a%2Fb/instalments/snooze';
const noFunds = { code: 'E1015', description: 'Your bank did not pay' };

test.each<[string, GivenAnswers[string], string, object]>([
  ['the bank refused it', { status: 400, data: noFunds }, noFunds.description, { errorCode: 'E1015' }],
  ['the back end failed', { status: 500, data: {} }, '', { serverError: true }],
  ['it was refused without a reason', { status: 406, data: {} }, '', {}],
  ['no answer came', 'no answer', '', { serverError: true }],
])('the snooze sheet learns why a snooze failed: %s', async (_whom, answer, message, details) => {
  await initMixpanel(undefined, 'token');
  const app = startSagas([snoozeFlow], { answers: { [SNOOZE]: answer } });
  app.dispatch(postSnoozePayment.start({ gpsTransactionId: 'a/b', entireLoan: false }));
  const { payload } = await app.until(postSnoozePayment.error);
  const additionalData = { errorCode: undefined, serverError: false, ...details };
  expect(payload).toMatchObject({ message, silent: true, additionalData });
  // The log needs a reason too.
  expect(payload).toMatchObject(message ? {} : { cause: expect.any(String) });
  expect(app.requests).toHaveLength(1);
  expect(told('analytics', 'track').at(-1)).toMatchObject(['requested_snooze', { snoozeAll: false }]);
});

test.each<[string, GivenAnswers[string], boolean]>([
  ['that may have worked is not offered again', 'no answer', false],
  ['that was refused is offered again', { status: 400, data: noFunds }, true],
  ['that was refused with status 500 is offered again', { status: 500, data: noFunds }, true],
])('after an error, a snooze %s', async (_what, answer, isOffered) => {
  const app = startSagas([snoozeFlow, transactionDetailsFlow], {
    state: {
      flags: { [BooleanFlag.SNOOZE_ENABLED]: true },
      spend: {
        currentTransactionId: '7',
        transactionSnoozeAllowed: true,
        snoozeAllowedTransactions: { 7: true, 8: true },
      },
    },
    answers: {
      'POST /customer-api/v2/loans/7/instalments/snooze': answer,
      'other calls': () => new Promise(() => {}),
    },
  });
  app.dispatch(postSnoozePayment.start({ gpsTransactionId: '7', entireLoan: true }));
  await app.until(postSnoozePayment.error);
  expect(app.getState().spend).toMatchObject({
    transactionSnoozeAllowed: isOffered,
    snoozeAllowedTransactions: { 7: isOffered, 8: true },
  });
  const fetched = [
    'GET /customer-api/transactiondetail/7',
    'GET /customer-api/v3/loans/7/snooze-allowed',
    'POST /customer-api/v3/loans/snooze-allowed',
  ];
  expect(app.requests.slice(1).map(({ method, path }) => `${method} ${path}`)).toEqual(
    isOffered ? [] : fetched,
  );
});

test('while snoozing is switched off nothing is asked and nothing is offered', async () => {
  const app = startSagas([snoozeFlow], { state: { spend: { transactionSnoozeAllowed: true } } });
  app.dispatch(fetchTransactionSnoozeAllowed.start({ transactionId: '1' }));
  await app.until(fetchTransactionSnoozeAllowed.success);
  expect(app.getState().spend.transactionSnoozeAllowed).toBe(false);
  expect(app.requests).toEqual([]);
});
