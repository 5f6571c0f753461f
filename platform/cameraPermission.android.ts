import { PermissionsAndroid } from 'react-native';
import type { checkCamera as onPhones } from './cameraPermission';

export const checkCamera: typeof onPhones = async () =>
  (await PermissionsAndroid.check('android.permission.CAMERA')) ? 'granted' : 'undecided';
