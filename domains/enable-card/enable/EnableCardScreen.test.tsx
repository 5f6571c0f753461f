import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { passDeviceCheck } from '@/domains/card/reveal/deviceCheck';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { agreementsFlow } from '@/sagas/spend/agreementsFlow';
import { purchaseProductsFlow } from '@/sagas/spend/purchaseProductsFlow';
import { purchaseUnlockFlow } from '@/sagas/spend/purchaseUnlockFlow';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { guardSecureAction } from '@/session/guardSecureAction';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { EnableCardRouteParams } from '@/shared/domain/ecjParams';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { clearPurchaseUnlockProduct } from '@/state/spend/products/actions';
import { setCurrentRetailer } from '@/state/spend/retailer/actions';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails, makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { ECJContext } from '../ECJContext';
import { EnableCardScreen } from './EnableCardScreen';

jest.mock('@/session/guardSecureAction');
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const addListener = jest.spyOn(AppState, 'addEventListener');
const tellError = jest.spyOn(toast, 'error').mockImplementation();

const UNLOCK = 'POST /customer-api/unlock-purchase';
const SPEND = 'GET /customer-api/v2/spend';
const PRODUCTS = 'GET /customer-api/v1/customers/purchases/products';
const SHOP_PAGE = 'https://shop.example/checkout';
const SIGNED = 'GET /customer-api/agreement/signature/uk-rca-instore-fees/signed';
const product = {
  code: 'payIn4Over6w25dwn',
  fees: { online: 2.5, instore: 0 },
  status: { allowed: true },
  downPayment: 0.25,
} as never;
const customerSpend = { currency: 'GBP', hasActivePaymentCard: true } as CustomerSpend;
const unlock = {
  currentlyActive: true,
  withVarboNow: false,
  loanProductCode: 'payIn4Over6w25dwn',
  purchaseUnlockChannel: 'ONLINE',
  purchaseUnlockType: 'RETAILER',
};
const unlocked = {
  ...customerSpend,
  unlock,
  activePurchaseUnlock: { ...unlock, retailerId: 7 },
} as CustomerSpend;

interface Given {
  params?: Partial<EnableCardRouteParams>;
  spend?: CustomerSpend;
  answers?: GivenAnswers;
  /** In seconds: when the customer begins to use the screen. */
  after?: number;
}

async function open({ params, spend = customerSpend, answers, after = 0.5 }: Given = {}) {
  const setECJParams = jest.fn();
  const draw = () => (
    <ECJContext value={{ params: null, setECJParams }}>
      <EnableCardScreen />
    </ECJContext>
  );
  const app = await render(draw(), {
    sagas: [watchCustomerSagas, purchaseUnlockFlow, purchaseProductsFlow, agreementsFlow],
    params: { retailerId: 7, retailerName: 'Corner Shop', fromPurchaseSelection: true, ...params },
    state: {
      flags: { [BooleanFlag.NEW_ECJ_FLOW_ENABLED]: true, [BooleanFlag.VOUCHERS]: true },
      customer: {
        customerDetails: makeCustomerDetails(),
        customerSpend: spend,
        customerSpendRetailerId: 7,
        virtualCard: { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' },
      },
      spend: {
        purchaseProducts: { debits: [], loans: [product] },
        purchaseProductsRetailerId: 7,
        purchaseUnlockProduct: product,
        purchaseUnlockMethod: 'BNPL',
        purchaseUnlockChannel: 'ONLINE',
        purchaseUnlockType: 'RETAILER',
        customerHasSignedAnyRCA: true,
      },
      spendPersist: { currentRetailer: { id: 7, companyName: 'Corner Shop' } },
    },
    answers: {
      [UNLOCK]: { data: { data: { redirectUrl: SHOP_PAGE } } },
      [SPEND]: { data: unlocked },
      [PRODUCTS]: { data: { products: { debits: [], loans: [product] } } },
      [SIGNED]: { data: { signed: true } },
      'POST /customer-api/re-generate-card': {
        data: { data: { PAN: '5390120000001001', CVV: '201', cardExpDate: '10/29' } },
      },
      ...answers,
    },
  });
  await wait(after);
  const asked = (path: string) => app.requests.filter((request) => path.endsWith(request.path));
  return { ...app, asked, setECJParams, drawAgain: () => app.rerender(draw()) };
}

const wait = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(1000 * seconds));
const become = (state: AppStateStatus) =>
  act(async () => {
    for (const [, listener] of addListener.mock.calls) listener(state);
  });
const slowly = () => new Promise<GivenAnswer>((resolve) => setTimeout(resolve, 5000, { data: { data: {} } }));
const enable = () => screen.getByRole('button', { name: 'Enable card' });

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('if the customer does nothing, the card is enabled once, and the shop opens', async () => {
  const { asked } = await open();
  await wait(9);
  expect(asked(UNLOCK)).toHaveLength(0);
  await wait(30);
  expect(asked(UNLOCK)).toHaveLength(1);
  expect(openURL.mock.calls).toEqual([[SHOP_PAGE]]);
  expect(screen.getByText('Pay with Varbo')).toBeVisible();
});

