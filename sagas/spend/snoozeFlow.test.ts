import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { toast } from '@/shared/device/toast';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { fetchTransactionSnoozeAllowed, postSnoozePayment } from '@/state/spend/snooze/actions';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchLoggerSagas } from '../logger/loggerSagas';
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
  ['that was refused is not offered again: another phone was faster', { status: 400, data: {} }, false],
  ['that the bank refused is offered again', { status: 400, data: noFunds }, true],
  ['that the bank refused with status 500 is offered again', { status: 500, data: noFunds }, true],
])('after an error, a snooze %s', async (_what, answer, isOffered) => {
  const app = startSagas([snoozeFlow, transactionDetailsFlow, watchCustomerSagas], {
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
    'GET /customer-api/v2/transactionhistory',
  ];
  expect(app.requests.slice(1).map(({ method, path }) => `${method} ${path}`)).toEqual(
    isOffered ? [] : fetched,
  );
});

test('after a snooze all lists show the new date, even if an older answer comes late', async () => {
  const historyWith = (paymentDate: string) => {
    const purchases = [makeTransaction({ paymentSchedule: [makeInstalment({ paymentDate })] })];
    return { data: { data: { allTransactions: purchases, openTransaction: purchases } } };
  };
  let answerLate = (_: GivenAnswer) => {};
  const late = new Promise<GivenAnswer>((resolve) => {
    answerLate = resolve;
  });
  const histories = [late];
  const app = startSagas([snoozeFlow, watchCustomerSagas], {
    answers: {
      'GET /customer-api/v2/transactionhistory': () => histories.shift() ?? historyWith('2031-01-12'),
      'other calls': { data: {} },
    },
  });
  app.dispatch(fetchTransactionHistory.start({ page: 1 }));
  app.dispatch(postSnoozePayment.start({ gpsTransactionId: 'purchase-1', entireLoan: false }));
  await app.until(fetchTransactionHistory.success);
  answerLate(historyWith('2031-01-08'));
  await new Promise((resolve) => setTimeout(resolve));
  const { purchasesList, transactionHistory } = app.getState().customer;
  for (const listed of [purchasesList?.allTransactions, transactionHistory?.openTransaction]) {
    expect(listed?.flatMap(({ paymentSchedule }) => paymentSchedule)).toMatchObject([
      { paymentDate: '2031-01-12' },
    ]);
  }
});

test('a snooze that worked shows no error, even if nothing can be fetched after it', async () => {
  callConfig.intl = createIntl({ locale: 'en' });
  const showError = jest.spyOn(toast, 'error').mockImplementation();
  const sagas = [snoozeFlow, transactionDetailsFlow, watchCustomerSagas, watchLoggerSagas];
  const app = startSagas(sagas, {
    state: { spend: { currentTransactionId: '7' } },
    answers: {
      'POST /customer-api/v2/loans/7/instalments/snooze': { data: { data: {} } },
      'other calls': { status: 500 },
    },
  });
  app.dispatch(postSnoozePayment.start({ gpsTransactionId: '7', entireLoan: false }));
  await app.until(fetchTransactionHistory.error);
  await new Promise((resolve) => setTimeout(resolve));
  expect(app.requests.length).toBeGreaterThan(3);
  expect(showError).not.toHaveBeenCalled();
});

test('while snoozing is switched off nothing is asked and nothing is offered', async () => {
  const app = startSagas([snoozeFlow], { state: { spend: { transactionSnoozeAllowed: true } } });
  app.dispatch(fetchTransactionSnoozeAllowed.start({ transactionId: '1' }));
  await app.until(fetchTransactionSnoozeAllowed.success);
  expect(app.getState().spend.transactionSnoozeAllowed).toBe(false);
  expect(app.requests).toEqual([]);
});
