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

/** What the device calls its way to recognise its owner. Empty where it names none. */
export function useMethodName(): string {
  const { formatMessage } = useIntl();
  const { type } = useBiometrics();
  const name = type && NAMES[type];
  return name ? formatMessage(name) : '';
}
