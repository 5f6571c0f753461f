import { screen } from '@testing-library/react-native';
import { Alert, Linking, Text } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { settings } from '@/shared/config/settings';
import { CountryCode } from '@/shared/domain/country';
import { openIntercomChat } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { useOpenChat } from './useOpenChat';

jest.mock('@/state/customer/actions', () => {
  const actions = jest.requireActual('@/state/customer/actions');
  const openIntercomChat = Object.assign(jest.fn(actions.openIntercomChat), actions.openIntercomChat);
  return { ...actions, openIntercomChat };
});

function Help() {
  const openChat = useOpenChat();
  return <Text onPress={() => openChat({ origin: 'help' }, { fraud_support_requested: true })}>Chat</Text>;
}

beforeAll(() => initMixpanel(undefined, 'token'));
beforeEach(clearJournal);

test('the chat opens with the given attributes, and is reported', async () => {
  const { user, actions } = await render(<Help />);
  await user.press(screen.getByText('Chat'));
  expect(told('analytics', 'track')).toContainEqual(['support_requested', { origin: 'help' }]);
  expect(actions).toContainEqual(openIntercomChat({ fraud_support_requested: true }));
});

test.each([
  [CountryCode.GB, settings.app.SUPPORT_EMAIL.GB],
  [CountryCode.IE, settings.app.SUPPORT_EMAIL.GB],
  [CountryCode.US, settings.app.SUPPORT_EMAIL.US],
])('when the chat fails to open, a customer in country %s can write to %s', async (country, email) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  jest.mocked(openIntercomChat).mockImplementationOnce(() => {
    throw new Error('No chat');
  });
  const { user } = await render(<Help />, { state: { app: { country } } });
  await user.press(screen.getByText('Chat'));
  expect(alert).toHaveBeenLastCalledWith('Chat with us', `Please email us at ${email}`, [
    { text: 'Email us', onPress: expect.any(Function) },
  ]);
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(openURL).toHaveBeenLastCalledWith(`mailto:${email}`);
});
