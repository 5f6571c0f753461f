import { PermissionsAndroid, Platform } from 'react-native';
import type { PermissionStatus } from './permissionStatus';

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;
/** The API level of Android 13. Before that, every app may send notifications. */
const FIRST_VERSION = 33;

const ANSWERS: Record<string, PermissionStatus> = {
  granted: 'granted',
  denied: 'undecided',
  never_ask_again: 'blocked',
};

const isAsked = () => Number(Platform.Version) >= FIRST_VERSION;

export const notificationPermission = {
  async check(): Promise<PermissionStatus> {
    if (!isAsked()) return 'unavailable';
    return (await PermissionsAndroid.check(POST_NOTIFICATIONS)) ? 'granted' : 'undecided';
  },
  async request(): Promise<PermissionStatus> {
    if (!isAsked()) return 'unavailable';
    return ANSWERS[await PermissionsAndroid.request(POST_NOTIFICATIONS)] ?? 'undecided';
  },
};
