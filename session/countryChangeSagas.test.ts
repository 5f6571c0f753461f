import { CountryCode } from '@/shared/domain/country';
import { setAppCountry } from '@/state/app/actions';
import { authenticateRequest, renewTokenRequest } from '@/state/auth/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import { setMockCountry } from '@/state/mock/actions';
import { EMAIL, secrets, settled, startSession, storeSession } from '@/testing/session';

jest.mock('@/platform/keyStore');

const signIn = authenticateRequest.start({ email: EMAIL, password: 'x', skipOtpSend: false, uiToken: '' });

test('a customer whose country turns out to be another one can still come back', async () => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const app = startSession();
  app.dispatch(setAppCountry(CountryCode.GB));
  app.dispatch(signIn);
  await app.until(globalLoaderRequest);
  app.dispatch(setAppCountry(CountryCode.US));
  app.dispatch(setAppCountry(CountryCode.IE));
  await settled();
  expect(secrets.get('372_anna1example.comPASSCODE')).toBe('0123');
  expect([...secrets.keys()].filter((key) => /^(826|840)/.test(key))).toEqual([]);
  app.dispatch(renewTokenRequest.start());
  await app.until(renewTokenRequest.success);
});

test('a guest who looks at another country leaves the stored entries where they are', async () => {
  storeSession();
  const app = startSession();
  app.dispatch(setAppCountry(CountryCode.GB));
  app.dispatch(setAppCountry(CountryCode.US));
  await settled();
  expect(secrets.get('826_anna1example.comDEVICE_TOKEN')).toBe('device-1');
});

test('a developer who looks at another country stays signed in', async () => {
  storeSession();
  const app = startSession();
  app.dispatch(setAppCountry(CountryCode.GB));
  app.dispatch(signIn);
  await app.until(globalLoaderRequest);
  app.dispatch(setMockCountry(CountryCode.US));
  app.dispatch(setAppCountry(CountryCode.GB));
  await settled();
  expect(secrets.get('826_anna1example.comDEVICE_TOKEN')).toBe('device-1');
  app.dispatch(renewTokenRequest.start());
  await app.until(renewTokenRequest.success);
});
