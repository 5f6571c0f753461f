import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { put, takeEvery } from 'typed-redux-saga';
import { answerWallet } from '@/platform/deviceWalletModule';
import { clearJournal, fail, told } from '@/platform/journal';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { initMixpanel } from '@/services/analytics';
import { preparePushProvisioning } from '@/services/deviceWallet';
import { initDD } from '@/services/logging';
import * as alert from '@/shared/device/showAlert';
import { destinations } from '@/shared/navigation/destinations';
import * as navigation from '@/shared/navigation/navigation';
import { clearAppStorage } from '@/state/app/actions';
import { renewTokenRequest } from '@/state/auth/actions';
import { fetchVirtualCard } from '@/state/customer/actions';
import type { RootState } from '@/state/rootState';
import { setCardPushStatus, updateCardPushStatus } from '@/state/settings/actions';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { AddToWalletButton } from './AddToWalletButton';

const AMELIA = 'amelia@varbo.example';
const SECRET = 'GET /customer-api/virtualcarddetail/cardsecret/totp';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
const isOpenFor = jest.spyOn(navigation, 'isOpenFor');
const showAlert = jest.spyOn(alert, 'showAlert').mockImplementation();
const onFlowCompleted = jest.fn();

beforeAll(() => initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' }));
beforeEach(async () => {
  jest.clearAllMocks();
  clearJournal();
  isOpenFor.mockReturnValue(false);
  answerWallet(true);
  await AsyncStorage.clear();
  await initMixpanel(undefined, 'token');
  preparePushProvisioning();
});

/** Shows the button, and waits until the app knows whether a wallet can take the card. */
async function show(email = AMELIA, isTwice = false) {
  const { state, answers } = signInAs(email);
  const given: GivenAnswers = { ...answers };
  const tracking = { params: { screen_name: 'varbo_card', sub_feature: 'menu_varbo_card' } };
  const button = <AddToWalletButton onFlowCompleted={onFlowCompleted} tracking={tracking} />;
  const renewal = function* () {
    yield* takeEvery(renewTokenRequest.start, function* () {
      yield* put(renewTokenRequest.success({} as never));
    });
  };
  const app = await render(
    <>
      {button}
      {isTwice && button}
    </>,
    { sagas: [watchSettingsSagas, watchCustomerSagas, renewal], state, answers: given },
  );
  await act(async () => {
    app.dispatch(updateCardPushStatus.start());
    await app.until(setCardPushStatus);
  });
  const press = () => app.user.press(screen.getByRole('button', { name: 'Add to Apple Wallet' }));
  return { ...app, given, press };
}

const isWaiting = ({ globalLoader }: RootState) => globalLoader.globalLoader;
const pushes = () =>
  told('analytics', 'track')
    .map(([name]) => String(name))
    .filter((name) => name.startsWith('pushprov'));

test('two taps push the card once, even if the button disappears and a token expires meanwhile', async () => {
  const { press, given, getState, unmount } = await show();
  const secret = Promise.withResolvers<void>();
  let isExpired = true;
  given[SECRET] = async () => {
    await secret.promise;
    if (!isExpired) return { data: { data: { cardSecret: 'once' } } };
    isExpired = false;
    return { status: 401 };
  };
  await press();
  await press();
  expect(isWaiting(getState())).toBe(true);
  unmount();
  // From here on the wallet can't say whether it has the card: the app has to rely on the successful push.
  fail('deviceWallet', 'availableWalletServices');
  secret.resolve();
  await waitFor(() => expect(isWaiting(getState())).toBe(false));

  expect(pushes()).toEqual(['pushprov_flow_started', 'pushprov_flow_successful']);
  expect(getState().settings.cardPushStatus).toMatchObject({ canPushCard: false, isCardPushed: true });
  expect(navigate.mock.lastCall).toEqual([
    'PushProvisioningSuccessScreen',
    { walletService: 'apple', sub_feature: 'menu_varbo_card', variant: 'apple' },
  ]);
  const [closed, opened] = [onFlowCompleted, navigate].map(({ mock }) => mock.invocationCallOrder[0] ?? 0);
  expect(closed).toBeLessThan(opened ?? 0);
});

test.each<[string, (given: GivenAnswers) => void, warnings: number]>([
  ['the customer refuses', () => answerWallet(false), 0],
  ['the wallet fails', () => fail('deviceWallet', 'pushCard'), 1],
  ['the card’s secret is lost', (given) => Object.assign(given, { [SECRET]: 'no answer' }), 1],
])('when %s, the customer is told and can try again', async (_, spoil, warnings) => {
  const { press, given, getState, actions } = await show();
  spoil(given);
  await press();
  await waitFor(() => expect(isWaiting(getState())).toBe(false));
  expect(showAlert).toHaveBeenCalledWith('Something went wrong!', 'Please try again later.', 'ok');
  expect(pushes()).toEqual(['pushprov_flow_started', 'pushprov_flow_failed']);
  expect(told('remoteLogging', 'warn')).toHaveLength(warnings);
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.getByRole('button', { name: 'Add to Apple Wallet' })).toBeVisible();
  // Another card may be the customer's by now.
  expect(actions).toContainEqual(fetchVirtualCard.start());
});

test('a push that ends after the sign-out changes nothing for the next customer', async () => {
  const { press, given, dispatch, getState, unmount } = await show();
  const secret = Promise.withResolvers<GivenAnswer>();
  given[SECRET] = () => secret.promise;
  await press();
  // A sign-out takes the screens away too.
  await unmount();
  dispatch(clearAppStorage());
  await act(async () => secret.resolve({ data: { data: { cardSecret: 'once' } } }));
  expect(getState().settings.cardPushStatus).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
});

test('a customer without a debit card is asked to add one, and the app remembers the screen', async () => {
  const { press, user, getState } = await show('kate@varbo.example');
  jest.spyOn(navigation, 'currentScreen').mockReturnValue({ key: 'a', name: 'InstorePayWelcomeScreen' });
  await press();
  expect(screen.getByText(/Before you can add Varbo to your digital wallet/)).toBeOnTheScreen();
  await user.press(screen.getByTestId('add-debit-card-button'));
  expect(navigate.mock.lastCall).toEqual(
    destinations.addDebitCard({ navigatedFrom: 'InstorePayWelcomeScreen' }),
  );
  expect(getState().settings).toMatchObject({ pushProvisionSplashScreen: true, isVarboAnywhere: false });
  expect(pushes()).toEqual([]);
});

test('two buttons open the welcome screen only once, and not before the app may open it', async () => {
  const { dispatch, getState } = await show(AMELIA, true);
  expect(navigate).not.toHaveBeenCalled();
  isOpenFor.mockReturnValue(true);
  await act(async () => dispatch(updateCardPushStatus.start()));
  await waitFor(() => expect(getState().spendPersist.instoreWelcomeShown).toBe(true));
  expect(navigate.mock.calls).toEqual([['InstorePayWelcomeScreen', { variant: 'apple' }]]);
});
