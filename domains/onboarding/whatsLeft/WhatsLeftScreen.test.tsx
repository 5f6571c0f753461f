import { act, screen } from '@testing-library/react-native';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { fetchCustomerPlan } from '@/state/customer/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { WhatsLeftScreen } from './WhatsLeftScreen';

jest.mock('@/shared/navigation/navigation');

const spendWith = (hasActivePaymentCard: boolean) =>
  ({ currency: 'GBP', availableToSpend: 500, hasActivePaymentCard }) as CustomerSpend;

test.each([
  ['the mail first', true, false, true, 'SendEmailVerificationScreen'],
  ['then the debit card', false, false, true, 'DebitCardEducation'],
  ['then the identity', false, true, true, 'OnfidoStack'],
])('open steps are done in order: %s', async (_, emailVerificationRequired, hasCard, idvRequired, next) => {
  const { user, navigation } = await render(<WhatsLeftScreen />, {
    state: {
      customer: {
        customerSpend: spendWith(hasCard),
        customerPlan: { idvRequired },
        customerDetails: makeCustomerDetails({ emailVerificationRequired }),
      },
    },
  });
  expect(screen.getByText('£500 to split over time')).toBeVisible();
  await user.press(screen.getByRole('button', { name: 'Finish Last Steps' }));
  expect(navigation.navigate).toHaveBeenCalledWith(next);
});

test('the customer reads that all is done only once every record is there', async () => {
  const customerDetails = makeCustomerDetails({ emailVerificationRequired: false });
  const { dispatch } = await render(<WhatsLeftScreen />, {
    state: { customer: { customerSpend: spendWith(true), customerDetails } },
  });
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: 'Finish Last Steps' })).toBeNull();
  await act(async () => dispatch(fetchCustomerPlan.success({ idvRequired: false })));
  expect(navigate).toHaveBeenCalledWith(...destinations.allDone);
});
