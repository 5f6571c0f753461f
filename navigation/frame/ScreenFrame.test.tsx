import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { initDD } from '@/services/logging';
import { render } from '@/testing/render';
import { ScreenFrame } from './ScreenFrame';

let isBroken = true;

function Purchases() {
  if (isBroken) throw new Error('No amount');
  return <Text>Purchases</Text>;
}

test('a screen that fails is logged, and can be tried again or left', async () => {
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  clearJournal();
  jest.spyOn(console, 'error').mockImplementation();
  const onBack = jest.fn();
  const { user } = await render(
    <ScreenFrame name="AllPurchases" onBack={onBack}>
      <Purchases />
    </ScreenFrame>,
  );
  expect(told('remoteLogging', 'error')).toEqual([
    [
      'Screen: AllPurchases failed',
      expect.objectContaining({ error: expect.objectContaining({ message: 'No amount' }) }),
    ],
  ]);
  await user.press(screen.getByRole('button', { name: 'Go back' }));
  expect(onBack).toHaveBeenCalled();
  isBroken = false;
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.getByText('Purchases')).toBeVisible();
});
