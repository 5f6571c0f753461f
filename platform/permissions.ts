import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { checkCamera } from './cameraPermission';
import { failIfAsked, offerAtConsole } from './journal';
import { notificationPermission } from './notificationPermission';
import type { NotificationOption, PermissionStatus } from './permissionStatus';

const SDK = 'permissions';

/** Once `allowCamera` has set this, it counts in place of the device's own answer. */
let cameraAnswer: PermissionStatus | undefined;

/** Acts as if the customer had allowed or blocked the camera in the device's settings. */
export function allowCamera(isAllowed = true) {
  cameraAnswer = isAllowed ? 'granted' : 'blocked';
}

type TrackingAnswer = Awaited<ReturnType<typeof getTrackingPermissionsAsync>>;

function toStatus({ granted, canAskAgain }: TrackingAnswer): PermissionStatus {
  if (granted) return 'granted';
  return canAskAgain ? 'undecided' : 'blocked';
}

export const permissions = {
  async checkNotifications(): Promise<PermissionStatus> {
    failIfAsked(SDK, 'checkNotifications');
    return notificationPermission.check();
  },
  /** The options count on iOS only. */
  async requestNotifications(options: NotificationOption[] = []): Promise<PermissionStatus> {
    failIfAsked(SDK, 'requestNotifications');
    return notificationPermission.request(options);
  },
  async checkCamera(): Promise<PermissionStatus> {
    failIfAsked(SDK, 'checkCamera');
    return cameraAnswer ?? checkCamera();
  },
  /** Whether the customer lets the app track them, which only iOS asks. */
  async checkTracking(): Promise<PermissionStatus> {
    failIfAsked(SDK, 'checkTracking');
    return toStatus(await getTrackingPermissionsAsync());
  },
  async requestTracking(): Promise<PermissionStatus> {
    failIfAsked(SDK, 'requestTracking');
    return toStatus(await requestTrackingPermissionsAsync());
  },
};

offerAtConsole({ allowCamera, blockCamera: () => allowCamera(false) });
