import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { CustomerState } from '@/state/customer/types';
import { render } from '@/testing/render';
import { useRefetch } from './useRefetch';

function Refetch() {
  useRefetch();
  return null;
}

const ALL = ['SPEND', 'PLAN', 'TRANSACTION_DETAIL', 'DYNAMIC_GROUPS'];

const CUSTOMER = { customerSpend: {}, customerPlan: {}, transactionDetail: {} } as Partial<CustomerState>;
const ENABLED = { activePurchaseUnlock: { currentlyActive: true } } as CustomerSpend;

test.each<[boolean, string, string[], string[], Partial<CustomerState>]>([
  [false, 'everything is known', ALL, [], {}],
  [true, 'everything is known', ['SPEND'], ['REFRESH_STARTUP_DATA'], {}],
  [false, 'the card is enabled', ALL, ALL, { customerSpend: ENABLED }],
  [false, 'the balance is missing', ALL, ALL, { customerSpend: undefined }],
  [false, 'the summary of purchases is missing', ALL, ALL, { transactionDetail: undefined }],
])(
  'flag %s, %s: a return to the dashboard fetches %j, and a return to the app %j',
  async (isOn, _, atFocus, atResume, customer) => {
    const resume = jest.spyOn(AppState, 'addEventListener');
    const state = {
      flags: { [BooleanFlag.OFFLOAD_DATA_REFETCH]: isOn },
      customer: { ...CUSTOMER, ...customer },
    };
    const { actions, navigation } = await render(<Refetch />, { state });
    const asked = () =>
      actions
        .splice(0)
        .map(({ type }) => /FETCH_(?:CUSTOMER_)?(\w+)_API_REQUEST|AUTH\/(\w+)_API_REQUEST/.exec(type))
        .flatMap((found) => found?.[1] ?? found?.[2] ?? []);
    const [[, focus] = []] = navigation.addListener.mock.calls as unknown as [string, () => void][];
    // When the customer has just signed in, everything has been fetched already.
    expect(asked()).toEqual([]);
    await act(async () => {
      focus?.();
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
    expect(asked()).toEqual(atFocus);
    await act(async () => resume.mock.lastCall?.[1]('active'));
    expect(asked()).toEqual(atResume);
  },
);
