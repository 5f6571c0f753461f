import { screen } from '@testing-library/react-native';
import { AgreementType } from '@/shared/domain/purchase';
import type { RequestStatus } from '@/shared/store/requestState';
import { beforeOnboarding, completeSignUp } from '@/state/signUp/actions';
import type { SignUpState } from '@/state/signUp/types';
import { render } from '@/testing/render';
import { AccountSetupScreen } from './AccountSetupScreen';

const APPLICATION = completeSignUp.loadingKey;
const COMPLETION = beforeOnboarding.loadingKey;

const agreement = {
  agreementType: 'uk-rca-instore-fees',
  url: '/agreement',
  agreementSignatureType: AgreementType.UK_RCA_INSTORE_FEES,
  agreementVersion: '1.0.0',
};
const toSign: Partial<SignUpState> = { agreements: { agreements: [agreement] } };
const nothingToSign: Partial<SignUpState> = { agreements: { agreements: [] } };
const sprout: Partial<SignUpState> = { product: { productLineCode: 'varbo-sprout' } };

const open = (request: Record<string, RequestStatus>, signUp: Partial<SignUpState> = {}) =>
  render(<AccountSetupScreen />, {
    state: {
      signUp,
      request: Object.fromEntries(Object.entries(request).map(([key, status]) => [key, { status }])),
    },
  });

test.each([
  ['waits for the credit decision', { [APPLICATION]: 'REQUEST' }, toSign, undefined],
  ['waits for the account', { [APPLICATION]: 'SUCCESS', [COMPLETION]: 'REQUEST' }, nothingToSign, undefined],
  ['goes on after the approval', { [APPLICATION]: 'SUCCESS' }, { ...toSign, ...sprout }, 'ProductAssignment'],
  ['goes on when ready', { [APPLICATION]: 'SUCCESS', [COMPLETION]: 'SUCCESS' }, sprout, 'ProductAssignment'],
  ['goes on after the customer has logged in at this step', { [COMPLETION]: 'SUCCESS' }, {}, 'CreditSuccess'],
] as const)('the screen %s, even if the requests began earlier', async (_, request, signUp, next) => {
  const { navigation } = await open(request, signUp);
  expect(navigation.navigate.mock.calls.map(([route]) => route)).toEqual(next ? [next] : []);
});

test('after a failed application the customer can only log in, so that nobody applies twice', async () => {
  await open({ [APPLICATION]: 'ERROR' });
  expect(screen.getByRole('button', { name: 'Log in' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('if a step after the application fails, the customer can try it again', async () => {
  const { user, actions } = await open({ [APPLICATION]: 'SUCCESS', [COMPLETION]: 'ERROR' }, nothingToSign);
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  expect(actions).toContainEqual(beforeOnboarding.start());
  expect(screen.getByRole('progressbar')).toBeVisible();
});