test('the second half of a double tap neither enables the card nor opens the shop again', async () => {
  const { asked, user } = await open({ after: 0.4 });
  await user.press(enable());
  expect(asked(UNLOCK)).toHaveLength(0);
  await wait(0.1);
  await user.press(enable());
  expect(asked(UNLOCK)).toHaveLength(1);
  await user.press(await screen.findByRole('button', { name: 'Go to store' }));
  expect(openURL).toHaveBeenCalledTimes(1);
});

test('nothing happens by itself while another screen is in front, or once the button has been pressed', async () => {
  const { asked, user, leave } = await open({ answers: { [UNLOCK]: slowly } });
  await leave();
  await wait(30);
  expect(asked(UNLOCK)).toHaveLength(0);
  await user.press(enable());
  await user.press(enable());
  await wait(30);
  expect(asked(UNLOCK)).toHaveLength(1);
});

test.each<[string, GivenAnswers[string], CustomerSpend, string]>([
  ['a refused unlock', { status: 400, data: {} }, customerSpend, 'Enable card'],
  ['a lost answer', 'no answer', unlocked, 'Go to store'],
])(
  'after %s the customer sees whether the card is enabled, and nothing is sent again',
  async (_, answer, data, title) => {
    const { asked, user } = await open({ answers: { [UNLOCK]: answer, [SPEND]: { data } } });
    await user.press(enable());
    await wait(30);
    expect(asked(UNLOCK)).toHaveLength(1);
    expect(openURL).not.toHaveBeenCalled();
    expect(screen.getByRole('button', { name: title })).toBeEnabled();
    expect(tellError).toHaveBeenCalledTimes(title === 'Enable card' ? 1 : 0);
  },
);

const refusal = (errorCode: string) => ({
  status: 400,
  data: { error: { errorCode, displayMessage: 'Not like this' } },
});
const nothingOffered = { data: { products: { debits: [], loans: [] } } };

test.each<[string, GivenAnswers, string | undefined]>([
  ['the way to pay is not offered any more', { [PRODUCTS]: nothingOffered }, 'Not like this'],
  ['an agreement has to be signed again', { [SIGNED]: { data: { signed: false } } }, 'Not like this'],
  ['the reason is unknown', {}, undefined],
  [
    'the identity is being checked',
    { [UNLOCK]: refusal('idv-required'), [PRODUCTS]: nothingOffered },
    undefined,
  ],
  ['the back end is out of order', { [UNLOCK]: { ...refusal('any'), status: 500 } }, undefined],
])(
  'if an unlock fails because %s, the customer is led back to the choice only where that helps',
  async (_, answers, reason) => {
    const { asked, user, navigation, setECJParams } = await open({
      params: { rewardsEnabled: true },
      answers: { [UNLOCK]: refusal('any'), [SPEND]: { data: customerSpend }, ...answers },
    });
    await user.press(enable());
    await wait(30);
    expect(tellError.mock.calls).toEqual([[reason ?? 'Oops, something went wrong.']]);
    expect(asked(UNLOCK)).toHaveLength(1);
    expect(navigation.goBack).toHaveBeenCalledTimes(reason ? 1 : 0);
    const drawers = reason ? [[expect.objectContaining({ retailerId: 7, rewardsEnabled: true })]] : [];
    expect(setECJParams.mock.calls).toEqual(drawers);
  },
);

test('if it cannot be checked whether the card is enabled, the customer can try again', async () => {
  const spends = [{ status: 500 }];
  const answers = { [UNLOCK]: 'no answer' as const, [SPEND]: () => spends.pop() ?? { data: unlocked } };
  const { asked, user } = await open({ answers });
  await user.press(enable());
  await wait(1);
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  await wait(1);
  expect(asked(PRODUCTS)).toHaveLength(1);
  expect(screen.getByText('Pay with Varbo')).toBeVisible();
  expect(asked(UNLOCK)).toHaveLength(1);
});

