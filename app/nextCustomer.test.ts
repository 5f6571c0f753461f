import AsyncStorage from '@react-native-async-storage/async-storage';
import { journal } from '@/platform/journal';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { PASSWORD } from '@/sandbox/people/people';
import { findCustomer } from '@/sandbox/state';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import { setAppCountry } from '@/state/app/actions';
import {
  authenticateRequest,
  deviceTokenRequest,
  logOutRequest,
  savePasscode,
  savePasscodeRequest,
} from '@/state/auth/actions';
import { appInitialisation, fetchStartupData } from '@/state/init/actions';
import type { RootState } from '@/state/rootState';
import { answerWith } from '@/testing/backEndAnswers';
import { answerFromSandbox } from '@/testing/sandboxAnswers';
import { persistor, store } from './store';

jest.mock('@/platform/keyStore');
jest.spyOn(toast, 'success').mockImplementation();

const AMELIA = 'amelia@varbo.example';
const BEN = 'ben@varbo.example';
const PASSCODE = '7391';

const secureStore =
  jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore').entries;
const sandbox = createSandbox({ now: () => new Date() });
const requests = answerWith(answerFromSandbox(sandbox));
const getState = () => store.getState() as RootState;

function until(isReached: (state: RootState) => boolean) {
  return new Promise<void>((resolve) => {
    const stop = store.subscribe(() => {
      if (!isReached(getState())) return;
      stop();
      resolve();
    });
  });
}

/** Ends when nothing is under way any more. */
const success = ({ loadingKey }: { loadingKey: string }) =>
  until(
    ({ request, loading }) =>
      request[loadingKey]?.status === 'SUCCESS' && !Object.values(loading).includes(true),
  );

async function signIn(email: string) {
  const { deviceGuid: former } = getState().auth;
  store.dispatch(authenticateRequest.start({ email, password: PASSWORD, skipOtpSend: false, uiToken: '' }));
  await until(({ auth }) => auth.deviceGuid !== former);
  const { deviceGuid = '' } = getState().auth;
  store.dispatch(deviceTokenRequest.start({ email, otp: ONE_TIME_CODE, deviceGuid }));
  await success(fetchStartupData);
}

/** The texts that hold what the app remembers, and what of it lies open on the device. */
async function remembered() {
  await persistor.flush();
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  return { state: JSON.stringify(getState()), stored: JSON.stringify(stored) };
}

/** Finds each of the texts as a whole. */
const anyOf = (texts: (string | undefined)[]) => new RegExp(`\\b(${texts.filter(Boolean).join('|')})\\b`);

/** All by which a customer could be recognised. */
function marksOf(email: string) {
  const customer = findCustomer(sandbox.state, email);
  const purchases = customer?.purchases.map(({ id }) => id) ?? [];
  return anyOf([email, customer?.lastName, customer?.contactNumber, `V0000${customer?.id}`, ...purchases]);
}

let duringFirst: Awaited<ReturnType<typeof remembered>>;
let duringNext: typeof duringFirst;
let sentToNext: unknown[];
let toldOfNext: unknown[];

beforeAll(async () => {
  store.dispatch(appInitialisation.start());
  await success(appInitialisation);
  store.dispatch(setAppCountry(CountryCode.GB));
  await signIn(AMELIA);
  store.dispatch(savePasscode(PASSCODE));
  await success(savePasscodeRequest);
  duringFirst = await remembered();

  const [sent, told] = [requests.length, journal.length];
  store.dispatch(logOutRequest());
  await until(({ auth }) => !auth.token);
  await signIn(BEN);
  duringNext = await remembered();
  sentToNext = requests.slice(sent);
  toldOfNext = journal.slice(told);
});

test('the next customer meets nothing of the one before', () => {
  expect(duringFirst.state).toMatch(marksOf(AMELIA));
  expect(duringNext.state).toMatch(marksOf(BEN));
  for (const place of [duringNext, sentToNext, toldOfNext]) {
    expect(JSON.stringify(place)).not.toMatch(marksOf(AMELIA));
  }
});

test('the secure store keeps the session, and for each customer device trust and passcode', () => {
  expect([...secureStore.keys()].sort()).toEqual([
    '826_ameliavarbo.exampleDEVICE_GUID',
    '826_ameliavarbo.exampleDEVICE_TOKEN',
    '826_ameliavarbo.exampleFIRST_NAME',
    '826_ameliavarbo.examplePASSCODE',
    '826_benvarbo.exampleDEVICE_GUID',
    '826_benvarbo.exampleDEVICE_TOKEN',
    'ONESIGNAL_SIGNED_CUSTOMER_ID',
    'REFRESH_TOKEN',
    'USER_EMAIL',
  ]);
});

test('no secret lies open or is told to anybody', () => {
  const { sessions } = sandbox.state;
  const kept = sessions.flatMap(({ refreshToken, deviceToken }) => [refreshToken, deviceToken]);
  const secrets = anyOf([PASSWORD, PASSCODE, ONE_TIME_CODE, ...kept]);
  const bearers = anyOf(sessions.flatMap(({ accessTokens }) => accessTokens.map(({ token }) => token)));
  // The vault sends the bearer to the back end.
  const told = journal.filter(({ sdk }) => sdk !== 'cardVault');
  for (const place of [duringFirst, duringNext, told]) expect(JSON.stringify(place)).not.toMatch(secrets);
  for (const place of [duringFirst.stored, duringNext.stored, told]) {
    expect(JSON.stringify(place)).not.toMatch(bearers);
  }
  const inLogsAndEvents = told.filter(({ sdk }) => sdk === 'remoteLogging' || sdk === 'analytics');
  expect(JSON.stringify(inLogsAndEvents)).not.toMatch(anyOf([AMELIA, BEN]));
});
