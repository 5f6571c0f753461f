import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from './TextInput';

test.each([
  ['numeric', '٢٤۶८10', '246810'],
  ['text', '٢٤ شارع', '٢٤ شارع'],
] as const)('a %s field reports "%s" as "%s"', async (inputMode, typed, heard) => {
  const onChangeText = jest.fn();
  await render(<TextInput inputMode={inputMode} aria-label="Field" onChangeText={onChangeText} />);
  await fireEvent.changeText(screen.getByLabelText('Field'), typed);
  expect(onChangeText).toHaveBeenCalledWith(heard);
});
