import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startSagas } from '@/testing/startSagas';
import { fetchAllUserSettings, forgetUserSetting } from './actions';
import type { UserSetting } from './types';
import { useUserSetting } from './useUserSetting';

const billing: UserSetting = { settingName: 'AUTO_BILLING_ENABLED', value: 'true', requiresPrompt: false };

const useBoth = () => [useUserSetting(billing.settingName), useUserSetting('BOOST_ENABLED')];

test('unknown settings are fetched once at each visit, and once each time they are forgotten', async () => {
  const app = startSagas([]);
  const visits: (() => void)[] = [];
  const screen = { addListener: (_event: string, listener: () => void) => void visits.push(listener) };
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={app.store}>
      <NavigationContext value={screen as never}>{children}</NavigationContext>
    </Provider>
  );
  const timesAsked = () => app.actions.filter(fetchAllUserSettings.start.match).length;
  const fail = () => act(async () => app.dispatch(fetchAllUserSettings.error()));

  app.dispatch(fetchAllUserSettings.start());
  const { result } = await renderHook(useBoth, { wrapper });
  expect([result.current, timesAsked()]).toEqual([[undefined, undefined], 1]);
  for (const _failure of [1, 2]) await fail();
  expect(timesAsked()).toBe(2);

  await act(async () => visits.forEach((visit) => void visit()));
  expect(timesAsked()).toBe(3);
  await act(async () => app.dispatch(fetchAllUserSettings.success([billing])));
  await fail();
  await act(async () => visits.forEach((visit) => void visit()));
  expect([result.current, timesAsked()]).toEqual([[billing, null], 3]);

  for (const times of [4, 5]) {
    await act(async () => app.dispatch(forgetUserSetting(billing.settingName)));
    await fail();
    expect(timesAsked()).toBe(times);
    await act(async () => app.dispatch(fetchAllUserSettings.success([billing])));
  }
});
