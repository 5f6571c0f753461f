import { clearJournal, fail, told } from '@/platform/journal';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { initMixpanel } from './analytics';
import { initSocure } from './deviceRisk';
import { initDD } from './logging';

test.each([
  ['a start', []],
  ['a failed start', ['Socure: Failed to initialise']],
])('%s of the device-risk SDK is timed, and throws nothing', async (_case, logged) => {
  clearJournal();
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'key', environmentName: 'SIT', rumAppId: 'app' });
  if (logged.length > 0) fail('deviceRisk', 'setTracker');
  await initSocure();
  expect(told('deviceRisk', 'setTracker')).toEqual([
    [PRODUCTION_ENV.SOCURE_SDK_KEY, ['Device', 'Locale', 'Accessibility']],
  ]);
  expect(told('remoteLogging', 'error').map(([text]) => text)).toEqual(logged);
  expect(told('analytics', 'track')).toEqual([['app_init_socure', { $duration: expect.any(Number) }]]);
});
