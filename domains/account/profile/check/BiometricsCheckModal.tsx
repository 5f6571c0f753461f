import { useEffect, useEffectEvent } from 'react';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { FullScreenPopup } from './FullScreenPopup';
import { verifyOwner } from './verifyOwner';

interface BiometricsCheckModalProps {
  onSuccess: () => void;
  /** Called if the device hasn't recognised its owner, for whatever reason. */
  onCancel: () => void;
}

/** Covers the screen during the device's biometric check, which runs once. For another try, mount it again. */
export function BiometricsCheckModal({ onSuccess, onCancel }: BiometricsCheckModalProps) {
  const end = useEffectEvent((isOwner: boolean) => (isOwner ? onSuccess() : onCancel()));
  useEffect(() => {
    let isShown = true;
    verifyOwner().then((isOwner) => {
      // Nothing is changed for a customer who has left the screen meanwhile.
      if (isShown) end(isOwner);
    });
    return () => {
      isShown = false;
    };
  }, []);

  return (
    <FullScreenPopup testID="biometric-check-modal">
      <LoadingIndicator fullscreen colorMode="light" />
    </FullScreenPopup>
  );
}
