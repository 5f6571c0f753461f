import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useBiometrics } from '@/domains/lock/biometrics/useBiometrics';
import { ddWarn } from '@/services/logging';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchBiometricsSettings } from '@/state/settings/actions';
import { useWhen } from '@/ui/hooks/useWhen';

/** The biometrics settings are read when the app starts. If that has failed, they are read again here. */
export function useSupportedBiometrics() {
  const dispatch = useDispatch();
  const { goBack } = useNavigation();
  const { isResolved, isAvailable } = useBiometrics();
  const { error } = useRequestState(fetchBiometricsSettings.loadingKey);
  const isUnsupported = isResolved && !isAvailable;

  const read = () => dispatch(fetchBiometricsSettings.start());
  useWhen(!isResolved, read);
  useWhen(isUnsupported, () => {
    ddWarn(
      'PrivacySettingsScreen: invalid logic - started advanced biometrics settings flow with unsupported device',
    );
    goBack();
  });

  return { isReady: isResolved && isAvailable, isFailed: error, read };
}
