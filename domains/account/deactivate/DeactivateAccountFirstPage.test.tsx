import { act, screen } from '@testing-library/react-native';
import { CountryCode } from '@/shared/domain/country';
import { deactivateAccount } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { DeactivateAccountFirstPage } from './DeactivateAccountFirstPage';

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));

test.each([
  [CountryCode.IE, 'the Varbo card will stop working'],
  [CountryCode.US, 'reinstatement is not guaranteed'],
])('before closing an account in country %s, its owner is warned that %s', async (country, warning) => {
  const { user, navigation, actions } = await render(<DeactivateAccountFirstPage />, {
    state: { app: { country } },
  });
  expect(screen.getByText(new RegExp(warning))).toBeVisible();
  // This press does nothing: so soon after the page opens, it may belong to the double tap that opened it.
  await user.press(screen.getByRole('button', { name: 'Yes, deactivate my account' }));
  await act(async () => jest.advanceTimersByTime(500));
  await user.press(screen.getByRole('button', { name: 'No, keep it' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(actions.some(deactivateAccount.start.match)).toBe(false);
  await user.press(screen.getByRole('button', { name: 'Yes, deactivate my account' }));
  expect(actions.filter(deactivateAccount.start.match)).toHaveLength(1);
});
