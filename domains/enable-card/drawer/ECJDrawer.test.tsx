import { act, screen, waitFor } from '@testing-library/react-native';
import { useContext } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { shopNamed } from '@/sandbox/retailers/catalogue';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { AgreementType } from '@/shared/domain/purchase';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import { retailerPurchaseUnlockProductSelector } from '@/state/spend/products/selectors';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { Button } from '@/ui/controls/Button';
import { ECJBottomDrawerProvider } from '../ECJBottomDrawerProvider';
import { ECJContext } from '../ECJContext';

// At this shop the fee is £1.50 online, and there is none in store.
const shop = shopNamed('Pottingshed Lane');
const atShop: ECJParams = {
  isVarboAnywhere: false,
  retailerId: shop.id,
  retailerName: shop.name,
  retailerStoreType: shop.storeType,
  dynamicRewards: { online: { type: 'PERCENT', amount: 4 } },
  voucher: true,
};

const Tap = ({ params }: { params: ECJParams }) => {
  const drawer = useContext(ECJContext);
  return <Button title="Shop" onPress={() => drawer?.setECJParams(params)} />;
};

const known = { customerPlan: { rewards: { totalAmount: 1500, totalConverted: 15 } } };

/** A customer with a debit card, who pays half at once and has signed nothing yet. */
async function open(
  params: ECJParams,
  changed: GivenAnswers = {},
  customer: { customerPlan?: object } = known,
) {
  const { state, answers } = signInAs('iris@varbo.example');
  const app = await render(
    <ECJBottomDrawerProvider>
      <Tap params={params} />
    </ECJBottomDrawerProvider>,
    {
      sagas: [watchSpendSagas, watchCustomerSagas],
      state: {
        ...state,
        customer,
        flags: { [BooleanFlag.VOUCHERS]: true },
      },
      answers: { ...answers, ...changed },
    },
  );
  await app.user.press(screen.getByRole('button', { name: 'Shop' }));
  const press = async (name: string | RegExp) => app.user.press(await screen.findByRole('button', { name }));
  const goOn = async () => {
    await act(async () => jest.advanceTimersByTime(500));
    await press('Continue');
  };
  return { ...app, press, goOn };
}

const way = (name: RegExp) => screen.findByRole('button', { name });

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('a customer who has to sign first comes back to the drawer with all choices kept', async () => {
  const { press, goOn, user, navigation, dispatch, until } = await open(atShop);
  expect(await way(/^Pay over 6 weeks.*£1.50 fee/)).toBeEnabled();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press(/^Pay over 6 weeks/);
  expect(screen.getByText('Pay 50% now and the rest in three fortnightly instalments')).toBeOnTheScreen();
  expect(screen.getAllByText('16.7%')).toHaveLength(3);
  await user.press(screen.getByRole('switch', { name: 'Use £15.00 rewards' }));

  const sign = async () => {
    await goOn();
    const [route, { runWhenDone }, options] = navigation.navigate.mock.lastCall ?? [];
    // `pop: false` opens a new agreement screen, even if another purchase has left one open.
    expect([route, options]).toEqual(['RCAAgreementTerms', { pop: false }]);
    await act(async () => runWhenDone());
    expect(navigation.goBack).toHaveBeenCalled();
    expect(await way(/^Pay over 6 weeks/)).toBeSelected();
    expect(screen.getByRole('switch')).toBeChecked();
    expect(screen.getByTestId('ecj-voucher-available-info')).toBeOnTheScreen();
  };
  await sign();

  const signatureData = {
    agreementType: AgreementType.UK_RCA_INSTORE_FEES,
    agreementVersion: '1.0.0',
    signature: 'Iris Bell',
    purchaseUnlockId: null,
  };
  await act(async () => {
    dispatch(sendCustomerSignatureDetails.start({ signatureData }));
    await until(sendCustomerSignatureDetails.success);
  });
  await goOn();
  expect(navigation.navigate).toHaveBeenLastCalledWith('ECJEnableCard', {
    isVarboAnywhere: false,
    retailerId: shop.id,
    retailerName: shop.name,
    retailerStoreType: 'both',
    dynamicRewards: atShop.dynamicRewards,
    storefront: 'online',
    voucher: true,
    fromPurchaseSelection: true,
    rewardsEnabled: true,
  });
});

