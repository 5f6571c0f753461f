import { renderHook } from '@testing-library/react-native';
import { clearJournal, fail, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import { Config } from '@/shared/config/buildConfig';
import { useAppsFlyerEvent } from './useAppsFlyerEvent';

const EVENT = 'production_app_sign_up_page';

beforeEach(async () => {
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  clearJournal();
});

test('analytics is told of a page only after the attribution service has accepted it', async () => {
  await renderHook(() => useAppsFlyerEvent('app_sign_up_page'));
  expect(told('attribution', 'logEvent')).toEqual([[EVENT, { af_message: EVENT }]]);
  expect(told('analytics', 'track')).toEqual([[EVENT, {}]]);

  clearJournal();
  fail('attribution', 'logEvent', new Error('offline'));
  await renderHook(() => useAppsFlyerEvent('app_sign_up_page'));
  expect(told('analytics', 'track')).toEqual([]);
  expect(told('remoteLogging', 'warn')).toMatchObject([
    ['AppsFlyer: Failed during logEvent: offline', { context: { event: EVENT } }],
  ]);
});

test('a test build reports no pages', async () => {
  const replaced = jest.replaceProperty(Config, 'IS_TEST_BUILD', true);
  await renderHook(() => useAppsFlyerEvent('app_sign_up_page'));
  expect(told('attribution', 'logEvent')).toEqual([]);
  replaced.restore();
});
