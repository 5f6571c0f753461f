import { offerAtConsole, tell } from './journal';
import type { NotificationOption, PermissionStatus } from './permissionStatus';

let status: PermissionStatus = 'undecided';
let nextAnswer: PermissionStatus = 'granted';

/** Sets what the customer answers when asked whether the app may send notifications. */
export function answerNotificationPermission(isGranted: boolean) {
  nextAnswer = isGranted ? 'granted' : 'blocked';
}

/** Stands in for the push SDK, which asks for this permission. `answerNotificationPermission` sets the answer. */
export const notificationPermission = {
  async check(): Promise<PermissionStatus> {
    return status;
  },
  async request(options: NotificationOption[]): Promise<PermissionStatus> {
    tell('permissions', 'askForNotifications', options);
    if (status === 'undecided') status = nextAnswer;
    return status;
  },
};

offerAtConsole({ answerNotificationPermission });
