import { act, screen } from '@testing-library/react-native';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import * as navigation from '@/shared/navigation/navigation';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { CameraPermissionPage } from './CameraPermissionPage';
import { SuccessPage } from './SuccessPage';

const openTasks = jest.spyOn(navigation, 'navigate').mockImplementation();
beforeEach(() => openTasks.mockClear());

test('a refused document opens the error page, and a failed check leads back to the tasks', async () => {
  const page = await render(<SuccessPage />, { params: { docType: 'PASSPORT' } });
  await act(async () => page.dispatch(fetchCheckApplicant.success('valid')));
  expect(page.navigation.dispatch).not.toHaveBeenCalled();
  await act(async () => page.dispatch(fetchCheckApplicant.success('invalid')));
  expect(page.navigation.dispatch.mock.calls).toMatchObject([
    [{ type: 'REPLACE', payload: { name: 'OnfidoErrorPage', params: { docType: 'PASSPORT' } } }],
  ]);
  expect(openTasks).not.toHaveBeenCalled();
  await act(async () => page.dispatch(fetchCheckApplicant.error()));
  expect(openTasks).toHaveBeenCalledTimes(1);
});

describe.each([
  ['Back', <SuccessPage key="sent" />],
  ['Maybe later', <CameraPermissionPage key="blocked" />],
])('in the sign-up "%s" leads', (name, page) => {
  test.each([
    ['into the app when only the identity is left', true, true, false, 'APP'],
    ['into the app while the photos are checked', true, false, true, 'APP'],
    ['to the tasks when a card is missing', false, true, false, 'GUEST'],
    ['to the tasks when nothing is left', true, false, false, 'GUEST'],
  ])('%s', async (_, hasActivePaymentCard, idvRequired, isChecking, router) => {
    const { user, getState } = await render(page, {
      state: {
        auth: { activeRouter: 'GUEST' },
        customer: {
          customerSpend: { hasActivePaymentCard } as CustomerSpend,
          customerPlan: { idvRequired },
          customerDetails: makeCustomerDetails({ emailVerificationRequired: false }),
        },
        loading: { [fetchCheckApplicant.loadingKey]: isChecking },
      },
    });
    await user.press(screen.getByRole('button', { name }));
    expect(getState().auth.activeRouter).toBe(router);
    expect(openTasks).toHaveBeenCalledTimes(router === 'APP' ? 0 : 1);
  });
});
