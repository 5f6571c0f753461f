import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { biometrics } from '@/platform/biometrics';
import { SecureActionStore } from '@/session/secureActions';
import { fetchBiometricsSettings } from '@/state/settings/actions';
import { SecureAction } from '@/state/settings/types';
import { startSagas } from '@/testing/startSagas';
import { useBiometrics } from './useBiometrics';

test('only actions that biometrics guard wait for the device to recognise the customer', async () => {
  const authenticate = jest.spyOn(biometrics, 'authenticate');
  await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, true);
  const app = startSagas([]);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app.store}>{children}</Provider>;
  const { result } = await renderHook(useBiometrics, { wrapper });
  const { guardSecureAction } = result.current;

  await guardSecureAction(SecureAction.LOGIN);
  expect(authenticate).not.toHaveBeenCalled();
  authenticate.mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  await expect(guardSecureAction(SecureAction.SHOW_CARD)).rejects.toThrow('user_cancel');
  authenticate.mockResolvedValueOnce({ success: true });
  await guardSecureAction(SecureAction.SHOW_CARD);

  expect(() => result.current.isActionSecure(SecureAction.LOGIN)).toThrow('not yet resolved');
  const secureActions = [SecureAction.SHOW_CARD];
  await act(() => app.dispatch(fetchBiometricsSettings.success({ isResolved: true, secureActions })));
  expect(result.current.isActionSecure(SecureAction.LOGIN)).toBe(false);
  expect(result.current.isActionSecure(SecureAction.SHOW_CARD)).toBe(true);
});
