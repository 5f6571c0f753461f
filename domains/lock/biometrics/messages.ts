import type { MessageDescriptor } from 'react-intl';
import { defineMessages } from '@/i18n/defineMessages';
import { BiometricType } from '@/platform/biometricTypes';

export const messages = defineMessages({
  title: { id: 'components.biometricsFailedModal.title', defaultMessage: 'Authentication failed' },
  message: {
    id: 'components.biometricsFailedModal.message',
    defaultMessage: 'Authentication with {bioType} failed to login to Varbo',
  },
  cancel: { id: 'components.biometricsFailedModal.cancel', defaultMessage: 'Use Password' },
  retry: { id: 'components.biometricsFailedModal.retry', defaultMessage: 'Retry' },
  typeTouchId: { id: 'components.biometricsFailedModal.typeTouchId', defaultMessage: 'Touch ID' },
  typeFaceId: { id: 'components.biometricsFailedModal.typeFaceId', defaultMessage: 'Face ID' },
  typeIris: { id: 'components.biometricsFailedModal.typeIris', defaultMessage: 'Iris' },
});

export const biometricTypeNames: Record<BiometricType, MessageDescriptor> = {
  [BiometricType.FINGERPRINT]: messages.typeTouchId,
  [BiometricType.FACIAL_RECOGNITION]: messages.typeFaceId,
  [BiometricType.IRIS]: messages.typeIris,
};
