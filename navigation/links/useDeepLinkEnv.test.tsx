import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { secureStore } from '@/platform/secureStore';
import { Config } from '@/shared/config/buildConfig';
import { settings } from '@/shared/config/settings';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { setAppEnv } from '@/state/app/actions';
import { render } from '@/testing/render';
import { useDeepLinkEnv } from './useDeepLinkEnv';

jest.mock('@/platform/keyStore');
jest.mock('@/shared/config/buildConfig', () => ({
  ...jest.requireActual('@/shared/config/buildConfig'),
  Config: { ...jest.requireActual('@/shared/config/buildConfig').Config },
}));

const links = jest.spyOn(Linking, 'addEventListener');

function Hook() {
  useDeepLinkEnv();
  return null;
}

test('the link that started the app is kept for the session, unless something else handles it', async () => {
  const start = async (link: string) => {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce(link);
    await render(<Hook />);
    return secureStore.getItem(StorageKey.LAUNCH_LINK);
  };
  const kept = 'com.payvarbo.app://verify_email/abc?from=mail&title=Denver';
  expect(await start(kept)).toBe(kept);
  expect(
    await start(`https://www.${settings.app.URL_DOMAIN.GB}/verify_email/abc?from=mail&title=Denver`),
  ).toBe(kept);
  for (const other of [
    'com.payvarbo.app://signup?inviteCode=AB12',
    'com.payvarbo.app://env/Staging',
    `https://${settings.app.ATTRIBUTION_HOST}/retailer/12`,
    'https://varbo.onelink.example/AB12',
    'https://elsewhere.example/refer',
    'tel:+440000',
  ]) {
    expect(await start(other)).toBe(kept);
  }
});

test.each([
  ['com.payvarbo.app://env/Staging', true, [setAppEnv('Staging')]],
  ['com.payvarbo.app://env/Staging', false, []],
  ['com.payvarbo.app://env/staging', true, []],
  ['com.payvarbo.app://refer/Staging', true, []],
])('following %s (test build: %s) dispatches %j', async (url, isTestBuild, changes) => {
  Object.assign(Config, { IS_TEST_BUILD: isTestBuild });
  links.mockClear();
  const { actions } = await render(<Hook />);
  await act(async () => {
    for (const [, follow] of links.mock.calls) follow({ url });
  });
  expect(actions).toEqual(changes);
});
