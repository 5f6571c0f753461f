import { Linking } from 'react-native';

/** Opens this app's page in the device's settings. */
export const openDeviceSettings = () => Linking.openSettings();
