import { createIntl } from 'react-intl';
import { clearAuthHeaders, setBearer } from '@/api/bearer';
import { callConfig } from '@/i18n/callConfig';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import { goBack } from '@/shared/navigation/navigation';
import { logOutRequest } from '@/state/auth/actions';
import { resetPasswordRequest } from '@/state/signUp/actions';
import { startSagas } from '@/testing/startSagas';
import { watchLoggerSagas } from '../logger/loggerSagas';
import { forgotPassword } from './forgotPassword';

jest.mock('@/shared/navigation/navigation');

const reset = (country: CountryCode, status: number) => {
  callConfig.intl = createIntl({ locale: 'en' });
  const tenant = country === CountryCode.US ? 'us' : 'gb';
  const app = startSagas([forgotPassword, watchLoggerSagas], {
    state: { app: { country } },
    answers: { [`POST /identity/${tenant}/dbconnections/change_password`]: { status, data: 'answer' } },
  });
  app.dispatch(resetPasswordRequest.start({ email: 'nora@example.com' }));
  return app;
};

test.each([
  [CountryCode.GB, 'GB'],
  [CountryCode.IE, 'GB'],
  [CountryCode.US, 'US'],
] as const)('in country %s tenant %s sends the link and gets no access token', async (country, tenant) => {
  const say = jest.spyOn(toast, 'success').mockImplementation();
  setBearer('access-1');
  const app = reset(country, 200);
  await app.until(resetPasswordRequest.success);
  clearAuthHeaders();
  expect(app.requests[0]?.headers.authorization).toBeUndefined();
  expect(app.requests[0]?.body).toEqual({
    email: 'nora@example.com',
    client_id: PRODUCTION_ENV.AUTH0_CLIENT_ID[tenant],
    connection: PRODUCTION_ENV.AUTH_CONFIG_CONNECTION[tenant],
  });
  expect(say).toHaveBeenCalledWith("We've just sent you an email to reset your password.");
});

test('a refusal is shown once, and the customer stays where they are', async () => {
  const showError = jest.spyOn(toast, 'error').mockImplementation();
  jest.mocked(goBack).mockClear();
  const app = reset(CountryCode.GB, 401);
  await app.until(resetPasswordRequest.error);
  expect(showError).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();
  expect(app.actions.some(logOutRequest.match)).toBe(false);
});
