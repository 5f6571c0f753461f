import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { SecureActionStore } from '@/session/secureActions';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { hideSplashScreen, setSplashScreenHidden } from '@/state/app/actions';
import { logOutRequest, renewTokenRequest, setAppReady, setBiometricsFailed } from '@/state/auth/actions';
import {
  authIsBiometricsFailedSelector,
  authLockSelector,
  authRestoreErrorSelector,
} from '@/state/auth/selectors';
import { Lock } from '@/state/auth/types';
import { fetchBiometricsSettings } from '@/state/settings/actions';
import { SecureAction } from '@/state/settings/types';
import { useModal } from '@/ui/overlays/ModalProvider';
import { BiometricsFailedModal } from './biometrics/BiometricsFailedModal';
import { useBiometrics } from './biometrics/useBiometrics';
import { startUnlockTimer } from './startUnlockTimer';

/** Unlocks the app by the device's biometrics. If they guard the sign-in, the device asks for them at once. */
export function useBiometricUnlock() {
  const dispatch = useDispatch();
  const { showModal, hideModal } = useModal();
  const lock = useSelector(authLockSelector);
  const isStillLocked = useSelector(authRestoreErrorSelector) !== undefined;
  const isFailed = useSelector(authIsBiometricsFailedSelector);
  const isOffered = useIsOffered();
  const [isUnlocked, setUnlocked] = useState(false);

  const open = () => {
    startUnlockTimer();
    setUnlocked(true);
    // The splash covers the lock screen while the session is restored.
    dispatch(setSplashScreenHidden(false));
    dispatch(renewTokenRequest.start());
  };

  const unlock = async () => {
    mixpanelTimeEvent('check_biometrics');
    mixpanelTrack('biometrics_verification_started');
    try {
      await SecureActionStore.authenticate();
    } catch {
      mixpanelTrack('biometrics_verification_failed');
      mixpanelTrack('check_biometrics');
      dispatch(setBiometricsFailed(true));
      return;
    }
    mixpanelTrack('biometrics_verification_success');
    mixpanelTrack('check_biometrics');
    open();
  };

  const retried = () =>
    hideModal(() => {
      dispatch(setBiometricsFailed(false));
      open();
    });
  const signInAgain = () => {
    dispatch(logOutRequest());
    dispatch(setAppReady(true));
  };

  /** Shows the lock screen. If only biometrics lock the app, a dialog offers another try or the password. */
  const fallBack = useEffectEvent(() => {
    dispatch(hideSplashScreen());
    if (lock !== Lock.BIOMETRICS) return;
    showModal(<BiometricsFailedModal onSuccess={retried} onCancel={() => hideModal(signInAgain)} />, {
      useDefaultContainer: false,
      dismissable: false,
    });
  });
  const begin = useEffectEvent(() => {
    impactAsync(ImpactFeedbackStyle.Light);
    unlock();
  });

  useEffect(() => {
    if (isOffered) begin();
    if (isOffered === false) fallBack();
  }, [isOffered]);

  useEffect(() => {
    if (isFailed) fallBack();
  }, [isFailed]);

  useEffect(() => {
    if (isStillLocked) dispatch(hideSplashScreen());
  }, [dispatch, isStillLocked]);

  return {
    isUnlocked: isUnlocked && !isStillLocked,
    unlock: isOffered ? unlock : undefined,
    /** What "Retry" does on a lock screen without a passcode. */
    retry: lock === Lock.NONE ? open : unlock,
    signInAgain,
  };
}

/** Whether to offer biometrics: undefined until the device has answered, and false if it can't tell. */
function useIsOffered() {
  const { isResolved, isAvailable, isActionSecure } = useBiometrics();
  const settings = useRequestSelector(fetchBiometricsSettings.loadingKey);
  if (isResolved) return isActionSecure(SecureAction.LOGIN) && isAvailable === true;
  return settings?.status === 'ERROR' ? false : undefined;
}
