import { type MessageDescriptor, useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { useBiometrics } from '@/domains/lock/biometrics/useBiometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { messages } from './messages';

const onAndroid = Platform.OS === 'android';

const NAMES: Record<BiometricType, MessageDescriptor> = {
  [BiometricType.FINGERPRINT]: onAndroid ? messages.generic : messages.touchId,
  [BiometricType.FACIAL_RECOGNITION]: onAndroid ? messages.generic : messages.faceId,
  [BiometricType.IRIS]: messages.iris,
};

/** The name of the device's biometric check, such as Face ID. Empty if the kind of check is unknown. */
export function useMethodName(): string {
  const { formatMessage } = useIntl();
  const { type } = useBiometrics();
  const name = type && NAMES[type];
  return name ? formatMessage(name) : '';
}