const PRODUCTS = 'GET /customer-api/v1/customers/purchases/products';
const SPEND = 'GET /customer-api/v2/spend';
const FAILED = { status: 500, data: {} };
const offer = (fee: number) => ({
  data: {
    products: {
      debits: [],
      loans: [{ code: 'payIn4Over6w25dwn', fees: { online: fee, instore: 0 }, status: { allowed: true } }],
    },
  },
});
const spendWith = (amount: number) => {
  const fee = { applicable: true, purchaseType: 'BNPL', purchaseUnlockChannel: 'ONLINE', amount };
  return { data: { currency: 'GBP', availableToSpend: 50, fees: [fee] } };
};

// If the offers can't be fetched, provisional ones are made from the spend record.
test.each([
  ['fetched twice', offer(1.5), offer(4)],
  ['provisional at first, and then fetched', FAILED, offer(4)],
  ['provisional both times', FAILED, FAILED],
])('after the agreement the way to pay is kept, at its new fee (offers: %s)', async (_, first, second) => {
  let isSigned = false;
  const { press, goOn, navigation, getState } = await open(atShop, {
    [PRODUCTS]: () => (isSigned ? second : first),
    [SPEND]: () => spendWith(isSigned ? 4 : 1.5),
  });
  await press(/^Pay over 6 weeks.*£1.50 fee/);
  await goOn();
  isSigned = true;
  await act(async () => navigation.navigate.mock.lastCall?.[1].runWhenDone());
  expect(await way(/^Pay over 6 weeks.*£4.00 fee/)).toBeSelected();
  expect(retailerPurchaseUnlockProductSelector(getState())?.fees?.online).toBe(4);
  await goOn();
  expect(navigation.navigate).toHaveBeenCalledTimes(2);
});

test('if only a half can be paid at once after the agreement, a customer who chose a quarter chooses anew', async () => {
  const half = { ...offer(4).data.products.loans[0], code: 'payIn4Over6w50dwn', downPayment: 0.5 };
  const answers = [offer(1.5)];
  const { press, goOn, navigation } = await open(atShop, {
    [PRODUCTS]: () => answers.pop() ?? { data: { products: { debits: [], loans: [half] } } },
  });
  await press(/^Pay over 6 weeks.*£1.50 fee/);
  await goOn();
  await act(async () => navigation.navigate.mock.lastCall?.[1].runWhenDone());
  expect(await way(/^Pay over 6 weeks.*£4.00 fee/)).not.toBeSelected();
  await act(async () => jest.advanceTimersByTime(500));
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
});

test('with Varbo Anywhere the customer first says where they pay, which decides on the fee', async () => {
  const { press, goOn, navigation, getState } = await open({ isVarboAnywhere: true });
  expect(await way(/^Continue/)).toBeDisabled();
  await press('In-store');
  expect(await way(/^In-store/)).toBeSelected();
  await goOn();
  expect(await way(/£2.50 fee/)).toBeEnabled();
  await press(/^Pay now.*2% Rewards/);
  // Ignored: so soon after the last tap it may be the second half of a double tap.
  await press('Continue');
  expect(navigation.navigate).not.toHaveBeenCalled();
  expect(getState().spend).toMatchObject({ purchaseUnlockChannel: 'INSTORE', purchaseUnlockMethod: 'NOW' });
  await goOn();
  const params = { isVarboAnywhere: true, storefront: 'online', fromPurchaseSelection: true };
  expect(navigation.navigate.mock.lastCall).toEqual(['ECJEnableCard', { ...params, rewardsEnabled: false }]);
});

test('a card that turns out to be enabled keeps its terms, and no agreement has to be signed', async () => {
  const unlock = {
    currentlyActive: true,
    withVarboNow: true,
    withRewards: true,
    purchaseUnlockChannel: 'ONLINE',
    purchaseUnlockType: 'RETAILER',
  };
  const { press, goOn, navigation, getState } = await open(atShop, {
    [SPEND]: { data: { currency: 'GBP', availableToSpend: 50, unlock } },
  });
  await press(/^Pay over 6 weeks.*£1.50 fee/);
  const rewards = screen.getByRole('switch', { name: 'Use £15.00 rewards' });
  expect(rewards).toBeChecked();
  expect(rewards).toBeDisabled();
  expect(await way(/^Pay now/)).toBeSelected();
  expect(getState().spend.purchaseUnlockMethod).toBe('NOW');
  await goOn();
  expect(navigation.navigate.mock.calls).toEqual([['ECJEnableCard', expect.anything()]]);
});

