import { Platform } from 'react-native';
import { DeviceRiskDataSources, deviceRisk } from '@/platform/deviceRisk';
import { PRODUCTION_ENV } from '@/shared/config/environments';
import { mixpanelTimeEvent, mixpanelTrack } from './analytics';
import { ddError } from './logging';

const { device, locale, accessibility } = DeviceRiskDataSources;
const SOURCES = Platform.OS === 'ios' ? [device, locale, accessibility] : [device, locale];

/** Never throws: if the SDK doesn't start, only the device-risk data is missing. */
export async function initSocure() {
  mixpanelTimeEvent('app_init_socure');
  try {
    await deviceRisk.toggleUserConsent(true);
    await deviceRisk.setTracker(PRODUCTION_ENV.SOCURE_SDK_KEY, SOURCES);
  } catch (error) {
    ddError('Socure', { message: 'Failed to initialise', error });
  }
  mixpanelTrack('app_init_socure');
}