describe('a customer who comes back', () => {
  const visit = async () => {
    await become('background');
    await become('active');
    await wait(1);
  };

  test.each([
    ['after the purchase is led to the dashboard', customerSpend, [['Dashboard']]],
    ['before the purchase finds the card again', unlocked, []],
  ])('%s', async (_, data, screens) => {
    const { navigation } = await open({ spend: unlocked, answers: { [SPEND]: { data } } });
    await visit();
    expect(navigation.navigate.mock.calls).toEqual(screens);
  });

  test.each([
    ['is led to the dashboard if the card was used', customerSpend, [['Dashboard']]],
    ['finds the card again if it was not used', unlocked, []],
  ])('from another screen %s', async (_, data, screens) => {
    const { navigation, asked, leave, comeBack } = await open({
      spend: unlocked,
      answers: { [SPEND]: { data } },
    });
    await leave();
    jest.mocked(guardSecureAction).mockClear();
    await visit();
    expect(guardSecureAction).not.toHaveBeenCalled();
    expect(asked(SPEND)).toHaveLength(0);
    await comeBack();
    await wait(1);
    expect(navigation.navigate.mock.calls).toEqual(screens);
    expect(guardSecureAction).toHaveBeenCalledTimes(screens.length ? 0 : 1);
  });

  test('from Varbo Anywhere finds the card, even if the first check fails', async () => {
    const answers: GivenAnswer[] = [{ data: unlocked }, { status: 503 }];
    const { navigation, user, dispatch, setECJParams, leave, comeBack } = await open({
      spend: unlocked,
      answers: { [SPEND]: () => answers.shift() ?? { data: unlocked } },
    });
    await leave();
    await act(async () => {
      dispatch(setCurrentRetailer({}));
      dispatch(fetchCustomerSpend.start());
    });
    await comeBack();
    await user.press(await screen.findByRole('button', { name: 'Try again' }));
    await wait(1);
    expect(screen.getByText('Pay with Varbo')).toBeVisible();
    expect(setECJParams).not.toHaveBeenCalled();
    expect(navigation.navigate).not.toHaveBeenCalled();
  });

  test('from a task that had to be done first goes on with the purchase', async () => {
    const { navigation, leave, comeBack } = await open({ answers: { [SPEND]: { data: customerSpend } } });
    await leave();
    await visit();
    await comeBack();
    await wait(1);
    expect(enable()).toBeEnabled();
    expect(navigation.navigate).not.toHaveBeenCalled();
  });

  test('after a device check counts as never having left', async () => {
    const { asked } = await open({ spend: unlocked });
    const check = passDeviceCheck('test');
    await visit();
    await check;
    expect(asked(SPEND)).toHaveLength(0);
    expect(screen.getByText('Pay with Varbo')).toBeVisible();
  });

  test('during the unlock waits for its outcome', async () => {
    const { navigation, user } = await open({ answers: { [UNLOCK]: slowly } });
    await user.press(enable());
    await visit();
    expect(openURL).not.toHaveBeenCalled();
    await wait(5);
    expect(openURL).toHaveBeenCalledTimes(1);
    expect(navigation.navigate).not.toHaveBeenCalled();
  });
});

test('a page that is closed stays as it is while it fades out', async () => {
  const { navigation, dispatch, leave } = await open({ spend: unlocked });
  navigation.getState = () => ({ routeNames: [], routes: [], index: 0 });
  await leave();
  // The page beneath asks again what may be spent.
  await act(async () => dispatch(fetchCustomerSpend.start()));
  await wait(1);
  expect(screen.getByText('Pay with Varbo')).toBeVisible();
});

test('a screen that is used again for the next purchase starts without the state of the last', async () => {
  const { user, route, drawAgain, dispatch } = await open();
  await user.press(enable());
  await wait(0.5);
  expect(screen.getByRole('button', { name: 'Go to store' })).toBeVisible();
  route.params = { retailerId: 8, fromPurchaseSelection: true };
  await act(async () => dispatch(setCurrentRetailer({ id: 8 })));
  await drawAgain();
  expect(enable()).toBeEnabled();
});

test.each([
  ['at another shop', setCurrentRetailer({ id: 8 })],
  ['at this shop', clearPurchaseUnlockProduct()],
])('once another purchase has begun %s, this screen does not enable the card', async (_, begins) => {
  const { asked, setECJParams, dispatch } = await open();
  await act(async () => dispatch(begins));
  await wait(30);
  expect(setECJParams).toHaveBeenCalledTimes(1);
  expect(asked(UNLOCK)).toHaveLength(0);
});

test.each([
  ['stays on the screen if it is', unlocked, 0],
  ['gives way to the drawer if it is not', customerSpend, 1],
])('a card that the app takes for enabled %s', async (_, data, drawers) => {
  const { asked, setECJParams, navigation } = await open({
    params: { fromPurchaseSelection: undefined },
    answers: { [SPEND]: { data } },
  });
  await wait(30);
  expect(setECJParams).toHaveBeenCalledTimes(drawers);
  expect(navigation.goBack).toHaveBeenCalledTimes(drawers);
  expect(asked(UNLOCK)).toHaveLength(0);
});

test('an enabled card stays enabled while the spend record is fetched for Varbo Anywhere', async () => {
  const { asked, dispatch } = await open({ spend: unlocked });
  await act(async () => dispatch(fetchCustomerSpend.start()));
  await wait(30);
  expect(screen.getByText('Pay with Varbo')).toBeVisible();
  expect(asked(UNLOCK)).toHaveLength(0);
});

test('a customer back at an enabled card finds the vouchers, though the app has forgotten them', async () => {
  const shop = makeRetailer({ id: 7, vouchers: [{ id: 1, code: 'SAVE10' }] });
  await open({
    params: { fromPurchaseSelection: undefined, voucher: false },
    answers: { 'GET /customer-api/retailer/7': { data: { data: shop } } },
  });
  await wait(1);
  expect(screen.getByRole('button', { name: 'Copy SAVE10' })).toBeVisible();
});
