import { useEffect, useEffectEvent } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { useBiometrics } from '@/domains/lock/biometrics/useBiometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { ddWarn } from '@/services/logging';
import { useLoading } from '@/shared/store/useRequestState';
import { toggleSecureAction } from '@/state/settings/actions';
import { SecureAction } from '@/state/settings/types';
import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { biometricsMessages as messages } from './biometricsMessages';

const TEXTS: Record<BiometricType, Record<'title' | 'description' | 'enable', MessageDescriptor>> = {
  [BiometricType.FINGERPRINT]: {
    title: messages.enable_touch_id,
    description: messages.would_you_like_to_enable_touch_id,
    enable: messages.yes_enable_touch_id,
  },
  [BiometricType.FACIAL_RECOGNITION]: {
    title: messages.enable_face_id,
    description: messages.would_you_like_to_enable_face_id,
    enable: messages.yes_enable_face_id,
  },
  [BiometricType.IRIS]: {
    title: messages.enable_iris,
    description: messages.would_you_like_to_enable_iris,
    enable: messages.yes_enable_iris,
  },
};

/** Suggests logging in by face or finger from now on. */
export function BiometricsModal({ onClose }: { onClose: () => void }) {
  const { isResolved, isAvailable, type, secureActions, toggleSecureAction: toggle } = useBiometrics();
  const isAsking = useLoading(toggleSecureAction.loadingKey);
  const texts = type && TEXTS[type];
  const isUnsupported = isResolved && !(isAvailable && texts);
  const isOn = secureActions?.includes(SecureAction.LOGIN);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isUnsupported) {
      ddWarn('BiometricsModal: invalid logic - started biometrics modal flow with unsupported device');
    }
    if (isUnsupported || isOn) close();
  }, [isUnsupported, isOn]);

  const enable = () => {
    // The device asks once, however often the button is tapped.
    if (!isAsking) toggle(SecureAction.LOGIN);
  };
  return (
    <ModalBox
      testID="biometrics-modal"
      title={texts?.title}
      description={texts?.description}
      isLoading={!texts}
      onClose={onClose}
      buttons={
        <>
          <Button title={texts?.enable} activity={isAsking} onPress={enable} testID="yes-button" />
          <Button variant="secondary" title={messages.later} onPress={onClose} />
        </>
      }
    />
  );
}
