export type NotificationState = Record<string, never>;
