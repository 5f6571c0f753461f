import { act, screen, waitFor } from '@testing-library/react-native';
import { useContext } from 'react';
import { AppState } from 'react-native';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { shopNamed } from '@/sandbox/retailers/catalogue';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { AgreementType } from '@/shared/domain/purchase';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { Button } from '@/ui/controls/Button';
import { ECJBottomDrawerProvider } from '../ECJBottomDrawerProvider';
import { ECJContext } from '../ECJContext';

// Online a purchase costs £1.50 there, in store nothing.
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

/** A customer with a debit card, who pays half at once and has signed nothing yet. */
async function open(params: ECJParams, changed: GivenAnswers = {}) {
  const { state, answers } = signInAs('iris@varbo.example');
  const app = await render(
    <ECJBottomDrawerProvider>
      <Tap params={params} />
    </ECJBottomDrawerProvider>,
    {
      sagas: [watchSpendSagas, watchCustomerSagas],
      state: {
        ...state,
        customer: { customerPlan: { rewards: { totalAmount: 1500, totalConverted: 15 } } },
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

test('who has to sign first comes back to the drawer with all that was chosen', async () => {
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
const offer = (fee: number) => ({
  data: {
    products: {
      debits: [],
      loans: [{ code: 'payIn4Over6w25dwn', fees: { online: fee, instore: 0 }, status: { allowed: true } }],
    },
  },
});

test.each([
  ['the offers', offer(1.5)],
  ['what stood in for them', { status: 500, data: {} }],
])('what was chosen of %s has the latest fee after the agreement', async (_, first) => {
  const answers = [first];
  const { press, goOn, navigation, getState } = await open(atShop, {
    [PRODUCTS]: () => answers.pop() ?? offer(4),
  });
  await press(/^Pay over 6 weeks.*£1.50 fee/);
  await goOn();
  await act(async () => navigation.navigate.mock.lastCall?.[1].runWhenDone());
  expect(await way(/^Pay over 6 weeks.*£4.00 fee/)).toBeSelected();
  expect(getState().spend.purchaseUnlockProduct?.fees?.online).toBe(4);
  await goOn();
  expect(navigation.navigate).toHaveBeenCalledTimes(2);
});

test('anywhere the customer first says where, which decides on the fee', async () => {
  const { press, goOn, navigation, getState } = await open({ isVarboAnywhere: true });
  expect(await way(/^Continue/)).toBeDisabled();
  await press('In-store');
  expect(await way(/^In-store/)).toBeSelected();
  await goOn();
  expect(await way(/£2.50 fee/)).toBeEnabled();
  await press(/^Pay now.*2% Rewards/);
  // So early a tap is the second half of a double tap, and doesn't count.
  await press('Continue');
  expect(navigation.navigate).not.toHaveBeenCalled();
  expect(getState().spend).toMatchObject({ purchaseUnlockChannel: 'INSTORE', purchaseUnlockMethod: 'NOW' });
  await goOn();
  const params = { isVarboAnywhere: true, storefront: 'online', fromPurchaseSelection: true };
  expect(navigation.navigate.mock.lastCall).toEqual(['ECJEnableCard', { ...params, rewardsEnabled: false }]);
});

test('a card that turns out to be enabled keeps its terms, and nothing is signed for others', async () => {
  const unlock = {
    currentlyActive: true,
    withVarboNow: true,
    withRewards: true,
    purchaseUnlockChannel: 'ONLINE',
    purchaseUnlockType: 'RETAILER',
  };
  const { press, goOn, navigation, getState } = await open(atShop, {
    'GET /customer-api/v2/spend': { data: { currency: 'GBP', availableToSpend: 50, unlock } },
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

describe('who comes back to an open drawer', () => {
  const addListener = jest.spyOn(AppState, 'addEventListener');
  const beAway = (minutes: number) =>
    act(async () => {
      const listeners = addListener.mock.calls.flatMap(([event, each]) => (event === 'change' ? [each] : []));
      for (const listener of listeners) listener('background');
      await jest.advanceTimersByTimeAsync(minutes * 60_000);
      for (const listener of listeners) listener('active');
    });

  test('after the purchase chooses anew how to pay', async () => {
    const unlock = { withVarboNow: true, purchaseUnlockChannel: 'ONLINE', purchaseUnlockType: 'RETAILER' };
    const answers = [{ unlock }];
    await open(atShop, {
      'GET /customer-api/v2/spend': () => ({
        data: { currency: 'GBP', availableToSpend: 50, ...answers.pop() },
      }),
    });
    const payNow = () => screen.getByRole('button', { name: /^Pay now/ });
    await waitFor(() => expect(payNow()).toBeSelected());
    await beAway(1);
    await waitFor(() => expect(payNow()).not.toBeSelected());
  });

  test('goes on at once, but chooses anew once the terms may have changed', async () => {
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
});

test('what could not be loaded is not offered, but asked for again', async () => {
  const answers = [{ status: 500, data: {} }];
  const { press, until } = await open(atShop, {
    'GET /customer-api/v2/spend': () => answers.pop() ?? { data: { currency: 'GBP', availableToSpend: 50 } },
  });
  await act(() => until(fetchCustomerSpend.error));
  expect(await way(/^Try again/)).toBeEnabled();
  expect(screen.queryByText(/^Up to/)).toBeNull();
  await press('Try again');
  await press(/^Pay over 6 weeks.*£50/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
});
