import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { put, takeEvery } from 'typed-redux-saga';
import { setBearer } from '@/api/bearer';
import { biometrics } from '@/platform/biometrics';
import { clearJournal, journal, told } from '@/platform/journal';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { initDD } from '@/services/logging';
import { SecureActionStore } from '@/session/secureActions';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { renewTokenRequest } from '@/state/auth/actions';
import { SecureAction } from '@/state/settings/types';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { Button } from '@/ui/controls/Button';
import { StyledText } from '@/ui/text/StyledText';
import { useCardReveal } from './useCardReveal';

const VAULT = 'POST /customer-api/re-generate-card';
const RECORD = 'GET /customer-api/virtualcarddetail';
const NUMBER = '5390120000001001';
const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };
const given = { data: { data: { PAN: NUMBER, CVV: '201', cardExpDate: '10/29' } } };

const authenticate = jest.spyOn(biometrics, 'authenticate');
const addListener = jest.spyOn(AppState, 'addEventListener');
const tellError = jest.spyOn(toast, 'error').mockImplementation();

function Card() {
  const { fullCard, reveal, drop } = useCardReveal();
  return (
    <>
      <StyledText>{fullCard?.PAN ?? 'masked'}</StyledText>
      <Button title="Reveal" onPress={() => reveal()} />
      <Button title="Drop" onPress={drop} />
    </>
  );
}

/** Whether an expired token can be renewed. */
let isRenewed = true;
function* renewal() {
  yield* takeEvery(renewTokenRequest.start, function* () {
    yield* put(isRenewed ? renewTokenRequest.success({} as never) : renewTokenRequest.error());
  });
}

async function show(answers: GivenAnswers = {}, hasActivePaymentCard = true) {
  const customerSpend = { hasActivePaymentCard } as CustomerSpend;
  const app = await render(<Card />, {
    sagas: [renewal, watchCustomerSagas],
    state: { customer: { virtualCard, customerSpend } },
    answers: { [VAULT]: given, [RECORD]: { data: { data: virtualCard } }, ...answers },
  });
  const press = (name: string) => app.user.press(screen.getByRole('button', { name }));
  return { ...app, press };
}

type Shown = Awaited<ReturnType<typeof show>>;

const become = (state: AppStateStatus) =>
  act(async () => {
    for (const [, listener] of addListener.mock.calls) listener(state);
  });

beforeAll(() => initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' }));
beforeEach(async () => {
  jest.clearAllMocks();
  clearJournal();
  isRenewed = true;
  authenticate.mockResolvedValue({ success: true });
  await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, true);
});

test('one check reveals the card, even if a PIN covers the app, and the number stays out of the store', async () => {
  const check = Promise.withResolvers<{ success: boolean }>();
  authenticate.mockReturnValue(check.promise);
  const { press, getState, actions } = await show();
  await press('Reveal');
  await press('Reveal');
  await become('background');
  await become('active');
  expect(screen.getByText('masked')).toBeVisible();
  await act(async () => check.resolve({ success: true }));
  expect(await screen.findByText(NUMBER)).toBeVisible();
  expect(authenticate).toHaveBeenCalledTimes(1);
  expect(JSON.stringify([getState(), actions, journal])).not.toContain(NUMBER);

  // A glance at the app switcher.
  await become('inactive');
  expect(screen.getByText('************1001')).toBeVisible();
  await become('active');
  expect(screen.getByText(NUMBER)).toBeVisible();
  expect(authenticate).toHaveBeenCalledTimes(1);

  await become('background');
  expect(screen.getByText('masked')).toBeVisible();
});

test.each([
  ['is dropped', ({ press }: Shown) => press('Drop')],
  ['goes to the background with the app', () => become('background')],
])('a late answer from the vault is ignored once the card %s', async (_, end) => {
  const vault = Promise.withResolvers<typeof given>();
  const app = await show({ [VAULT]: () => vault.promise });
  await app.press('Reveal');
  await end(app);
  await act(async () => vault.resolve(given));
  expect(screen.getByText('masked')).toBeVisible();

  await become('active');
  await app.press('Reveal');
  expect(await screen.findByText(NUMBER)).toBeVisible();
  expect(authenticate).toHaveBeenCalledTimes(2);
});

test.each<[string, { vault: GivenAnswers[string][]; renewed?: boolean; shown: boolean; calls: number }]>([
  ['an expired token is renewed', { vault: [{ status: 401 }, given], shown: true, calls: 2 }],
  ['the new token is refused too', { vault: [{ status: 401 }, { status: 401 }], shown: false, calls: 2 }],
  ['the session is over', { vault: [{ status: 401 }], renewed: false, shown: false, calls: 1 }],
  ['the vault fails', { vault: [{ status: 500 }], shown: false, calls: 1 }],
])(
  'the vault is asked a second time only if a token was renewed (%s)',
  async (_, { vault, renewed = true, shown, calls }) => {
    isRenewed = renewed;
    setBearer('access-1');
    const { press, requests } = await show({ [VAULT]: () => vault.shift() as typeof given });
    await press('Reveal');
    expect(await screen.findByText(shown ? NUMBER : 'masked')).toBeVisible();
    expect(requests.filter(({ vault }) => vault)).toHaveLength(calls);
    const said = 'There was an error fetching card details. Please try again';
    expect(tellError.mock.calls).toEqual(shown ? [] : [[said]]);
    expect(told('remoteLogging', 'warn')).toHaveLength(shown ? 0 : 1);
  },
);

test('the card is not fetched without a passed check, nor while the customer has tasks left to do', async () => {
  authenticate.mockResolvedValue({ success: false, error: 'user_cancel' });
  const refused = await show();
  await refused.press('Reveal');
  expect(refused.requests).toEqual([]);
  await refused.unmount();

  const busy = await show({}, false);
  await busy.press('Reveal');
  expect(busy.requests).toEqual([]);
  expect(authenticate).toHaveBeenCalledTimes(1);
});
