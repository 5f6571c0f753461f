import { ONE_TIME_CODE } from '../messages.ts';
import { createPhone } from '../testing/createPhone.ts';

const SIGN_IN = '/customer-api/auth0/signin';
const AMELIA = 'amelia@varbo.example';
const credentials = { emailId: AMELIA, password: 'x', deviceToken: null, skipOtpSend: false, uiToken: '' };

describe('a sign-in', () => {
  const phone = createPhone({ now: '2031-05-14T09:30:00.000Z' });
  test.each([
    ['without a signature', {}],
    ['with a signature for another path', phone.sign('/customer-api/auth0/signup')],
    ['with a signature that is ten minutes old', phone.sign(SIGN_IN, '2031-05-14T09:20:00.000Z')],
    ['whose timestamp was changed after signing', { ...phone.sign(SIGN_IN), timestamp: '1936603801' }],
  ])('%s is refused', async (_, headers) => {
    const { status } = await phone.call('POST', '/auth0/signin', { headers, body: credentials });
    expect(status).toBe(403);
  });
});

test('a new device needs the code that was sent, and signs in without a code from then on', async () => {
  const phone = createPhone();
  const first = (await phone.requestSignIn(AMELIA)).body.data;
  expect(first).toMatchObject({ sentOtp: true, lastFour: '1001', countryCode: '44', accessToken: '' });

  const confirm = (otp: string, deviceGuid: string) =>
    phone.call('POST', '/device/token', { body: { email: AMELIA, otp, deviceGuid } });
  const wrong = await confirm('000000', first.deviceGuid);
  expect(wrong.status).toBe(400);
  expect(wrong.body.error.displayMessage).toBeTruthy();

  const resent = await phone.call('POST', `/auth0/resendotp/${first.deviceGuid}`);
  expect((await confirm(ONE_TIME_CODE, first.deviceGuid)).status).toBe(400);
  const { body } = await confirm(ONE_TIME_CODE, resent.body.data.deviceGuid);

  phone.setBearer(body.accessToken);
  expect((await phone.call('GET', '/customer-detail')).body.data.customer.emailId).toBe(AMELIA);
  const again = (await phone.requestSignIn(AMELIA, body.deviceToken)).body.data;
  expect(again.deviceGuid).toBeUndefined();
  expect((await phone.call('GET', '/customer-detail')).status).toBe(401);
  phone.setBearer(again.accessToken);
  expect((await phone.call('GET', '/customer-detail')).status).toBe(200);
});

test('an expired access token is renewed, but only for the customer and the device of the session', async () => {
  const phone = createPhone();
  const { emailId, refreshToken, deviceToken } = await phone.signIn(AMELIA);
  phone.setClock('2031-05-14T10:30:00.000Z');
  expect((await phone.call('GET', '/customer')).status).toBe(401);

  const renew = (body: unknown) => phone.call('POST', '/auth0/renew-accesstoken', { body });
  const other = await phone.signIn('ben@varbo.example');
  for (const wrong of [
    { emailId: other.emailId },
    { deviceToken: other.deviceToken },
    { refreshToken: 'made-up' },
  ]) {
    expect((await renew({ emailId, refreshToken, deviceToken, ...wrong })).status).toBe(400);
  }
  const { body } = await renew({ emailId, refreshToken, deviceToken });
  phone.setBearer(body.data.accessToken);
  expect((await phone.call('GET', '/customer')).body.data.emailId).toBe(AMELIA);
});

test.each([
  ['a wrong password', AMELIA, 'Wrong-1234', 400, 'invalid-credentials'],
  ['a customer of another country', 'olivia@varbo.example', undefined, 400, 'ERR_AUTH0_500'],
  ['a suspended customer', 'grace@varbo.example', undefined, 200, 'suspended'],
])('no session is opened for %s', async (_, emailId, password, status, errorCode) => {
  const answer = await createPhone().requestSignIn(emailId, null, password);
  expect(answer.status).toBe(status);
  expect(answer.body.error.errorCode).toBe(errorCode);
  expect(answer.body.data).toBeUndefined();
});

test('the token from a solved bot check is accepted only once', async () => {
  const phone = createPhone();
  const signIn = () =>
    phone.call('POST', '/auth0/signin', {
      headers: phone.sign(SIGN_IN),
      body: { ...credentials, password: 'Varbo-1234', uiToken: 'solved' },
    });
  expect((await signIn()).status).toBe(200);
  expect((await signIn()).status).toBe(403);
});
