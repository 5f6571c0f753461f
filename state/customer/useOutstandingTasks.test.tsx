import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import * as navigation from '@/shared/navigation/navigation';
import type { RouteName } from '@/shared/navigation/routeNames';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { useOutstandingTasks } from './useOutstandingTasks';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
beforeEach(() => navigate.mockClear());

function Tasks({ from }: { from?: RouteName }) {
  const { tasks, presentTasks } = useOutstandingTasks({ sourceScreen: from });
  return <Text onPress={presentTasks}>{tasks.join(', ') || 'nothing'}</Text>;
}

const customer = {
  customerPlan: { idvRequired: true },
  customerSpend: { hasActivePaymentCard: false } as CustomerSpend,
  customerDetails: makeCustomerDetails({ emailVerificationRequired: true }),
};

test('until the tasks are known, none is listed and a tap leads nowhere', async () => {
  const { user } = await render(<Tasks />);
  await user.press(screen.getByText('nothing'));
  expect(navigate).not.toHaveBeenCalled();
});

test.each<[string, boolean, RouteName | undefined, unknown[][]]>([
  ['the new list', true, undefined, [destinations.whatsLeft]],
  ['the list', false, undefined, [destinations.outstandingTasks]],
  [
    'the list, by way of the dashboard',
    false,
    'VarboCard',
    [destinations.dashboard(), destinations.outstandingTasks],
  ],
])('tasks are listed in the usual order and lead to %s', async (_, isListNew, from, targets) => {
  const flags = { [BooleanFlag.ONBOARDING_OPTIMISATION]: isListNew };
  const { user } = await render(<Tasks from={from} />, { state: { customer, flags } });
  await user.press(screen.getByText('IDV_REQUIRED, DEBIT_CARD_REQUIRED, EMAIL_VERIFICATION_REQUIRED'));
  expect(navigate.mock.calls).toEqual(targets);
});
