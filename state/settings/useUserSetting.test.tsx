import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startSagas } from '@/testing/startSagas';
import { fetchAllUserSettings } from './actions';
import type { UserSetting } from './types';
import { useUserSetting } from './useUserSetting';

const billing: UserSetting = { settingName: 'AUTO_BILLING_ENABLED', value: 'true', requiresPrompt: false };

test('settings that could not be fetched at sign-in are asked for by each screen that opens, once', async () => {
  const app = startSagas([]);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const open = () => renderHook(() => useUserSetting(billing.settingName), { wrapper });
  const timesAsked = () => app.actions.filter(fetchAllUserSettings.start.match).length;

  app.dispatch(fetchAllUserSettings.start());
  const first = await open();
  expect([first.result.current, timesAsked()]).toEqual([undefined, 1]);
  for (const _failure of [1, 2]) await act(async () => app.dispatch(fetchAllUserSettings.error()));
  expect(timesAsked()).toBe(2);

  const second = await open();
  expect(timesAsked()).toBe(3);
  await act(async () => app.dispatch(fetchAllUserSettings.success([billing])));
  expect([first.result.current, second.result.current]).toEqual([billing, billing]);
  await act(async () => app.dispatch(fetchAllUserSettings.success([])));
  expect(first.result.current).toBeNull();
  await open();
  expect(timesAsked()).toBe(3);
});
