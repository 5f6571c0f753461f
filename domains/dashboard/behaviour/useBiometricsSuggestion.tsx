import { useState } from 'react';
import { useBiometrics } from '@/domains/lock/biometrics/useBiometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { ddError } from '@/services/logging';
import { SecureActionStore } from '@/session/secureActions';
import { useWhen } from '@/ui/hooks/useWhen';
import { useModal } from '@/ui/overlays/ModalProvider';
import { BiometricsModal } from '../modals/BiometricsModal';

const KNOWN_TYPES: (BiometricType | undefined)[] = Object.values(BiometricType);

/** Suggests logging in with biometrics, once on each device. Returns false while the suggestion is still to come. */
export function useBiometricsSuggestion(isFree: boolean): boolean {
  const { showModal, hideModal } = useModal();
  const { isResolved, isAvailable, type } = useBiometrics();
  const canSuggest = isResolved && isAvailable === true && KNOWN_TYPES.includes(type);
  const [isDecided, setDecided] = useState(false);

  const suggest = async () => {
    try {
      if (await SecureActionStore.isBiometricsSuggested()) return;
      await SecureActionStore.setBiometricsSuggested();
      showModal(<BiometricsModal onClose={hideModal} />, {
        useDefaultContainer: false,
        key: 'biometrics-modal',
      });
    } catch (error) {
      ddError('InitialActions', { message: 'Failed on biometrics suggestion flow', error });
    }
  };
  useWhen(canSuggest && isFree && !isDecided, () => suggest().then(() => setDecided(true)));

  return isDecided || !canSuggest;
}
