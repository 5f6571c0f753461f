import { act, screen } from '@testing-library/react-native';
import { postOpenBankingCallback } from '@/state/openBanking/actions';
import { render } from '@/testing/render';
import { OpenBankingConnectedScreen } from './OpenBankingConnectedScreen';

const RETURN = { consent: 'a', 'user-uuid': 'user-7', institution: 'coalport-bank' };

test('a customer who comes back from the bank can go on once the back end accepts the consent', async () => {
  const { dispatch, actions, navigation } = await render(<OpenBankingConnectedScreen />, { params: RETURN });
  expect(actions).toContainEqual(
    postOpenBankingCallback.start({ consentToken: 'a', userUuid: 'user-7', institution: 'coalport-bank' }),
  );
  expect(screen.getByText('We’re just connecting…')).toBeOnTheScreen();
  expect(screen.queryByText('Connection complete')).toBeNull();
  expect(screen.getByRole('button', { name: 'Continue shopping' })).toBeDisabled();

  await act(() => dispatch(postOpenBankingCallback.success()));
  expect(screen.getByText('Connection complete')).toBeOnTheScreen();
  expect(screen.queryByText('We’re just connecting…')).toBeNull();
  expect(screen.getByRole('button', { name: 'Continue shopping' })).toBeEnabled();

  const [closeWayToBank] = navigation.dispatch.mock.calls[0] ?? [];
  const names = ['TabStack', 'OpenBankingError', 'OpenBankingSelectBank', 'OpenBankingConnected'];
  const routes = names.map((name) => ({ name }));
  expect(closeWayToBank({ index: 3, routes }).payload).toEqual({ index: 1, routes: [routes[0], routes[3]] });
});

test('a consent that the back end refuses leads to the error screen', async () => {
  const { dispatch, navigation } = await render(<OpenBankingConnectedScreen />, { params: RETURN });
  await act(() => dispatch(postOpenBankingCallback.error({ message: 'No' })));
  expect(navigation.dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'REPLACE', payload: { name: 'OpenBankingError' } }),
  );
});
