import { Platform } from 'react-native';
import { call, put, select, take } from 'typed-redux-saga';
import { keyValueStore } from '@/platform/keyValueStore';
import { liveChat } from '@/platform/liveChat';
import { type NotificationOption, PermissionStatus } from '@/platform/permissionStatus';
import { permissions } from '@/platform/permissions';
import { mixpanelTrack } from '@/services/analytics';
import { chatIdentify } from '@/services/chatIdentity';
import { ddError } from '@/services/logging';
import { untilSignOut } from '@/session/untilSignOut';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { COUNTRY_CALLING_CODE, COUNTRY_NUMERIC_TO_ALPHA_CODE } from '@/shared/domain/country';
import { identifyIntercomUser, initialiseIntercom, initialiseNotifications } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector, intercomInitialisedSelector } from '@/state/app/selectors';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { customerDetailsSelector } from '@/state/customer/selectors';

const NOTIFICATION_OPTIONS: NotificationOption[] = [
  'alert',
  'badge',
  'sound',
  'criticalAlert',
  'provisional',
  'providesAppSettings',
];

export function* initIntercom() {
  const country = yield* select(accountCountrySelector);
  const env = yield* getEnv();
  const intercomInitialised = yield* select(intercomInitialisedSelector);
  const alphaCode = COUNTRY_NUMERIC_TO_ALPHA_CODE[country];
  const intercomAppId = env.INTERCOM_APP_ID[alphaCode];
  const platform = Platform.OS === 'android' ? 'ANDROID' : 'IOS';
  if (!intercomAppId) {
    // Ireland has no keys: that the chat can't start there is no fault.
    yield* put(initialiseIntercom.error({ message: 'No live chat', silent: true, skipLogging: true }));
    return;
  }
  try {
    if (!intercomInitialised) {
      yield* call(liveChat.initialise, env.INTERCOM_API_KEY[alphaCode]?.[platform], intercomAppId);
    }
    yield* put(initialiseIntercom.success());
  } catch (error) {
    ddError('Intercom initialisation', {
      message: 'Intercom errored while initialsing the SDK',
      error,
      context: { intercomAppId, country, intercomInitialised },
    });
    yield* put(initialiseIntercom.error());
  }
}

export function* identifyIntercom() {
  yield* untilSignOut(identifyCustomer);
}

/** Tells the live chat who the customer is, if the back end vouches for their identity. */
function* identifyCustomer() {
  const details = yield* customerDetailsOnceKnown();
  const country = yield* select(accountCountrySelector);
  if (!details?.emailId || !(details.userHashIOS || details.userHashAndroid)) return;
  const { customerId, emailId, firstName, lastName, contactNumber, userHashIOS, userHashAndroid } = details;
  const userId = String(customerId);
  try {
    const userHash = (Platform.OS === 'android' ? userHashAndroid : userHashIOS) ?? '';
    yield* call(chatIdentify, { userId, email: emailId, userHash });
    yield* call(liveChat.updateUser, {
      name: `${firstName} ${lastName}`,
      phone: contactNumber && `+${COUNTRY_CALLING_CODE[country]}${contactNumber}`,
      userId,
    });
    yield* put(identifyIntercomUser.success());
  } catch (error) {
    ddError('Intercom identification', {
      message: 'Intercom errored while registering a user',
      error,
      context: { customerId, country },
    });
  }
}

function* customerDetailsOnceKnown() {
  if (!(yield* select(customerDetailsSelector))) yield* take(fetchCustomerDetails.success);
  return yield* select(customerDetailsSelector);
}

/** Lets the live chat send notifications. If the customer still has to allow them, nothing waits for the answer. */
export function* initNotifications() {
  try {
    const token = yield* call(keyValueStore.getItem, StorageKey.INTERCOM_TOKEN);
    const status = yield* call(permissions.checkNotifications);
    if (status === PermissionStatus.UNDECIDED) askForNotifications(token).catch(reportNotifications);
    else if (status !== PermissionStatus.BLOCKED) handOver(token).catch(reportNotifications);
    yield* put(initialiseNotifications.success());
  } catch (error) {
    yield* put(initialiseNotifications.error());
    reportNotifications(error);
  }
}

async function askForNotifications(token: string | null) {
  const platform = Platform.OS === 'android' ? 'android' : 'ios';
  const status = await permissions.requestNotifications(NOTIFICATION_OPTIONS);
  if (status === PermissionStatus.BLOCKED) mixpanelTrack(`user_declined_${platform}_push_permissions`);
  if (status !== PermissionStatus.GRANTED) return;
  mixpanelTrack(`user_accepted_${platform}_push_permissions`);
  await handOver(token);
}

async function handOver(token: string | null) {
  if (token) await liveChat.sendToken(token);
}

function reportNotifications(error: unknown) {
  ddError('Intercom notification permissions', {
    message: 'Notifications initialisation errored while trying to request permissions for push',
    error,
  });
}
