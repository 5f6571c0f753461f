import { act, screen } from '@testing-library/react-native';
import { toast } from '@/shared/device/toast';
import { render } from '@/testing/render';
import { V4ToastMessage } from './V4ToastMessage';

test('a toast shows its message until it is tapped', async () => {
  const { user } = await render(<V4ToastMessage />);
  await act(async () => toast.error('Card refused', 'by the bank'));
  expect(screen.queryByText('by the bank')).toBeNull();
  await user.press(screen.getByText('Card refused'));
  expect(screen.queryByText('Card refused')).toBeNull();
});
