import { act, screen, waitFor } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { biometrics } from '@/platform/biometrics';
import { told } from '@/platform/journal';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { initMixpanel } from '@/services/analytics';
import { SecureActionStore } from '@/session/secureActions';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend, VirtualCard } from '@/shared/domain/customerRecords';
import { fetchVirtualCard } from '@/state/customer/actions';
import { SecureAction } from '@/state/settings/types';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { ExpandableVarboCard } from './ExpandableVarboCard';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.spyOn(toast, 'success').mockImplementation();
jest.spyOn(toast, 'error').mockImplementation();
const authenticate = jest.spyOn(biometrics, 'authenticate').mockResolvedValue({ success: true });

const CARD = 'GET /customer-api/virtualcarddetail';
const VAULT = 'POST /customer-api/re-generate-card';
const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };
const wholeCard = { data: { data: { PAN: '5390120000001001', CVV: '201', cardExpDate: '10/29' } } };
const given: GivenAnswers = { [CARD]: { data: { data: virtualCard } }, [VAULT]: wholeCard };

const show = (answers: GivenAnswers = {}, stored?: VirtualCard) =>
  render(<ExpandableVarboCard showFullDetails />, {
    sagas: [watchCustomerSagas],
    state: {
      customer: {
        customerDetails: makeCustomerDetails(),
        customerSpend: { hasActivePaymentCard: true } as CustomerSpend,
        virtualCard: stored,
      },
    },
    answers: { ...given, ...answers },
  });

beforeEach(() => jest.clearAllMocks());

test('a tap copies from the card while its panel is closed, and from the panel while it is open', async () => {
  await initMixpanel(undefined, 'token');
  const { user } = await show();
  const face = () => screen.getByTestId('card-details-piece-pan');
  const handle = () => screen.getByRole('button', { name: 'Card details' });
  expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
  await user.press(face());
  expect(setStringAsync).toHaveBeenLastCalledWith('5390120000001001', { android: { isSensitive: true } });

  await user.press(handle());
  await user.press(face());
  expect(setStringAsync).toHaveBeenCalledTimes(1);
  await user.press(screen.getByRole('button', { name: /^CVV 201/ }));
  expect(setStringAsync).toHaveBeenLastCalledWith('201', { android: { isSensitive: true } });
  expect(toast.success).toHaveBeenLastCalledWith('Card CVV copied');
  expect(JSON.stringify(told('analytics', 'track'))).not.toMatch(/5390|"201"/);
});

test('fetching an unchanged card record again starts no second biometric check', async () => {
  await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, true);
  const { dispatch } = await show();
  await screen.findByText('5390  1200  0000  1001');
  const checks = authenticate.mock.calls.length;
  await act(async () => dispatch(fetchVirtualCard.success({ ...virtualCard })));
  expect(authenticate).toHaveBeenCalledTimes(checks);
});

test('a card that could not be fetched is fetched again on request', async () => {
  const answers = [{ status: 500 }, { data: { data: virtualCard } }];
  const { user } = await show({ [CARD]: () => answers.shift() ?? {} });
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
});

describe('if the card was replaced after its record was fetched', () => {
  const old = { PAN: 'XXXXXXXXXXXX9999', cardExpDate: '01/27', publicToken: 'card-0' };

  test('the new card is shown after a single biometric check, and without an error', async () => {
    await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, true);
    const isOld = (body: unknown) => Object(body).publicToken === old.publicToken;
    await show({ [VAULT]: ({ body }) => (isOld(body) ? { status: 403 } : wholeCard) }, old);
    expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
    expect(authenticate).toHaveBeenCalledTimes(1);
    expect(toast.error).not.toHaveBeenCalled();
  });

  test('a vault that fails is not asked without end, even if each fetch brings another record', async () => {
    let count = 0;
    const next = () => ({ data: { data: { ...virtualCard, publicToken: `card-${++count}` } } });
    const { requests, user } = await show({ [CARD]: next, [VAULT]: { status: 500 } }, old);
    const askedOnce = [VAULT, CARD, VAULT];
    const asked = () => requests.map(({ method, path }) => `${method} ${path}`);
    const tryAgain = await screen.findByRole('button', { name: 'Try again' });
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
    expect(asked()).toEqual(askedOnce);
    await user.press(tryAgain);
    await waitFor(() => expect(asked()).toEqual([...askedOnce, ...askedOnce]));
  });
});
