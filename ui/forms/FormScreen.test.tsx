import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard, ScrollView, TextInput } from 'react-native';
import { render } from '@/testing/render';
import { StyledText } from '../text/StyledText';
import { FormScreen } from './FormScreen';

test('the field that is being filled in is scrolled above the keyboard', async () => {
  const field = { measureLayout: (_form: unknown, tell: (x: number, y: number) => void) => tell(0, 300) };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  const keyboard = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
  const { scrollTo } = ScrollView.prototype;
  await render(
    <FormScreen>
      <StyledText>Name</StyledText>
    </FormScreen>,
  );

  await fireEvent(screen.getByText('Name'), 'focus');
  expect(scrollTo).not.toHaveBeenCalled();
  keyboard.mockReturnValue(true);
  await fireEvent(screen.getByText('Name'), 'focus');
  expect(scrollTo).toHaveBeenCalledWith({ y: 276, animated: true });
});
