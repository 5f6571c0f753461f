import type { openDeviceSettings as onPhones } from './deviceSettings';
import { showDeviceSheet } from './deviceSheet';
import { allowCamera } from './permissions';

const SETTINGS = {
  title: 'Settings',
  text: 'Varbo may not use the camera.',
  button: 'Allow the camera',
  refusal: 'Back to Varbo',
};

/** A browser has no such settings: a sheet stands in for them, and the app hears when the customer comes back. */
export const openDeviceSettings: typeof onPhones = async () => {
  showDeviceSheet(SETTINGS).then((isAllowed) => {
    if (isAllowed) allowCamera();
    document.dispatchEvent(new Event('visibilitychange'));
  });
};
