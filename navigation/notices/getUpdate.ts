import Constants from 'expo-constants';
import { Platform } from 'react-native';
import { settings } from '@/shared/config/settings';
import { openLink } from '@/shared/device/openLink';

/** The app's page in the platform's store. */
const STORE_LINK = Platform.select({
  android: `market://details?id=${Constants.expoConfig?.android?.package}`,
  default: `itms-apps://apps.apple.com/app/id${settings.app.APP_STORE_ID}`,
});

export const getUpdate = () => openLink(STORE_LINK);
