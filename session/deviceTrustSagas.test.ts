import { RegistrationCode } from '@/shared/domain/registrationCode';
import {
  completeAuthDetails,
  deviceTokenRequest,
  logOutRequest,
  sendDeviceOtpRequest,
  setDeviceGuid,
} from '@/state/auth/actions';
import { appInitialisation } from '@/state/init';
import { beforeOnboarding, fetchOnboardingAgreements } from '@/state/signUp/actions';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { EMAIL, settled, startSession, watchNavigation } from '@/testing/session';

jest.mock('@/platform/keyStore');

/** Starts a session whose back end answers `call` only when `answerLate` is called. */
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

test('only one new code is requested at a time, and a late answer leaves the next device check alone', async () => {
  const app = startSlowly('POST /customer-api/auth0/resendotp/check-1');
  for (const _press of [1, 2]) app.dispatch(sendDeviceOtpRequest.start({ deviceGuid: 'check-1' }));
  app.dispatch(logOutRequest());
  app.dispatch(setDeviceGuid('check-2'));
  await app.answerLate({ data: { deviceGuid: 'check-1-again' } });
  expect(app.requests).toHaveLength(1);
  expect(app.getState().auth.deviceGuid).toBe('check-2');
});

test.each([
  ['has given up', logOutRequest()],
  ['starts the app anew', appInitialisation.start()],
])('a customer who %s is not signed in by a late answer to their code', async (_, end) => {
  const app = startSlowly('POST /customer-api/device/token');
  app.dispatch(deviceTokenRequest.start({ email: EMAIL, otp: '246810', deviceGuid: 'check-1' }));
  app.dispatch(end);
  await app.answerLate({ deviceToken: 'device-1', accessToken: 'access-1' });
  expect(app.getState().auth.token).toBeUndefined();
  expect(app.actions.some(completeAuthDetails.start.match)).toBe(false);
});

test.each([
  [RegistrationCode.PERSONAL_DETAIL, ['PersonalDetails'], []],
  [RegistrationCode.INTRODUCTION, ['AccountSetup'], [beforeOnboarding.start()]],
  [RegistrationCode.REVIEW, ['ACCEPTED'], []],
  [RegistrationCode.REQUIRES_SIGNATURE, ['CreditSuccess'], [fetchOnboardingAgreements.start()]],
  [RegistrationCode.CARD_DETAIL, [], [completeAuthDetails.start()]],
  [undefined, [], [completeAuthDetails.start()]],
])(
  'once the device is trusted, a registration at stage %p goes on at %p',
  async (registrationStageId, screens, starts) => {
    const routes = watchNavigation();
    const app = startSession({
      answers: {
        'POST /customer-api/device/token': { data: { deviceToken: 'device-1', accessToken: 'access-1' } },
      },
    });
    app.dispatch(
      deviceTokenRequest.start({ email: EMAIL, otp: '246810', deviceGuid: 'check-1', registrationStageId }),
    );
    await settled();
    expect(routes.map((route) => (route as { name: string }).name)).toEqual(screens);
    const started = [beforeOnboarding, fetchOnboardingAgreements, completeAuthDetails].map(
      ({ start }) => start,
    );
    expect(app.actions.filter((action) => started.some(({ match }) => match(action)))).toEqual(starts);
  },
);
