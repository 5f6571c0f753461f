import type { Action } from '@reduxjs/toolkit';
import { createIntl } from 'react-intl';
import { clearAuthHeaders } from '@/api/bearer';
import { describeFailure } from '@/domains/pay-now/describeFailure';
import { outcomeMessages } from '@/domains/pay-now/messages';
import { callConfig } from '@/i18n/callConfig';
import { VGSFieldType } from '@/platform/vault/fieldKinds';
import { watchAuthSagas } from '@/session/authSagas';
import { toast } from '@/shared/device/toast';
import { deviceTokenRequest } from '@/state/auth/actions';
import { editVerifyOtp } from '@/state/settings/actions';
import { sendSocialSecurityNumber } from '@/state/signUp/actions';
import { NATIONAL_ID } from '@/state/signUp/types';
import { payEarly, setPayNow3dsChallengeResult } from '@/state/spend/payNow/actions';
import {
  CODE_FIELD,
  type PaymentMeans,
  type PaymentOrder,
  type PayNow3dsOutcome,
} from '@/state/spend/payNow/types';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { answerVaultFromSandbox, typeIntoVault } from '@/testing/vaultAnswers';
import { watchCustomerSagas } from './customer/customerSagas';
import { watchLoggerSagas } from './logger/loggerSagas';
import { watchSettingsSagas } from './settings/settingsSagas';
import { watchSignUpSagas } from './signUp/signUpSagas';
import { watchSpendSagas } from './spend/spendSagas';

jest.mock('@/platform/keyStore');

const OURS = 'a sentence of ours';
const TOLD = 'Please ask us for help';
/** The back end stands behind a gateway and is built on frameworks, whose own failures have other bodies. */
const ANSWERS: [string, status: number, body: unknown, reads: string][] = [
  ['a gateway fails', 500, { message: 'Internal server error' }, OURS],
  ['a gateway refuses', 404, { message: 'Not Found' }, OURS],
  ['a gateway refuses with a code', 400, { code: 3, message: 'invalid argument', details: [] }, OURS],
  ['a framework fails', 500, { title: 'Server Error', status: 500, message: 'error.http.500' }, OURS],
  ['a framework refuses', 400, { status: 400, error: 'Bad Request', message: 'No such field' }, OURS],
  ['a framework is busy', 429, { statusCode: 429, message: 'Throttled' }, OURS],
  ['no body comes', 502, '', OURS],
  ['a gateway’s words come with the reason', 400, { message: 'No', error: { displayMessage: TOLD } }, TOLD],
];

const watchers = [
  watchLoggerSagas,
  watchAuthSagas,
  watchCustomerSagas,
  watchSettingsSagas,
  watchSignUpSagas,
  watchSpendSagas,
];
const takeAway: (() => void)[] = [];
const showError = jest.spyOn(toast, 'error').mockImplementation();

beforeAll(() => {
  callConfig.intl = createIntl({ locale: 'en' });
});
beforeEach(() => showError.mockClear());
afterEach(() => {
  for (const end of takeAway.splice(0)) end();
  clearAuthHeaders();
});

/** Starts the app for a customer whose calls to `path` get this answer. */
function startWith(method: string, path: string, status: number, body: unknown) {
  const { sandbox, customer, ...given } = signInAs('chloe@varbo.example');
  answerVaultFromSandbox(sandbox);
  sandbox.state.faults.push({ call: `${method} /customer-api/${path}`, status, body });
  takeAway.push(typeIntoVault(CODE_FIELD, VGSFieldType.cvc, '123'));
  takeAway.push(typeIntoVault(NATIONAL_ID, VGSFieldType.ssn, '123-45-6789'));
  const app = startSagas(watchers, given);
  takeAway.push(app.stop);
  return { ...app, customer };
}

const browserInfo = { IP: '0.0.0.0' };

/** Gives what the customer reads after a payment to which `path` answers so. */
async function payWith(path: string, by: PaymentMeans, status: number, body: unknown) {
  const { customer, dispatch, until } = startWith('POST', path, status, body);
  const { id: subject = '', ledgerId } = customer.purchases[0] ?? {};
  const common = { customerLedgerId: ledgerId, paymentAmount: '1.00', source: null };
  const request = path === 'pay-now' ? common : { ...common, browserInfo };
  dispatch(payEarly({ subject, amount: 1, currency: 'GBP', by, request } as PaymentOrder));
  const { payload } = await until(setPayNow3dsChallengeResult);
  return describeFailure(payload as PayNow3dsOutcome);
}

const { generalErrorMessage, unknownOutcome, paymentError } = outcomeMessages;

describe.each<[string, PaymentMeans]>([
  ['pay-now', 'card'],
  ['v3/pay-now', 'card'],
  ['v3/pay-now', 'card with code'],
])('whoever pays through %s by %s', (path, by) => {
  test.each(ANSWERS)('reads nothing of a machine’s when %s', async (_, status, body, reads) => {
    const ours = status >= 500 ? unknownOutcome : paymentError;
    const message = reads === OURS ? ours : reads;
    expect(await payWith(path, by, status, body)).toEqual({ title: generalErrorMessage, message });
  });
});

test.each<[object, title: object | string, message: object | string]>([
  [{ status: 'DECLINED', title: 'Card refused', code: '51' }, 'Card refused', paymentError],
  [{ status: 'DECLINED', message: 'Your card has expired' }, generalErrorMessage, 'Your card has expired'],
  [{ status: 'error', message: 'Timeout' }, generalErrorMessage, unknownOutcome],
])('whoever’s payment is answered with %j reads the right thing', async (body, title, message) => {
  expect(await payWith('v3/pay-now', 'card', 200, body)).toEqual({ title, message });
});

/** Gives the toasts that the customer reads after an operation to which `path` answers so. */
async function toastsAfter(operation: Action, path: string, status: number, body: unknown) {
  const { dispatch, until } = startWith('POST', path, status, body);
  dispatch(operation);
  await until({ type: operation.type.replace('_API_REQUEST', '_API_ERROR') });
  return showError.mock.calls.map(([message]) => message);
}

describe.each([
  ['device/token', deviceTokenRequest.start({ email: 'a@b.c', otp: '1', deviceGuid: 'check-1' })],
  ['register', sendSocialSecurityNumber.start()],
])('a toast about %s', (path, start) => {
  test.each(ANSWERS)('has nothing of a machine’s when %s', async (_, status, body, reads) => {
    const ours = expect.stringMatching(/^(Oops, something|Something) went wrong\.?$/);
    expect(await toastsAfter(start, path, status, body)).toEqual([reads === OURS ? ours : reads]);
  });

  test('tells the reason that the back end gives in `message`', async () => {
    expect(await toastsAfter(start, path, 400, { message: TOLD })).toEqual([TOLD]);
  });
});

test.each([
  ['the back end', { error: {} }, true],
  ['a firewall’s page', '<html>Blocked</html>', false],
])('a code for a new phone number counts as wrong if %s refuses it: %j, %p', async (_, body, isWrongOTP) => {
  const app = startWith('PATCH', 'customers/self-update', 403, body);
  app.dispatch(editVerifyOtp.start({ contactNumber: '1', email: 'a@b.c', otp: '1', silent: true }));
  const { payload } = await app.until(editVerifyOtp.error);
  expect(payload).toMatchObject({ additionalData: { isWrongOTP } });
});
