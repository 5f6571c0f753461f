import { isDeepStrictEqual } from 'node:util';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { UnknownAction } from '@reduxjs/toolkit';
import { biometrics } from '@/platform/biometrics';
import { journal } from '@/platform/journal';
import { keyValueStore } from '@/platform/keyValueStore';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { PASSWORD } from '@/sandbox/people/people';
import { findCustomer } from '@/sandbox/state';
import { keepLaunchLink } from '@/session/secureEntries';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import { setAppCountry, setIncidentHidden } from '@/state/app/actions';
import {
  appStartAuth,
  authenticateRequest,
  deviceTokenRequest,
  logOutRequest,
  savePasscode,
} from '@/state/auth/actions';
import { setCardAddedTimestamp, setDebitCardSuccessfullyAdded } from '@/state/card/actions';
import {
  fetchDebitCardRelinkRequired,
  fetchLimitBuilderInfo,
  fetchVirtualCard,
} from '@/state/customer/actions';
import { appInitialisation, fetchStartupData } from '@/state/init';
import { fetchOpenBankingConnectedAccounts } from '@/state/openBanking/actions';
import { saveRecentlySearchedRetailer } from '@/state/retailer/actions';
import type { RootState } from '@/state/rootState';
import { toggleSecureAction } from '@/state/settings/actions';
import { setSocureUUID } from '@/state/signUp/actions';
import { fetchUSLoanAgreement } from '@/state/spend/agreements/actions';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import { setInstoreWelcomeShown, setShownRewardsAmount } from '@/state/spend/unlock/actions';
import { setViewed } from '@/state/viewed/actions';
import { answerWith } from '@/testing/backEndAnswers';
import { answerFromSandbox } from '@/testing/sandboxAnswers';
import { persistor, store } from './store';

jest.mock('@/platform/keyStore');
jest.mock('@/platform/documents');
jest.spyOn(toast, 'success').mockImplementation();
jest.spyOn(biometrics, 'authenticate').mockResolvedValue({ success: true });

const AMELIA = 'amelia@varbo.example';
const BEN = 'ben@varbo.example';
const PASSCODE = '7391';

const secureStore =
  jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore').entries;
const { files } = jest.requireMock<typeof import('@/platform/__mocks__/documents')>('@/platform/documents');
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

/** Waits until the operation has succeeded and nothing else is under way. */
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

async function idle() {
  do await new Promise((resolve) => setTimeout(resolve, 20));
  while (Object.values(getState().loading).includes(true));
}

/** All that the app remembers, by the place where it is kept: a slice of its state or a store of the device. */
async function remembered() {
  await idle();
  await persistor.flush();
  const { loading, request, ...slices } = getState();
  // Entries under "varbo." are left out: outside SDKs write them, at any time.
  const keys = (await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith('varbo.'));
  const openStore = Object.fromEntries(await AsyncStorage.multiGet(keys));
  return { ...slices, openStore, secureStore: Object.fromEntries(secureStore), documents: [...files] };
}

type Memory = Awaited<ReturnType<typeof remembered>>;

/** The entries that have changed between the two, as "place.name". */
function changes(before: Memory, after: Memory) {
  return Object.entries(after).flatMap(([place, held]) => {
    const former: object = before[place as keyof Memory];
    const read = (from: object, name: string) => from[name as keyof typeof from];
    return Object.keys({ ...former, ...held })
      .filter((name) => !isDeepStrictEqual(read(former, name), read(held, name)))
      .map((name) => `${place}.${name}`);
  });
}

/** Matches any of the texts where it stands as a whole word. */
const anyOf = (texts: (string | undefined)[]) => new RegExp(`\\b(${texts.filter(Boolean).join('|')})\\b`);

/** Matches everything that could identify the customer. */
function marksOf(email: string) {
  const customer = findCustomer(sandbox.state, email);
  const purchases = customer?.purchases.map(({ id }) => id) ?? [];
  return anyOf([email, customer?.lastName, customer?.contactNumber, `V0000${customer?.id}`, ...purchases]);
}

