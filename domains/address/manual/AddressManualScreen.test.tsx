import { fireEvent, screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { render } from '@/testing/render';
import { AddressManualScreen } from './AddressManualScreen';

test('a double tap leads back to where the address is needed, not further', async () => {
  const { user, navigation, leave } = await render(<AddressManualScreen />, {
    state: { flags: { [BooleanFlag.LOQATE_VERIFY]: false } },
  });
  const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
  await type('Address Line 1', '3 Old Ropewalk');
  await type('City / Town', 'Bristol');
  await type('Postcode', 'BS1 9ZY');
  await user.press(screen.getByRole('button', { name: 'Confirm address' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  await leave();
  await user.press(screen.getByRole('button', { name: 'Confirm address' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('an American address may contain a slash', async () => {
  await render(<AddressManualScreen />, { state: { app: { country: CountryCode.US } } });
  const line = screen.getByLabelText('Address Line 1');
  await fireEvent.changeText(line, '123 1/2 Elm Street');
  expect(line).toHaveDisplayValue('123 1/2 Elm Street');
});
