import { offerAtConsole, tell } from './journal';
import type { NotificationOption, PermissionStatus } from './permissionStatus';

let status: PermissionStatus = 'undecided';
let nextAnswer: PermissionStatus = 'granted';

/** What the customer says when asked whether the app may send notifications. */
export function answerNotificationPermission(isGranted: boolean) {
  nextAnswer = isGranted ? 'granted' : 'blocked';
}

/** The push SDK asks for this permission; in its place the answer comes from whoever tries the app out. */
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
