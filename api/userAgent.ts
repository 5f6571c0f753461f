import { Platform } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { OTAVersion } from '@/shared/config/buildConfig';

/** Tells the back end which app, device and language a request comes from. */
export function getUserAgent(locale = 'en-GB'): string {
  const { appVersion, model } = deviceInfo;
  return `VarboApp/${appVersion} OTA/${OTAVersion} ${Platform.OS}/${Platform.Version} Device/${model} Locale/${locale}`;
}
