import { act, screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { OutstandingTasksScreen } from './OutstandingTasksScreen';

jest.mock('@/shared/navigation/navigation');
beforeEach(() => jest.mocked(navigate).mockClear());

const { APP, GUEST } = ActiveRouter;

const open = (activeRouter: ActiveRouter, isExpress: boolean, idvRequired: boolean, isChecking = false) =>
  render(<OutstandingTasksScreen />, {
    state: {
      loading: { [fetchCheckApplicant.loadingKey]: isChecking },
      auth: { activeRouter },
      flags: { [BooleanFlag.VARBO_EXPRESS_ENABLED]: isExpress },
      customer: {
        customerSpend: { hasActivePaymentCard: true } as CustomerSpend,
        customerPlan: { idvRequired },
        customerDetails: makeCustomerDetails({ emailVerificationRequired: false }),
      },
    },
  });

test('a tap on an open task leads to its screen, and a tap on a finished one leads nowhere', async () => {
  const { user, navigation } = await open(GUEST, false, true);
  await user.press(screen.getByText('Debit card added'));
  expect(navigation.navigate).not.toHaveBeenCalled();
  await user.press(screen.getByRole('button', { name: 'Verify your ID' }));
  expect(navigation.navigate).toHaveBeenCalledWith('OnfidoStack', { screen: 'OnfidoDocumentPage' });
});

test.each([
  ['a guest reads that all is done', GUEST, false, [destinations.allDone], false],
  ['a customer reads that all is done', APP, false, [destinations.allDone], false],
  ['a guest with the express flag goes straight into the app', GUEST, true, [], true],
])('after the last task %s', async (_, router, isExpress, targets, entersApp) => {
  const { actions } = await open(router, isExpress, false);
  expect(jest.mocked(navigate).mock.calls).toEqual(targets);
  expect(actions.some(setActiveRouter.match)).toBe(entersApp);
});

test('the list of tasks stays open while the document is being checked', async () => {
  const { dispatch } = await open(APP, false, false, true);
  expect(navigate).not.toHaveBeenCalled();
  await act(async () => dispatch(fetchCheckApplicant.success('valid')));
  expect(navigate).toHaveBeenCalledWith(...destinations.allDone);
});
