import { store } from '@/app/store';
import { clearJournal, fail, silence } from '@/platform/journal';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { PASSWORD } from '@/sandbox/people/people';
import { CountryCode } from '@/shared/domain/country';
import { setAppCountry } from '@/state/app/actions';
import { authenticateRequest, deviceTokenRequest, logOutRequest } from '@/state/auth/actions';
import { initialiseSDKs } from '@/state/init';
import type { RootState } from '@/state/rootState';
import { answerWith } from '@/testing/backEndAnswers';
import { answerFromSandbox } from '@/testing/sandboxAnswers';

jest.mock('@/platform/keyStore');

const SDKS = [
  'analytics',
  'attribution',
  'cardVault',
  'deviceRisk',
  'deviceWallet',
  'flags',
  'liveChat',
  'localPush',
  'pushNotifications',
  'remoteLogging',
  'sessionRecording',
  'updates',
];
const EMAIL = 'amelia@varbo.example';
const LONGEST_WAIT = 15_000;

const getState = () => store.getState() as RootState;

async function until(isReached: (state: RootState) => unknown) {
  for (let waited = 0; !isReached(getState()); waited += 100) {
    if (waited > LONGEST_WAIT) throw new Error(`Nobody waits that long for ${isReached}`);
    await jest.advanceTimersByTimeAsync(100);
  }
}

async function start() {
  store.dispatch(initialiseSDKs.start());
  await until(({ request }) => request[initialiseSDKs.loadingKey]?.status === 'SUCCESS');
  store.dispatch(setAppCountry(CountryCode.GB));
}

const enterPassword = () =>
  store.dispatch(
    authenticateRequest.start({ email: EMAIL, password: PASSWORD, skipOtpSend: false, uiToken: '' }),
  );
const seeApp = () => until(({ auth }) => auth.activeRouter === 'APP');

async function signOut() {
  store.dispatch(logOutRequest());
  await until(({ auth }) => auth.activeRouter === 'GUEST' && !auth.token);
}

beforeAll(async () => {
  // The wallet warns in the console when it is off.
  jest.spyOn(console, 'warn').mockImplementation();
  jest.useFakeTimers();
  answerWith(answerFromSandbox(createSandbox({ now: () => new Date() })));
  await start();
  enterPassword();
  await until(({ auth }) => auth.deviceGuid);
  const { deviceGuid = '' } = getState().auth;
  store.dispatch(deviceTokenRequest.start({ email: EMAIL, otp: ONE_TIME_CODE, deviceGuid }));
  await seeApp();
  await signOut();
});
afterAll(() => jest.useRealTimers());

describe.each([
  ['fails', fail],
  ['never answers', silence],
])('if an outside service %s,', (_, spoil) => {
  test.each(SDKS)('such as %s, customers can still start the app, sign in and sign out', async (sdk) => {
    clearJournal();
    spoil(sdk, '*');
    await start();
    enterPassword();
    await seeApp();
    await signOut();
  });
});
