import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { clearJournal, told } from '@/platform/journal';
import { answerUpdateCheck, UpdateStatus } from '@/platform/updates';
import { Config } from '@/shared/config/buildConfig';
import { codePushReady } from '@/state/app/actions';
import { startSagas } from '@/testing/startSagas';
import { useUpdateReadiness } from './useUpdateReadiness';

beforeEach(() => {
  jest.useFakeTimers();
  clearJournal();
});
afterEach(() => jest.useRealTimers());

async function checkForUpdate(outcome: UpdateStatus) {
  answerUpdateCheck(outcome);
  const app = startSagas([]);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const isReady = () => app.actions.some(codePushReady.match);
  await renderHook(useUpdateReadiness, { wrapper });
  const before = isReady();
  await act(async () => jest.runAllTimers());
  return { before, after: isReady(), flagsClosed: told('flags', 'close').length > 0 };
}

test.each([
  [UpdateStatus.UP_TO_DATE, true],
  [UpdateStatus.UNKNOWN_ERROR, true],
  [UpdateStatus.UPDATE_INSTALLED, false],
])('if the update check ends with %s, a test build leaves the splash screen: %s', async (outcome, after) => {
  const build = jest.replaceProperty(Config, 'IS_TEST_BUILD', true);
  expect(await checkForUpdate(outcome)).toEqual({ before: false, after, flagsClosed: !after });
  build.restore();
});

test('other builds never wait for the update check', async () => {
  expect(await checkForUpdate(UpdateStatus.UP_TO_DATE)).toMatchObject({ before: true });
});
