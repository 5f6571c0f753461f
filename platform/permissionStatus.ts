/** Undecided: the platform would still ask the customer. Blocked: it no longer would. */
export const PermissionStatus = {
  UNDECIDED: 'undecided',
  GRANTED: 'granted',
  BLOCKED: 'blocked',
  UNAVAILABLE: 'unavailable',
} as const;
export type PermissionStatus = (typeof PermissionStatus)[keyof typeof PermissionStatus];

export type NotificationOption =
  'alert' | 'badge' | 'sound' | 'criticalAlert' | 'provisional' | 'providesAppSettings';
