import { useDispatch, useSelector } from 'react-redux';
import { guardSecureAction } from '@/session/guardSecureAction';
import { toggleSecureAction } from '@/state/settings/actions';
import { settingsBiometricsSelector } from '@/state/settings/selectors';
import type { SecureAction } from '@/state/settings/types';

/** What the device's biometrics can do, and which actions of the customer they guard. */
export function useBiometrics() {
  const dispatch = useDispatch();
  const biometrics = useSelector(settingsBiometricsSelector);
  const { isResolved, secureActions } = biometrics;

  return {
    ...biometrics,
    /** Throws an error until `isResolved` is true. */
    isActionSecure(action: SecureAction) {
      if (isResolved && secureActions) return secureActions.includes(action);
      throw new Error('Secured actions are not yet resolved, please wait for isResolved:true first');
    },
    guardSecureAction,
    toggleSecureAction(action: SecureAction) {
      dispatch(toggleSecureAction.start(action));
    },
  };
}
