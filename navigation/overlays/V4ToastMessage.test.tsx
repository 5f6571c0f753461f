import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { toast } from '@/shared/device/toast';
import { setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { render } from '@/testing/render';
import { V4ToastMessage } from './V4ToastMessage';

test('a toast shows its message until it is tapped', async () => {
  const { user } = await render(<V4ToastMessage />);
  await act(async () => toast.error('Card refused', 'by the bank'));
  expect(screen.queryByText('by the bank')).toBeNull();
  await user.press(screen.getByText('Card refused'));
  expect(screen.queryByText('Card refused')).toBeNull();
});

test('a toast stands above the keyboard while that is open', async () => {
  await render(<V4ToastMessage />);
  await act(async () => toast.error('No connection'));
  const place = () => screen.getByText('No connection').parent?.parent?.parent;
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { height: 320 } }));
  expect(place()).toHaveStyle({ bottom: 362 });
  await act(async () => DeviceEventEmitter.emit('keyboardWillHide', {}));
  expect(place()).toHaveStyle({ bottom: 98 });
});

test('a toast stays while the sign-up leads on into the app', async () => {
  const { dispatch } = await render(<V4ToastMessage />);
  await act(async () => toast.error('Identity not checked'));
  await act(async () => dispatch(setActiveRouter(ActiveRouter.APP)));
  expect(screen.getByText('Identity not checked')).toBeVisible();
});
