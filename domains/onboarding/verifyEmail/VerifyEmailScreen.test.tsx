import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerPlan } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { ActiveRouter } from '@/state/auth/types';
import { postVerifyToken } from '@/state/customer/actions';
import { beforeOnboarding } from '@/state/signUp/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { VerifyEmailScreen } from './VerifyEmailScreen';

jest.mock('@/shared/navigation/navigation');

const inApp = { auth: { activeRouter: ActiveRouter.APP } };
const applying = { auth: { activeRouter: ActiveRouter.GUEST } };
const signedUp = { ...applying, request: { [beforeOnboarding.loadingKey]: { status: 'SUCCESS' as const } } };
const known = { customerDetails: makeCustomerDetails({ emailVerificationRequired: true }) };
const verified = { customerDetails: makeCustomerDetails({ emailVerificationRequired: false }) };
const toIdentify = { ...verified, customerPlan: { idvRequired: true } as CustomerPlan };
const BACK = 'back to where they were';

test.each([
  ['a customer', inApp, known, destinations.whatsLeft, 1],
  ['a customer who follows the link again, with tasks left', inApp, toIdentify, destinations.whatsLeft, 0],
  ['a customer who has just signed up', signedUp, known, ['OnboardingStack', { screen: 'WhatsLeft' }], 1],
  ['a customer who follows the link again', inApp, verified, destinations.dashboard(), 0],
  ['an applicant', applying, known, BACK, 1],
  ['an applicant with other tasks', applying, toIdentify, BACK, 0],
  ['an applicant whose details are unknown', applying, undefined, BACK, 0],
  ['a customer whose app was started by the link', inApp, undefined, destinations.whatsLeft, 1],
])('the link in the mail leads on at once for %s', async (_, standing, customer, target, count) => {
  jest.clearAllMocks();
  const { actions } = await render(<VerifyEmailScreen />, {
    params: { token: 'abc' },
    state: {
      ...standing,
      customer,
      flags: { [BooleanFlag.ONBOARDING_OPTIMISATION]: true },
    },
  });
  const ways = [...jest.mocked(navigate).mock.calls, ...jest.mocked(goBack).mock.calls.map(() => BACK)];
  expect(ways).toEqual([target]);
  const posted = actions.filter(postVerifyToken.start.match).map(({ payload }) => payload);
  expect(posted).toEqual(Array(count).fill({ token: 'abc' }));
});
