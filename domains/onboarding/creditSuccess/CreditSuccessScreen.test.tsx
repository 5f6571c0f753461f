import { act, screen, waitFor } from '@testing-library/react-native';
import { onboardingFlow } from '@/sagas/signUp/onboardingFlow';
import { agreementsFlow } from '@/sagas/spend/agreementsFlow';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { AgreementType } from '@/shared/domain/purchase';
import { setAppState } from '@/state/app/actions';
import { fetchCustomerPlan, fetchCustomerSpend, fetchLimitBuilderInfo } from '@/state/customer/actions';
import type { FlagsState } from '@/state/flags/types';
import { beforeOnboarding } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { CreditSuccessScreen } from './CreditSuccessScreen';

jest.mock('@/platform/documents');

const agreement = {
  agreementType: 'uk-rca-instore-fees',
  url: '/agreement',
  agreementSignatureType: AgreementType.UK_RCA_INSTORE_FEES,
  agreementVersion: '1.4.0',
};
const customerSpend = { currency: 'GBP', availableToSpend: 500 } as CustomerSpend;
const complete = { [beforeOnboarding.loadingKey]: { status: 'SUCCESS' } } as const;
const auth = { token: { accessToken: 'access-1', expiresAt: '2031-01-01T00:00:00Z' } };
const button = () => screen.getByRole('button', { name: 'Continue' });
/** At first the button is disabled, so that a double tap on the previous screen doesn't press it too. */
const settle = () => waitFor(() => expect(button()).toBeEnabled());

test('the customer can go on only once the app knows whether they have to sign an agreement', async () => {
  jest.useFakeTimers();
  const required = jest
    .fn()
    .mockReturnValueOnce({ status: 500 })
    .mockReturnValue({ data: { agreements: [agreement] } });
  const { navigation, user } = await render(<CreditSuccessScreen />, {
    sagas: [onboardingFlow, agreementsFlow],
    state: { auth, customer: { customerSpend }, signUp: { product: { productLineCode: 'varbo-sprout' } } },
    answers: { 'GET /customer-api/v2/agreements/requires-signature': required },
  });
  const pass = (time: number) => act(async () => jest.advanceTimersByTimeAsync(time));
  expect(screen.getByText('£500')).toBeVisible();
  await pass(100);
  expect(required).toHaveBeenCalledTimes(1);
  expect(button()).toBeDisabled();
  await pass(5000);
  expect(required).toHaveBeenCalledTimes(2);
  expect(screen.getByText('Next up, you’ll need to sign a credit agreement.')).toBeVisible();
  jest.useRealTimers();
  await user.press(button());
  expect(navigation.navigate.mock.calls).toEqual([
    [
      'AgreementSignature',
      {
        tracking_product_line: 'varbo-sprout',
        feature: 'product_segmentation',
        domain: 'new_customer',
        sub_feature: 'segmentation_onboarding',
        RCA_Version: '1.4.0',
      },
    ],
  ]);
});

test.each<[FlagsState, string]>([
  [{ [BooleanFlag.ONBOARDING_OPTIMISATION]: true }, 'HowToShop'],
  [{ [BooleanFlag.VARBO_EXPRESS_ENABLED]: true }, 'WhatsLeftOld'],
  [{ [BooleanFlag.VARBO_EXPRESS_ENABLED]: true, [BooleanFlag.ONBOARDING_OPTIMISATION]: true }, 'WhatsLeft'],
])('a complete account with the flags %j goes on to %s', async (flags, next) => {
  const { navigation, user } = await render(<CreditSuccessScreen />, {
    state: { customer: { customerSpend }, request: complete, flags },
  });
  await settle();
  await user.press(button());
  expect(navigation.navigate.mock.calls).toEqual([[next]]);
});

test('a back end that is down is asked less and less often, but soon after a return to the app', async () => {
  jest.useFakeTimers();
  const required = jest.fn().mockReturnValue({ status: 503 });
  const { dispatch } = await render(<CreditSuccessScreen />, {
    sagas: [onboardingFlow, agreementsFlow],
    state: { auth, customer: { customerSpend } },
    answers: { 'GET /customer-api/v2/agreements/requires-signature': required },
  });
  const triesIn = async (seconds: number) => {
    const before = required.mock.calls.length;
    for (let second = 0; second < seconds; second += 1)
      await act(async () => jest.advanceTimersByTimeAsync(1000));
    return required.mock.calls.length - before;
  };
  const tries = [await triesIn(1), await triesIn(60), await triesIn(60)];
  await act(async () => dispatch(setAppState('background')));
  tries.push(await triesIn(60));
  await act(async () => dispatch(setAppState('active')));
  tries.push(await triesIn(5));
  jest.useRealTimers();
  expect(tries).toEqual([1, 3, 1, 0, 1]);
});

test('an American customer reads which part of a price is due upfront once their plan is loaded', async () => {
  const { actions, dispatch } = await render(<CreditSuccessScreen />, {
    state: { auth, app: { country: CountryCode.US }, request: complete },
  });
  await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(actions).toEqual([fetchCustomerSpend.start(), fetchCustomerPlan.start()]);
  await act(async () => {
    dispatch(fetchCustomerSpend.success({ ...customerSpend, currency: 'USD' } as CustomerSpend));
    dispatch(fetchCustomerPlan.success({ firstInstalmentFraction: 0.25 } as CustomerPlan));
  });
  expect(screen.getByText(/You must pay 25% of your purchase price upfront/)).toBeVisible();
});

test('the lines with the limits disappear if the limits cannot be fetched', async () => {
  const { dispatch } = await render(<CreditSuccessScreen />, {
    state: {
      customer: { customerSpend },
      request: complete,
      flags: { [BooleanFlag.ONBOARDING_LIMIT_DIAL]: true },
    },
  });
  expect(screen.getByText(/Starting:/)).toBeTruthy();
  await act(async () => dispatch(fetchLimitBuilderInfo.error({ message: 'Sorry' })));
  await waitFor(() => expect(screen.queryByText(/Starting:|Max:/)).toBeNull(), { timeout: 3000 });
  expect(screen.getByText('Your credit limit')).toBeVisible();
});

test('nothing is fetched for a guest, who has no records yet', async () => {
  const { actions } = await render(<CreditSuccessScreen />);
  await act(async () => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(actions).toEqual([]);
});
