import { render, screen, userEvent } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { HtmlFrame } from './HtmlFrame';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test.each([
  { url: 'https://bank.example/approve', loads: true },
  { url: 'about:blank', loads: true },
  { url: 'blob:null/1', loads: true },
  { url: 'mybank://approve', opensApp: true },
  { url: 'mybank://approve', visible: false },
  { url: 'COM.payvarbo.app://verify_email/x' },
  { url: 'intent://approve#Intent;end' },
  { url: 'file:///data/app' },
  { url: ' javascript:alert(1)' },
])('a page’s link opens only if allowed: %j', async ({ url, visible, loads = false, opensApp = false }) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockRejectedValue(new Error('No such app'));
  await render(<HtmlFrame html="" title="Your bank" visible={visible} testID="page" />);
  const page = screen.getByTestId('page', { includeHiddenElements: true });
  expect(page.props.onShouldStartLoadWithRequest({ url })).toBe(loads);
  expect(open.mock.calls).toEqual(opensApp ? [[url]] : []);
});

test('a page can be used while its loader still shows', async () => {
  const press = jest.fn();
  const loader = <Text onPress={press}>Loading</Text>;
  await render(<HtmlFrame html="" title="Your bank" loading={loader} testID="page" />);
  await render(screen.getByTestId('page').props.renderLoading());
  await userEvent.press(screen.getByText('Loading'));
  expect(press).not.toHaveBeenCalled();
});
