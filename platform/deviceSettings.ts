import { Linking } from 'react-native';

/** Opens what the device's settings say of this app. */
export const openDeviceSettings = () => Linking.openSettings();
