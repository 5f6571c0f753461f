import {
  completeAuthDetails,
  deviceTokenRequest,
  logOutRequest,
  sendDeviceOtpRequest,
  setDeviceGuid,
} from '@/state/auth/actions';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { EMAIL, startSession } from './testSession';

jest.mock('@/platform/keyStore');

/** A back end that answers one call when it is told to. */
function startSlowly(call: string) {
  let answer: (given: GivenAnswer) => void = () => {};
  const app = startSession({
    answers: {
      [call]: () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    },
  });
  const answerLate = async (data: object) => {
    answer({ data });
    await new Promise((resolve) => setTimeout(resolve));
  };
  return { ...app, answerLate };
}

test('one new code is asked for at a time, and what comes of it leaves the next check alone', async () => {
  const app = startSlowly('POST /customer-api/auth0/resendotp/check-1');
  for (const _press of [1, 2]) app.dispatch(sendDeviceOtpRequest.start({ deviceGuid: 'check-1' }));
  app.dispatch(logOutRequest());
  app.dispatch(setDeviceGuid('check-2'));
  await app.answerLate({ data: { deviceGuid: 'check-1-again' } });
  expect(app.requests).toHaveLength(1);
  expect(app.getState().auth.deviceGuid).toBe('check-2');
});

test('the answer to a code signs in nobody who has given up', async () => {
  const app = startSlowly('POST /customer-api/device/token');
  app.dispatch(deviceTokenRequest.start({ email: EMAIL, otp: '246810', deviceGuid: 'check-1' }));
  app.dispatch(logOutRequest());
  await app.answerLate({ deviceToken: 'device-1', accessToken: 'access-1' });
  expect(app.getState().auth.token).toBeUndefined();
  expect(app.actions.some(completeAuthDetails.start.match)).toBe(false);
});
