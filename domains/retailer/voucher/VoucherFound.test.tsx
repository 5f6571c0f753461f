import { act, screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { watchBackButton } from '@/testing/watchBackButton';
import { VoucherFound } from './VoucherFound';

const vouchers: Voucher[] = [
  { id: 1, code: 'TEN', description: '10% off', terms: 'One code for each order.', endDate: '2027-01-31' },
  { id: 2, code: 'FREE', description: 'Free delivery' },
];

async function show({ isOn = true } = {}) {
  const app = await render(<VoucherFound isLoading={false} />, {
    state: {
      flags: { [BooleanFlag.VOUCHERS]: isOn },
      customer: { customerSpend: { availableToSpend: 100 } as CustomerSpend },
      spend: { retailer: makeRetailer({ id: 7, vouchers }) },
      spendPersist: { currentRetailer: { id: 7 } },
    },
  });
  const press = (name: string | RegExp, role: 'button' | 'checkbox' = 'button') =>
    app.user.press(screen.getByRole(role, { name, includeHiddenElements: true }));
  return { ...app, press };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['the chosen voucher', ['Free delivery', /^10% off/], vouchers[0]],
  ['no voucher if the choice was taken back', ['Free delivery', 'Free delivery'], null],
])('the customer takes along %s', async (_, choices, voucher) => {
  const { press, navigation } = await show();
  await press('2 Vouchers found');
  expect(screen.getByText('Expires: 31/01/27')).toBeOnTheScreen();
  for (const choice of choices) await press(choice, 'checkbox');
  // Ignored: so soon it may be the second half of the double tap that opened the drawer.
  await press('Enable card');
  expect(navigation.navigate).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(500));
  await press('Enable card');
  expect(navigation.navigate).toHaveBeenCalledWith('RetailerInterstitial', { voucher });
});

test('the phone’s back button leaves the page, and does not just close the drawer', async () => {
  const pressBack = watchBackButton();
  const { press, navigation } = await show();
  await press('2 Vouchers found');
  await pressBack();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('vouchers are not mentioned while their flag is off', async () => {
  await show({ isOn: false });
  expect(screen.queryByRole('button')).toBeNull();
});
