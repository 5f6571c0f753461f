import { act, screen } from '@testing-library/react-native';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { watchBackButton } from '@/testing/watchBackButton';
import { LinkCardBottomSheet } from './LinkCardBottomSheet';

const open = () =>
  render(<LinkCardBottomSheet />, {
    state: { customer: { customerSpend: { isCardDelinkedDueToStolenOrBlacklisted: true } as CustomerSpend } },
  });
const sheet = () => screen.queryByText('Please link a new debit card');

test('the button opens the screen for a new debit card, and the sheet stays closed after that', async () => {
  const { user, navigation, dispatch } = await open();
  expect(sheet()).toBeOnTheScreen();
  await user.press(screen.getByText('Link a card now'));
  expect(navigation.navigate).toHaveBeenCalledWith('AccountStack', {
    screen: 'AddDebitCard',
    initial: false,
  });
  await act(async () => {
    dispatch(fetchCustomerDetails.start());
    dispatch(fetchCustomerDetails.error({ message: '' }));
  });
  expect(sheet()).toBeNull();
});

test.each(['Remind me later', 'the back button'])('%s hides the sheet until the next start', async (way) => {
  const pressBack = watchBackButton();
  const { user, getState } = await open();
  await (way === 'the back button' ? pressBack() : user.press(screen.getByText(way)));
  expect(sheet()).toBeNull();
  expect(getState().customer.linkNewCardDrawerDismissed).toBe(true);
});
