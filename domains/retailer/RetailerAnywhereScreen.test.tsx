import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { COUNTRIES } from '@/sandbox/countries';
import type { Fault } from '@/sandbox/http/faults';
import { shopNamed } from '@/sandbox/retailers/catalogue';
import { toast } from '@/shared/device/toast';
import { StoresEnum } from '@/state/customer/types';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { RetailerAnywhereScreen } from './RetailerAnywhereScreen';

const addListener = jest.spyOn(AppState, 'addEventListener');
const tellError = jest.spyOn(toast, 'error').mockImplementation();
const SPEND = 'GET /customer-api/v2/spend';

afterEach(() => jest.useRealTimers());

/** Opens a shop that sells online and in stores, for a customer who comes from the in-store tab. */
async function open({ email = 'felix@varbo.example', spend = {}, faults = [] as Fault[] } = {}) {
  const { state, answers, sandbox, customer } = signInAs(email);
  const { currency } = COUNTRIES[customer.country];
  sandbox.state.faults.push(...faults);
  return render(<RetailerAnywhereScreen />, {
    sagas: [watchCustomerSagas, watchSpendSagas],
    params: { retailerId: shopNamed('Alder & Wren').id, departmentId: 1, isVarboAnywhere: false },
    state: { ...state, customer: { storefrontStore: StoresEnum.INSTORE } },
    answers: {
      ...answers,
      [SPEND]: () => ({
        data: { currency, availableToSpend: 500, hasActivePaymentCard: true, ...spend },
      }),
    },
  });
}

test('a double tap on Continue does not also answer the next step, about auto billing', async () => {
  const { user } = await open({ email: 'olivia@varbo.example' });
  await user.press(await screen.findByRole('button', { name: /^Pay over 6 weeks/ }));
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(screen.getByRole('heading', { name: 'Auto Billing' })).toBeVisible();
});

test('if the spend record cannot be loaded, the page does not ask for it again by itself', async () => {
  const log = { onInfo: jest.fn(), onWarn: jest.fn(), onError: jest.fn() };
  await DeviceWalletSDK.prepare({ applePayMerchantSuffix: '' }, log);
  const { state, answers } = signInAs('olivia@varbo.example');
  const { requests } = await render(<RetailerAnywhereScreen />, {
    sagas: [watchCustomerSagas, watchSpendSagas, watchSettingsSagas],
    params: { isVarboAnywhere: true },
    state,
    answers: { ...answers, [SPEND]: { status: 500 } },
  });
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeVisible();
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(requests.filter(({ path }) => path.endsWith('/spend'))).toHaveLength(1);
});

test('a US customer can choose a loan once its terms have been loaded', async () => {
  const faults = [{ call: 'GET /customer-api/customer-plan', status: 500, times: 1 }];
  const { user } = await open({ email: 'olivia@varbo.example', faults });
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  await user.press(await screen.findByRole('button', { name: /^Pay over 6 weeks/, disabled: false }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(screen.getByText(/first payment \(25%\)/)).toBeVisible();
});

const refusal = { error: { errorCode: 'old-version', displayMessage: 'Please sign again' } };

test.each<[string, (app: ReturnType<typeof signInAs>) => unknown, string, string]>([
  [
    'another plan',
    ({ sandbox, customer }) => {
      sandbox.state.customers[customer.id] = { ...customer, plan: 'varbo-sprout' };
    },
    'This way to pay is not offered to you',
    '50% held at checkout*',
  ],
  [
    'a newer loan agreement',
    ({ answers }) =>
      Object.assign(answers, {
        'POST /customer-api/unlock-purchase': { status: 400, data: refusal },
        'GET /customer-api/agreement/us-loan-agreement/latest': { data: { majorVersion: 3 } },
      }),
    'Please sign again',
    '25% held at checkout*',
  ],
])('if %s holds by now, a US customer is led back to the choice', async (_, change, reason, terms) => {
  jest.useFakeTimers({ advanceTimers: true });
  const person = signInAs('olivia@varbo.example');
  const { user } = await render(<RetailerAnywhereScreen />, {
    sagas: [watchCustomerSagas, watchSpendSagas],
    params: { retailerId: shopNamed('Alder & Wren').id, departmentId: 1 },
    ...person,
  });
  const press = async (name: string | RegExp, role = 'button') => {
    await user.press(await screen.findByRole(role, { name }));
    await act(() => jest.advanceTimersByTimeAsync(600));
  };
  await press(/^Pay over 6 weeks/);
  expect(screen.getByText('25% held at checkout*')).toBeOnTheScreen();
  await press('Continue');
  await press('Continue');
  await press(/^I have reviewed/, 'checkbox');
  change(person);
  await press('Enable card');
  expect(tellError).toHaveBeenLastCalledWith(reason);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press(/^Pay over 6 weeks/);
  expect(screen.getByText(terms)).toBeOnTheScreen();
});

const unlock = {
  currentlyActive: true,
  purchaseUnlockChannel: 'ONLINE',
  purchaseUnlockType: 'RETAILER',
  withVarboNow: true,
};

test('a card that is enabled for online shopping stays so if the customer comes from the in-store tab', async () => {
  const { getState } = await open({ spend: { unlock } });
  expect(await screen.findByText('Remember to enter the Varbo card details at checkout')).toBeVisible();
  expect(getState().spend.purchaseUnlockChannel).toBe('ONLINE');
});

test('coming back from the shop shows the enabled card or, after a purchase, the first step of a new one', async () => {
  const spend: { unlock?: object } = { unlock };
  await open({ spend });
  const comeBack = () =>
    act(async () => {
      for (const state of ['background', 'active'] as const) {
        for (const [, listener] of addListener.mock.calls) listener(state);
      }
    });
  const copy = await screen.findByText('Tap to copy card number');
  await comeBack();
  expect(copy).toBeVisible();
  delete spend.unlock;
  await comeBack();
  expect(await screen.findByText('How do you want to pay?')).toBeVisible();
});

test('a late answer about the last shop is not shown on the page of Varbo Anywhere', async () => {
  const { state, answers } = signInAs('felix@varbo.example');
  const { dispatch } = await render(<RetailerAnywhereScreen />, {
    sagas: [watchCustomerSagas, watchSpendSagas],
    params: { isVarboAnywhere: true },
    state,
    answers,
  });
  await screen.findByText('Where would you like to pay?');
  await act(async () => dispatch(fetchRetailer.success(makeRetailer({ tags: 'basket-banner' }))));
  expect(screen.queryByTestId('basket-banner')).toBeNull();
});

test('a page that closes after the next page has opened does not clear the choices made there', async () => {
  const { rerender, getState, leave } = await open();
  await screen.findByText('How do you want to pay?');
  await leave();
  await rerender(
    <>
      <RetailerAnywhereScreen />
      <RetailerAnywhereScreen key="next" />
    </>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await rerender(
    <>
      {null}
      <RetailerAnywhereScreen key="next" />
    </>,
  );
  expect(getState().spend).toMatchObject({
    purchaseUnlockType: 'RETAILER',
    purchaseUnlockChannel: 'INSTORE',
  });
});
