import { BooleanFlag } from '@/app/services/flags/flagKeys';
import type { CustomerPlan } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { ActiveRouter } from '@/state/auth/types';
import { postVerifyToken } from '@/state/customer/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { VerifyEmailScreen } from './VerifyEmailScreen';

jest.mock('@/shared/navigation/navigation');

const { APP, GUEST } = ActiveRouter;
const known = { customerDetails: makeCustomerDetails({ emailVerificationRequired: true }) };
const verified = { customerDetails: makeCustomerDetails({ emailVerificationRequired: false }) };
const toIdentify = { ...verified, customerPlan: { idvRequired: true } as CustomerPlan };

test.each([
  ['a customer', APP, known, destinations.whatsLeft, 1],
  ['a customer who follows it again, with more to do', APP, toIdentify, destinations.whatsLeft, 0],
  ['an applicant', GUEST, known, ['OnboardingStack', { screen: 'WhatsLeft' }], 1],
  ['a customer who follows it again', APP, verified, destinations.dashboard(), 0],
  ['an applicant who follows it again', GUEST, verified, ['OnboardingStack'], 0],
  ['somebody who is still applying', GUEST, undefined, ['OnboardingStack'], 0],
  ['a customer whose app was started by the link', APP, undefined, destinations.whatsLeft, 1],
])('%s goes on at once', async (_, activeRouter, customer, target, count) => {
  jest.mocked(navigate).mockClear();
  const { actions } = await render(<VerifyEmailScreen />, {
    params: { token: 'abc' },
    state: {
      auth: { activeRouter },
      customer,
      flags: { [BooleanFlag.ONBOARDING_OPTIMISATION]: true },
    },
  });
  expect(jest.mocked(navigate).mock.calls).toEqual([target]);
  const posted = actions.filter(postVerifyToken.start.match).map(({ payload }) => payload);
  expect(posted).toEqual(Array(count).fill({ token: 'abc' }));
});
