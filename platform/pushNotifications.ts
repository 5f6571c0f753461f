import { guarded } from './guarded';
import { offerAtConsole, tell, tellAndCatch } from './journal';
import { keyValueStore } from './keyValueStore';
import { permissions } from './permissions';

const SDK = 'pushNotifications';
const STARTING_PUSH = 'varbo.startingPush';

export interface PushNotification {
  notificationId: string;
  title?: string;
  body?: string;
  /** The sender's own data. */
  additionalData?: Record<string, unknown>;
}

/** A notification that the customer tapped. */
export interface OpenedNotification {
  /** Type 1: one of its buttons was tapped. */
  action: { type: number };
  notification: PushNotification;
}

/** A notification that arrives while the app is in front. It is shown once `complete` is called with it. */
export interface ForegroundNotification {
  notification: PushNotification;
  complete(notification?: PushNotification): void;
}

type OpenedHandler = (opened: OpenedNotification) => void;
type ForegroundHandler = (event: ForegroundNotification) => void;
/** Called without an error when the operation went well. */
type Done = (error?: unknown) => void;
type HasResults = (results: { push: { success: boolean } }) => void;

let onOpened: OpenedHandler | undefined;
let onForeground: ForegroundHandler | undefined;

/** Acts as if a push arrived while the app is in front. */
export function deliverPush(notification: PushNotification) {
  const show = (shown?: PushNotification) => shown && tell(SDK, 'shown', shown);
  if (onForeground) onForeground({ notification, complete: show });
  else show(notification);
}

/** Acts as if the customer tapped a notification, or one of its buttons. */
export function openPush(notification: PushNotification, button = false) {
  onOpened?.({ action: { type: button ? 1 : 0 }, notification });
}

/** Acts as if the customer tapped a notification while the app is closed: the next start opens it. */
export async function openPushAtNextStart(notification: PushNotification) {
  await keyValueStore.setItem(STARTING_PUSH, JSON.stringify(notification));
}

async function openStartingPush() {
  const notification = await keyValueStore.getItem(STARTING_PUSH);
  if (!notification) return;
  await keyValueStore.removeItem(STARTING_PUSH);
  openPush(JSON.parse(notification));
}

/** The service answers later: with nothing, or with the error that the operation was made to fail with. */
function answer(done: Done, operation: string, ...args: unknown[]) {
  const error = tellAndCatch(SDK, operation, ...args);
  setTimeout(() => done(error));
}

const toResults = (error: unknown) => ({ push: { success: !error } });

export const pushNotifications = guarded(SDK, {
  setLogLevel(device: number, alerts: number) {
    tell(SDK, 'setLogLevel', device, alerts);
  },
  setRequiresUserPrivacyConsent(isRequired: boolean) {
    tell(SDK, 'setRequiresUserPrivacyConsent', isRequired);
  },
  setAppId(appId: string) {
    tell(SDK, 'setAppId', appId);
  },
  /** Replaces the previous handler. */
  setNotificationOpenedHandler(handler: OpenedHandler) {
    onOpened = handler;
  },
  setNotificationWillShowInForegroundHandler(handler: ForegroundHandler) {
    onForeground = handler;
  },
  async getDeviceState(): Promise<{ isSubscribed?: boolean }> {
    tell(SDK, 'getDeviceState');
    return { isSubscribed: (await permissions.checkNotifications()) === 'granted' };
  },
  /** Releases the in-app messages that wait for this value. */
  addTrigger(key: string, value: string) {
    tell(SDK, 'addTrigger', key, value);
  },
  removeTriggerForKey(key: string) {
    tell(SDK, 'removeTriggerForKey', key);
  },
  sendTags(tags: Record<string, string>) {
    tell(SDK, 'sendTags', tags);
  },
  deleteTags(names: string[]) {
    tell(SDK, 'deleteTags', names);
  },
  setEmail: (email: string, signature: string, done: Done) => answer(done, 'setEmail', email, signature),
  logoutEmail: (done: Done) => answer(done, 'logoutEmail'),
  setExternalUserId: (id: string, signature: string, done: HasResults) =>
    answer((error) => done(toResults(error)), 'setExternalUserId', id, signature),
  removeExternalUserId: (done: HasResults) =>
    answer((error) => done(toResults(error)), 'removeExternalUserId'),
});

offerAtConsole({ deliverPush, openPush, openPushAtNextStart });
openStartingPush();
