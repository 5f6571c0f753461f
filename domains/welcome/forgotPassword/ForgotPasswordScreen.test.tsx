import { act, fireEvent, screen } from '@testing-library/react-native';
import { resetPasswordRequest } from '@/state/signUp/actions';
import { render } from '@/testing/render';
import { ForgotPasswordScreen } from './ForgotPasswordScreen';

async function open(state?: object) {
  const page = await render(<ForgotPasswordScreen />, { state });
  return {
    ...page,
    type: (email: string) => fireEvent.changeText(screen.getByLabelText('Email'), email),
    press: () => page.user.press(screen.getByRole('button', { name: 'Send Link' })),
    sent: () => page.actions.filter(resetPasswordRequest.start.match).map(({ payload }) => payload.email),
  };
}

test('two presses request one link, for the address as it was typed', async () => {
  const { type, press, sent } = await open();
  await press();
  expect(screen.getByRole('alert')).toHaveTextContent("Oops, this can't be left empty!");
  await type('Sam@example');
  expect(screen.getByRole('alert')).toHaveTextContent("Oops, this isn't a valid email!");
  await fireEvent(screen.getByLabelText('Email'), 'submitEditing');
  expect(sent()).toEqual([]);

  // The keyboard puts a space after an address that it suggests.
  await type('Sam@Example.com ');
  expect(screen.queryByRole('alert')).toBeNull();
  await press();
  await press();
  expect(sent()).toEqual(['Sam@Example.com']);
});

test('another link can be requested on a later visit, and after coming back to the screen', async () => {
  const first = await open();
  await first.type('sam@example.co');
  await first.press();
  const stillSending = first.getState();
  await first.unmount();

  const { type, press, sent, leave, comeBack, dispatch } = await open(stillSending);
  await type('sam@example.com');
  await press();
  expect(sent()).toHaveLength(1);
  await leave();
  await act(async () => dispatch(resetPasswordRequest.success()));
  await press();
  expect(sent()).toHaveLength(1);
  await comeBack();
  await press();
  expect(sent()).toHaveLength(2);
});
