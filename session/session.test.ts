import { all } from 'typed-redux-saga';
import { client } from '@/api/clients';
import { runSagaApi } from '@/api/runSagaApi';
import { expireAccessTokens } from '@/sandbox/auth/sessions';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { PASSWORD } from '@/sandbox/people/people';
import { toast } from '@/shared/device/toast';
import {
  authenticateRequest,
  deviceTokenRequest,
  logOutRequest,
  logOutSuccess,
  renewTokenRequest,
} from '@/state/auth/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import { answerFromSandbox } from '@/testing/sandboxAnswers';
import { startSession } from '@/testing/session';

jest.mock('@/platform/keyStore');
jest.spyOn(toast, 'success').mockImplementation();

const EMAIL = 'amelia@varbo.example';
const SPEND = '/customer-api/v2/spend';

const sandbox = createSandbox({ now: () => new Date() });

const start = (...sagas: (() => Generator)[]) =>
  startSession({ answers: answerFromSandbox(sandbox) }, ...sagas);

const signIn = authenticateRequest.start({
  email: EMAIL,
  password: PASSWORD,
  skipOtpSend: false,
  uiToken: '',
});

test('a session with the local back end lasts from the first sign-in to the sign-out', async () => {
  const newDevice = start();
  newDevice.dispatch(signIn);
  await newDevice.until(authenticateRequest.error);
  const { deviceGuid = '' } = newDevice.getState().auth;
  newDevice.dispatch(deviceTokenRequest.start({ email: EMAIL, otp: ONE_TIME_CODE, deviceGuid }));
  await newDevice.until(deviceTokenRequest.success);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(newDevice.getState().auth).toMatchObject({ activeRouter: 'APP', customer: { emailId: EMAIL } });
  newDevice.stop();

  expireAccessTokens(sandbox.state);
  const spends: unknown[] = [];
  const expired = start(function* () {
    const fetchSpend = function* () {
      spends.push((yield* runSagaApi(client.get(SPEND))).data);
    };
    yield* all([fetchSpend(), fetchSpend(), fetchSpend()]);
  });
  await expired.until(globalLoaderRequest);
  expect(spends).toEqual(Array(3).fill(expect.objectContaining({ currency: 'GBP' })));
  expect(expired.requests.filter(({ path }) => path.endsWith('renew-accesstoken'))).toHaveLength(1);

  expired.dispatch(logOutRequest());
  await expired.until(logOutSuccess);
  expired.dispatch(renewTokenRequest.start());
  await expired.until(renewTokenRequest.error);
  expect(expired.getState().auth.activeRouter).toBe('GUEST');
});
