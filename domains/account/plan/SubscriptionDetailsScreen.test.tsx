import { act, screen } from '@testing-library/react-native';
import type { CustomerSpend, DebitCard } from '@/shared/domain/customerRecords';
import { fetchDebitCardDetails } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { SubscriptionDetailsScreen } from './SubscriptionDetailsScreen';

jest.useFakeTimers({ now: new Date(2025, 11, 31, 12), doNotFake: ['setImmediate'] });

const card = (cardType: string) => ({ cardType, cardNumber: '************4242' }) as DebitCard;

test.each([
  [card('visa'), 'visa', 'Visa ****4242'],
  [card('mastercard'), 'mastercard', 'Mastercard ****4242'],
  [card('master-card'), 'mastercard', ' ****4242'],
  [undefined, undefined, ' ****XXXX'],
])('the plan shows its price, its dates and its debit card: %o', async (debitCard, mark, text) => {
  const { user, navigation, actions, dispatch } = await render(<SubscriptionDetailsScreen />, {
    state: { customer: { customerSpend: { currency: 'USD' } as CustomerSpend, debitCard } },
  });
  await act(async () => dispatch(fetchDebitCardDetails.error()));
  expect(screen.getAllByText(/\$12\.99/)).toHaveLength(4);
  expect(screen.getAllByText('12.31.2025')).toHaveLength(2);
  expect(screen.getByText(text)).toBeVisible();
  for (const scheme of ['visa', 'mastercard']) {
    expect(screen.queryAllByTestId(scheme)).toHaveLength(scheme === mark ? 1 : 0);
  }
  expect(actions.filter(fetchDebitCardDetails.start.match)).toHaveLength(debitCard ? 0 : 1);
  await user.press(screen.getByTestId('update-card-cta'));
  expect(navigation.navigate).toHaveBeenCalledWith('AddDebitCard');
});
