import { toApiError } from '@/api/answers';
import { clearJournal, told } from '@/platform/journal';
import { initDD } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import * as navigation from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { type ApiErrorPayload, createApiAction } from '@/shared/store/apiAction';
import { logOutRequest } from '@/state/auth/actions';
import { startSagas } from '@/testing/startSagas';
import { watchLoggerSagas } from './loggerSagas';

const fetchRetailers = createApiAction('@RETAILER/FETCH_RETAILERS');
const TYPE = '@RETAILER/FETCH_RETAILERS_API_ERROR';

const showToast = jest.spyOn(toast, 'error').mockImplementation();

beforeAll(() => initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' }));
beforeEach(() => {
  clearJournal();
  showToast.mockClear();
});

test('no toast covers how a payment ended, except to say why the customer was signed out', () => {
  const payment = { subject: '7', amount: 25, currency: 'GBP', outcome: { isUnknown: true } };
  const state = { spend: { payNowPayments: { 7: payment }, payNowSheet: '7' } };
  const app = startSagas([watchLoggerSagas], { state });
  app.dispatch(fetchRetailers.error({ message: 'Network Error' }));
  expect(showToast).not.toHaveBeenCalled();
  app.dispatch(fetchRetailers.error({ message: 'Please sign in', statusCode: 401 }));
  expect(showToast.mock.lastCall?.[0]).toBe('Please sign in');
});

function failWith(...payloads: (ApiErrorPayload | undefined)[]) {
  const app = startSagas([watchLoggerSagas]);
  for (const payload of payloads) app.dispatch(fetchRetailers.error(payload));
  return {
    signedOut: app.actions.some(logOutRequest.match),
    warnings: told('remoteLogging', 'warn'),
    errors: told('remoteLogging', 'error'),
    toasts: showToast.mock.calls.map(([message]) => message),
  };
}

test('a 401 signs the customer out and says why', () => {
  const outcome = failWith({ message: 'Please sign in', statusCode: 401 });
  expect(outcome).toEqual({ signedOut: true, warnings: [], errors: [], toasts: ['Please sign in'] });
});

test('a refusal is logged as a warning with its cause, but without private data', () => {
  const additionalData = {
    retailerId: 7,
    deviceGuid: 'check-1',
    payload: { addressLine1: '1 High Street' },
    request: {},
  };
  const failure = { message: 'Oops', cause: 'Gone', statusCode: 404, skipLogging: true, additionalData };
  const outcome = failWith(failure);
  expect(outcome).toMatchObject({ signedOut: false, errors: [], toasts: ['Oops'] });
  expect(outcome.warnings).toEqual([
    [
      `API Action bad response for action: ${TYPE}: Gone`,
      expect.objectContaining({
        error: { message: 'Gone', name: 'Bad response: 404' },
        context: { retailerId: 7 },
      }),
    ],
  ]);
});

test.each([undefined, 0])('a failure without an answer (status %p) is logged as an error', (statusCode) => {
  const outcome = failWith({ message: 'Network Error', statusCode });
  expect(outcome).toMatchObject({ signedOut: false, warnings: [], toasts: ['Network Error'] });
  expect(outcome.errors).toEqual([
    [`API Action error: Error thrown from action: ${TYPE}`, expect.any(Object)],
  ]);
});

test('the entry of a mistake in the code says what it is, and where', () => {
  const mistake = new TypeError('x is not a function');
  const { errors } = failWith(toApiError(mistake));
  expect(errors[0]?.[1]).toMatchObject({ error: { message: mistake.message, stack: mistake.stack } });
});

test.each<[string, ApiErrorPayload, number]>([
  ['can skip both the log and the toast', { message: 'Not now', silent: true, skipLogging: true }, 0],
  ['with status 200 shows no toast', { message: 'Not now', statusCode: 200 }, 1],
  ['without a message shows no toast', { message: '', statusCode: 500 }, 1],
])('a failure %s', (_, payload, warnings) => {
  expect(failWith(payload)).toMatchObject({ errors: [], toasts: [], warnings: { length: warnings } });
});

test.each([
  [RouteNames.EDIT_PREFERRED_NAME, true],
  [RouteNames.SIGN_IN, false],
])('on %s, whether the toast of a failure leaves the lowest button free: %s', (name, aboveButton) => {
  jest.spyOn(navigation, 'currentScreen').mockReturnValueOnce({ key: 'a', name });
  failWith({ message: 'Oops', statusCode: 500 });
  expect(showToast).toHaveBeenCalledWith('Oops', undefined, { aboveButton });
});

test('the toast of a failure goes away when the same operation starts again', () => {
  const withdraw = jest.spyOn(toast, 'withdraw');
  const save = createApiAction('SAVE');
  const send = createApiAction('SEND');
  const app = startSagas([watchLoggerSagas]);
  app.dispatch(save.error({ message: 'Oops', statusCode: 500 }));
  app.dispatch(send.start());
  app.dispatch(send.error({ message: 'Not now', silent: true }));
  expect(withdraw).not.toHaveBeenCalled();
  app.dispatch(save.start());
  expect(withdraw.mock.calls).toEqual([['Oops']]);
});

test('a failure without a payload is logged, and the next one is handled as usual', () => {
  const outcome = failWith(undefined, { message: 'Gone', statusCode: 404 });
  expect(outcome).toMatchObject({ errors: { length: 1 }, warnings: { length: 1 }, toasts: ['Gone'] });
});
