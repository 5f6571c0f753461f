import { fireEvent, screen } from '@testing-library/react-native';
import { resetPasswordRequest } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { ForgotPasswordScreen } from './ForgotPasswordScreen';

test('one link is asked for, with the address as it was typed', async () => {
  const { user, actions } = await render(<ForgotPasswordScreen />);
  const sent = () => actions.filter(resetPasswordRequest.start.match).map(({ payload }) => payload);
  const press = () => user.press(screen.getByRole('button', { name: 'Send Link' }));

  await press();
  expect(screen.getByRole('alert')).toHaveTextContent("Oops, this can't be left empty!");
  await fireEvent.changeText(screen.getByLabelText('Email'), 'Sam@example');
  expect(screen.getByRole('alert')).toHaveTextContent("Oops, this isn't a valid email!");
  await fireEvent(screen.getByLabelText('Email'), 'submitEditing');
  expect(sent()).toEqual([]);

  // The keyboard puts a blank after what it suggests.
  await fireEvent.changeText(screen.getByLabelText('Email'), 'Sam@Example.com ');
  expect(screen.queryByRole('alert')).toBeNull();
  await press();
  await press();
  expect(sent()).toEqual([{ email: 'Sam@Example.com' }]);
});
