import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { render } from '@/testing/render';
import { BankPage } from './BankPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const noop = () => {};

test.each([true, false])('the flag decides if a return to the app reloads the page: %s', async (isOn) => {
  await initMixpanel(undefined, 'token');
  clearJournal();
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  await render(
    <BankPage
      challenge={{ url: 'https://bank.example', visible: true }}
      reloadEvent="page_reloaded"
      onEnd={noop}
      onFailure={noop}
    />,
    { state: { flags: { [BooleanFlag.WEBVIEW_3DS_RELOAD]: isOn } } },
  );
  const before = screen.getByLabelText('Your bank');
  for (const state of ['background', 'active'] as const) {
    await act(async () => {
      for (const [event, hear] of listen.mock.calls) if (event === 'change') hear(state);
    });
  }
  expect(told('analytics', 'track')).toHaveLength(isOn ? 1 : 0);
  expect(screen.getByLabelText('Your bank') === before).toBe(!isOn);
});