/** Steps of a first customer that leave something on the device or in the app's state. */
const visit: (UnknownAction | (() => unknown))[] = [
  savePasscode(PASSCODE),
  toggleSecureAction.start('login'),
  saveRecentlySearchedRetailer.start({ id: 1004 }),
  fetchRetailer.start({ retailerId: 1004 }),
  fetchUSLoanAgreement.start({ purchaseUnlockChannel: 'ONLINE', varboNow: false }),
  fetchVirtualCard.start(undefined),
  fetchOpenBankingConnectedAccounts.start(),
  fetchAnnualStatements.start(),
  fetchLimitBuilderInfo.start(undefined),
  setShownRewardsAmount(12),
  setInstoreWelcomeShown(true),
  setViewed('REFER_A_FRIEND_BANNER'),
  setIncidentHidden({ component: 'app', incidentId: 'incident' }),
  setDebitCardSuccessfullyAdded(true),
  setCardAddedTimestamp('2026-03-02T12:00:00Z'),
  setSocureUUID('check'),
  () => keepLaunchLink('varbo://refer'),
  () => keyValueStore.setItem(StorageKey.INVITE_CODE, 'FRIEND'),
  () => keyValueStore.setItem('WHAT_NOBODY_LISTED', 'yet'),
];

let asGuest: Memory;
let duringFirst: Memory;
let afterFirst: Memory;
let duringNext: Memory;
let sentToNext: unknown[];
let toldOfNext: unknown[];

beforeAll(async () => {
  store.dispatch(appInitialisation.start());
  await success(appInitialisation);
  store.dispatch(setAppCountry(CountryCode.GB));
  store.dispatch(appStartAuth());
  asGuest = await remembered();
  await signIn(AMELIA);
  for (const step of visit) {
    if (typeof step === 'function') await step();
    else store.dispatch(step);
    await idle();
  }
  duringFirst = await remembered();

  const [sent, told] = [requests.length, journal.length];
  // These operations are still under way when the customer signs out.
  for (const { start } of [fetchStartupData, fetchDebitCardRelinkRequired]) store.dispatch(start());
  store.dispatch(logOutRequest());
  // This entry goes once the push service has forgotten the customer.
  while (secureStore.has(StorageKey.ONESIGNAL_SIGNED_CUSTOMER_ID)) await idle();
  afterFirst = await remembered();
  await signIn(BEN);
  duringNext = await remembered();
  sentToNext = requests.slice(sent);
  toldOfNext = journal.slice(told);
});

test('after a sign-out only what belongs to the device, or waits for the customer to come back, is left', () => {
  expect(changes(asGuest, afterFirst).sort()).toEqual([
    'app.intercomInitialised',
    'auth.isAppReady',
    'openStore.ADVERTISING_ID',
    'openStore.APPSFLYER_ID',
    'openStore.BIOMETRICS_LOGIN_ENABLED',
    'openStore.persist:spend',
    'openStore.persist:viewed',
    'secureStore.826_ameliavarbo.exampleDEVICE_GUID',
    'secureStore.826_ameliavarbo.exampleDEVICE_TOKEN',
    'secureStore.826_ameliavarbo.exampleFIRST_NAME',
    'secureStore.826_ameliavarbo.examplePASSCODE',
    'settings.biometrics',
    'spendPersist.instoreWelcomeShown',
    'viewed.REFER_A_FRIEND_BANNER',
  ]);
});

test('nothing that identifies the first customer is remembered, sent or reported for the next one', () => {
  expect(JSON.stringify(duringFirst)).toMatch(marksOf(AMELIA));
  expect(JSON.stringify(duringNext)).toMatch(marksOf(BEN));
  for (const place of [duringNext, sentToNext, toldOfNext]) {
    expect(JSON.stringify(place)).not.toMatch(marksOf(AMELIA));
  }
});

test('no secret is kept outside the secure store or told to an outside service', () => {
  const { sessions } = sandbox.state;
  const kept = sessions.flatMap(({ refreshToken, deviceToken }) => [refreshToken, deviceToken]);
  const secrets = anyOf([PASSWORD, PASSCODE, ONE_TIME_CODE, ...kept]);
  const bearers = anyOf(sessions.flatMap(({ accessTokens }) => accessTokens.map(({ token }) => token)));
  // The vault is left out: it has to know the bearer, which it sends to the back end.
  const told = journal.filter(({ sdk }) => sdk !== 'cardVault');
  for (const { secureStore: _, ...open } of [duringFirst, duringNext]) {
    expect(JSON.stringify(open)).not.toMatch(secrets);
    expect(JSON.stringify(open.openStore)).not.toMatch(bearers);
  }
  for (const hidden of [secrets, bearers]) expect(JSON.stringify(told)).not.toMatch(hidden);
  const inLogsAndEvents = told.filter(({ sdk }) => sdk === 'remoteLogging' || sdk === 'analytics');
  expect(JSON.stringify(inLogsAndEvents)).not.toMatch(anyOf([AMELIA, BEN]));
});
