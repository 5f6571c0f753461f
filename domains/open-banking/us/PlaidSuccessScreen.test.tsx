import { act, screen } from '@testing-library/react-native';
import { postOpenBankingToken } from '@/state/openBanking/actions';
import { render } from '@/testing/render';
import { PlaidSuccessScreen } from './PlaidSuccessScreen';

test('if the back end refuses the linked bank, the start screen replaces the confirmation', async () => {
  const { dispatch, navigation } = await render(<PlaidSuccessScreen />);
  await act(() => dispatch(postOpenBankingToken.start({ token: 'of the bank' })));
  expect(screen.getByText('You’re linked!')).toBeVisible();
  expect(navigation.dispatch).not.toHaveBeenCalled();
  await act(() => dispatch(postOpenBankingToken.error({ message: 'No' })));
  expect(navigation.dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'REPLACE', payload: { name: 'PlaidStart' } }),
  );
});