describe('a customer who comes back to an open drawer', () => {
  const addListener = jest.spyOn(AppState, 'addEventListener');
  const become = (state: AppStateStatus) => {
    for (const [event, listener] of addListener.mock.calls) if (event === 'change') listener(state);
  };
  const beAway = (minutes: number) =>
    act(async () => {
      become('background');
      await jest.advanceTimersByTimeAsync(minutes * 60_000);
      become('active');
    });

  test('after the purchase has to choose anew how to pay', async () => {
    const unlock = { withVarboNow: true, purchaseUnlockChannel: 'ONLINE', purchaseUnlockType: 'RETAILER' };
    const answers = [{ unlock }];
    await open(atShop, {
      [SPEND]: () => ({
        data: { currency: 'GBP', availableToSpend: 50, ...answers.pop() },
      }),
    });
    const payNow = () => screen.getByRole('button', { name: /^Pay now/ });
    await waitFor(() => expect(payNow()).toBeSelected());
    await beAway(1);
    await waitFor(() => expect(payNow()).not.toBeSelected());
  });

  test('finds all choices kept, but has to choose anew after more than ten minutes', async () => {
    let fee = 1.5;
    const { press, user, dispatch } = await open(atShop, { [PRODUCTS]: () => offer(fee) });
    await press(/^Pay over 6 weeks.*£1.50 fee/);
    await user.press(screen.getByRole('switch', { name: 'Use £15.00 rewards' }));
    fee = 4;
    await beAway(1);
    // As the app does when a payment has ended.
    await act(async () => dispatch(fetchCustomerSpend.start({ retailerId: shop.id })));
    expect(screen.getByRole('button', { name: /^Pay over 6 weeks.*£1.50 fee/ })).toBeSelected();
    expect(screen.getByRole('switch')).toBeChecked();
    await beAway(11);
    expect(await way(/^Pay over 6 weeks.*£4.00 fee/)).not.toBeSelected();
  });

  test('finds the choice kept if their signature arrived while they looked at another app', async () => {
    const { press, goOn, navigation } = await open(atShop);
    await press(/^Pay over 6 weeks/);
    await goOn();
    const { currentState } = AppState;
    AppState.currentState = 'background';
    await act(async () => navigation.navigate.mock.lastCall?.[1].runWhenDone());
    AppState.currentState = currentState;
    await act(async () => become('active'));
    expect(await way(/^Pay over 6 weeks/)).toBeSelected();
  });
});

test('if the spend record cannot be loaded, no way to pay is shown, and the customer can try again', async () => {
  const answers = [FAILED];
  const { press, until } = await open(atShop, {
    [SPEND]: () => answers.pop() ?? { data: { currency: 'GBP', availableToSpend: 50 } },
  });
  await act(() => until(fetchCustomerSpend.error));
  expect(await way(/^Try again/)).toBeEnabled();
  expect(screen.queryByText(/^Up to/)).toBeNull();
  await press('Try again');
  await press(/^Pay over 6 weeks.*£50/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
});

test('with neither the plan nor the products nobody knows the terms, so a purchase cannot begin', async () => {
  const PLAN = 'GET /customer-api/customer-plan';
  const plans = [FAILED];
  const { press } = await open(
    atShop,
    { [PRODUCTS]: FAILED, [PLAN]: () => plans.pop() ?? { data: { data: { firstInstalmentFraction: 0.5 } } } },
    {},
  );
  expect(await way(/^Try again/)).toBeEnabled();
  expect(screen.queryByText('No fees')).toBeNull();
  expect(screen.getByRole('button', { name: /^Pay over 6 weeks/ })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Try again');
  await press(/^Pay over 6 weeks.*£1.50 fee/);
  expect(screen.getByText(/^Pay 50% now/)).toBeOnTheScreen();
});
