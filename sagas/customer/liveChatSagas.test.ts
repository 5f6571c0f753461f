import { Alert } from 'react-native';
import { put, takeEvery } from 'typed-redux-saga';
import { clearJournal, told } from '@/platform/journal';
import { liveChat } from '@/platform/liveChat';
import { initDD } from '@/services/logging';
import { CardType } from '@/shared/domain/account';
import { identifyIntercomUser, initialiseIntercom } from '@/state/app/actions';
import { logOutRequest } from '@/state/auth/actions';
import { openIntercomChat, searchHelpCenter, updateIntercomUser } from '@/state/customer/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails } from '@/testing/fixtures';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from './customerSagas';

const details = makeCustomerDetails({
  contactNumber: '7700900123',
  registrationDate: '2024-05-01T10:15:00Z',
});
const debitCard = { cardType: CardType.VISA, cardNumber: '1111222233334242', cardExpDate: '0130' };
const allKnown = {
  customerDetails: details,
  debitCard,
  transactionHistory: {},
  virtualCard: { PAN: '5555666677778888', cardExpDate: '0130' },
};
const identified = { [identifyIntercomUser.loadingKey]: { status: 'SUCCESS' as const } };

const DETAILS = 'GET /customer-api/customer';
const HISTORY = 'GET /customer-api/v2/transactionhistory';
const answers: GivenAnswers = {
  [DETAILS]: { data: { data: details } },
  'GET /customer-api/card-detail': { data: { data: debitCard } },
  [HISTORY]: { data: { data: {} } },
};

function* identifyAtOnce() {
  yield* takeEvery(initialiseIntercom.start, function* () {
    yield* put(identifyIntercomUser.success());
  });
}

const start = (given: Parameters<typeof startSagas>[1], ...more: (() => Generator)[]) =>
  startSagas([watchCustomerSagas, ...more], { answers, ...given });
const asked = ({ requests }: ReturnType<typeof start>) => requests.map(({ path }) => path.split('/').at(-1));
const overlay = ({ actions }: ReturnType<typeof start>) =>
  actions.filter(globalLoaderRequest.match).map(({ payload }) => payload);
const chatOpened = () => told('liveChat', 'present').length === 1;

beforeEach(async () => {
  jest.useFakeTimers();
  clearJournal();
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
});
afterEach(() => jest.useRealTimers());

test('support sees who writes and how they stand, but only the last digits of their cards', async () => {
  const app = start({ state: { customer: allKnown, request: identified, app: { country: '840' } } });
  app.dispatch(openIntercomChat({ dispute_support_requested: true, app_country: 'other' }));
  await jest.advanceTimersByTimeAsync(0);
  expect(chatOpened()).toBe(true);
  expect(asked(app)).toEqual([]);
  expect(overlay(app)).toEqual([false]);
  expect(told('liveChat', 'updateUser')).toEqual([
    [
      {
        name: 'Samuel Jones',
        phone: '+17700900123',
        email: 'sam@example.com',
        signedUpAt: Date.UTC(2024, 4, 1, 10, 15) / 1000,
        customAttributes: expect.objectContaining({
          hasUserCustomAttribute: true,
          card_number: 'xxxxxxxxxxxx4242',
          virtual_card_PAN: 'xxxxxxxxxxxx8888',
          dispute_support_requested: true,
          app_country: 'other',
        }),
      },
    ],
  ]);
});

test('what support has to know is fetched before the chat opens, behind the loader', async () => {
  const app = start(
    { state: { customer: { customerSpend: { currency: 'GBP', hasActivePaymentCard: true } } } },
    identifyAtOnce,
  );
  app.dispatch(openIntercomChat());
  await jest.advanceTimersByTimeAsync(0);
  expect(asked(app)).toEqual(['customer', 'card-detail', 'transactionhistory']);
  expect(overlay(app)).toEqual([true, false]);
  expect(chatOpened()).toBe(true);
  expect(told('liveChat', 'updateUser')[0]).toMatchObject([
    { name: 'Samuel Jones', customAttributes: { app_country: 'GB', fraud_support_requested: false } },
  ]);
});

test.each([
  ['fails', 'no answer' as const],
  ['never ends', () => new Promise<never>(() => {})],
])('the chat opens without the purchases when fetching them %s', async (_, answer) => {
  const app = start({
    state: { customer: { customerDetails: details }, request: identified },
    answers: { ...answers, [HISTORY]: answer },
  });
  app.dispatch(openIntercomChat());
  await jest.advanceTimersByTimeAsync(10_000);
  expect(chatOpened()).toBe(true);
  expect(overlay(app)).toEqual([true, false]);
});

test('a chat that never learns who the customer is stays closed: they can write an e-mail', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const app = start({ state: { customer: allKnown } });
  app.dispatch(openIntercomChat());
  await jest.advanceTimersByTimeAsync(10_000);
  expect(chatOpened()).toBe(false);
  expect(overlay(app)).toEqual([false]);
  expect(told('remoteLogging', 'error')).toMatchObject([
    [
      'Intercom open chat: Failed when trying to open the chat (startChat function)',
      { customerId: 1, country: '826' },
    ],
  ]);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a chat that is still being prepared at the sign-out never opens, and its loader goes away', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  const app = start({ answers: { 'other calls': () => new Promise(() => {}) } });
  app.dispatch(openIntercomChat());
  app.dispatch(logOutRequest());
  await jest.advanceTimersByTimeAsync(30_000);
  expect([chatOpened(), overlay(app), alert.mock.calls]).toEqual([false, [true, false], []]);
});

test.each([
  [true, [[{ customAttributes: { hasUserCustomAttribute: true, debit_card_added: true } }]]],
  [false, []],
])('support hears of a new card only if the chat has started (%s)', async (intercomInitialised, updates) => {
  const app = start({ state: { app: { intercomInitialised } } });
  app.dispatch(updateIntercomUser.start({ debit_card_added: true }));
  await app.until(updateIntercomUser.success);
  expect(told('liveChat', 'updateUser')).toEqual(updates);
});

test('a search of the help centre finds its articles, and finds none if it fails', async () => {
  const refunds = { id: '1', title: 'Refunds', summary: '' };
  const search = jest.spyOn(liveChat, 'searchHelpCenter').mockResolvedValueOnce([refunds]);
  const app = start({});
  app.dispatch(searchHelpCenter.start('refund'));
  await app.until(searchHelpCenter.success);
  expect(app.getState().customer.helpCenterSearchResult).toEqual([refunds]);
  search.mockRejectedValueOnce(new Error('No network'));
  app.dispatch(searchHelpCenter.start('refund'));
  expect((await app.until(searchHelpCenter.error)).payload).toMatchObject({ silent: true });
  expect(app.getState().customer.helpCenterSearchResult).toEqual([]);
});
