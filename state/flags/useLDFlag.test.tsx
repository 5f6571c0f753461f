import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setFlag } from '@/platform/flags';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { setAppCountry } from '@/state/app/actions';
import { startSagas } from '@/testing/startSagas';
import { fetchFeatureFlags, fetchSingleFeatureFlag } from './actions';
import { useLDFlag } from './useLDFlag';

const flag = BooleanFlag.VOUCHERS;

test('a screen follows its flag, and asks for it again whenever it changes', async () => {
  const app = startSagas([]);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const { result, unmount } = await renderHook(() => useLDFlag(flag), { wrapper });
  const timesAsked = () => app.actions.filter(fetchSingleFeatureFlag.start.match).length;
  expect(result.current).toBeUndefined();

  await act(async () => app.dispatch(fetchFeatureFlags.success({ [flag]: true })));
  expect(result.current).toBe(true);

  await act(() => setFlag(flag, false));
  expect(timesAsked()).toBe(1);
  await act(async () => app.dispatch(fetchSingleFeatureFlag.success({ flag, value: false })));
  expect(result.current).toBe(false);

  // The listener moves to the new country: it is neither lost nor doubled.
  await act(async () => app.dispatch(setAppCountry('840')));
  await act(() => setFlag(flag, true));
  expect(timesAsked()).toBe(2);

  await unmount();
  await setFlag(flag, false);
  expect(timesAsked()).toBe(2);
});
