import { fireEvent, screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initDD } from '@/services/logging';
import { render } from '@/testing/render';
import { CircleRetailer } from './CircleRetailer';

test('a logo that cannot be loaded is logged, and a placeholder shows until there is another logo', async () => {
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  clearJournal();
  const { rerender } = await render(<CircleRetailer location="ecj" size={48} logo="https://shop/logo.png" />);
  await fireEvent(screen.getByTestId('ecj-retailer-logo'), 'error', { nativeEvent: { error: 'gone' } });
  expect(screen.getByTestId('ecj-retailer-placeholder-logo')).toBeOnTheScreen();
  expect(told('remoteLogging', 'warn')).toEqual([
    [
      'RemoteImage: Cannot retrieve image id: ecj-retailer-logo url: https://shop/logo.png',
      expect.objectContaining({ uri: 'https://shop/logo.png' }),
    ],
  ]);

  await rerender(<CircleRetailer location="ecj" size={48} logo="https://shop/other.png" />);
  expect(screen.getByTestId('ecj-retailer-logo')).toBeOnTheScreen();
});
