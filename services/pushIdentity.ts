import { keyValueStore } from '@/platform/keyValueStore';
import { pushNotifications } from '@/platform/pushNotifications';
import { secureStore } from '@/platform/secureStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { ddError, ddInfo, ddWarn } from './logging';
import { logEmailLogout } from './pushEmailLogout';

const SIGNATURE_KEY = StorageKey.ONESIGNAL_SIGNED_CUSTOMER_ID;
const NETWORK_FAILURE = 'Failed due to network failure. Will retry on next sync.';

/** The back end's signatures prove to the push service who the customer is. */
export interface IdentityResponse {
  formattedCustomerId?: string;
  pushNotificationSignedCustomerId?: string;
  pushNotificationSignedCustomerEmailId?: string;
}

/** A new object for each customer who signs in: a late answer to a log-out must not log out the next customer. */
let identity = {};

/** Tells the push service who has signed in. Never fails. */
export async function onesignalIdentify({ email, response }: { email?: string; response: IdentityResponse }) {
  try {
    ddInfo('OneSignal: Log In');
    const { formattedCustomerId, pushNotificationSignedCustomerId, pushNotificationSignedCustomerEmailId } =
      response;
    if (email && pushNotificationSignedCustomerEmailId) {
      setEmail(email.toLowerCase(), pushNotificationSignedCustomerEmailId, formattedCustomerId);
    }
    if (formattedCustomerId && pushNotificationSignedCustomerId) {
      await setCustomer(formattedCustomerId, pushNotificationSignedCustomerId);
    }
  } catch (error) {
    ddError('OneSignal', { message: 'Catastrophic error in identify function', error });
  }
}

function setEmail(email: string, signature: string, formattedCustomerId?: string) {
  ddInfo('OneSignal: setting external user email');
  pushNotifications.setEmail(email, signature, (error) => {
    if (!error) return ddInfo('OneSignal: set email: success');
    if ((error as { error?: unknown }).error === NETWORK_FAILURE) {
      return ddInfo('OneSignal: setEmail: failed due to network failure', { error });
    }
    ddWarn('OneSignal: Failed in setEmail', { message: 'Failed in setEmail', error, formattedCustomerId });
  });
}

async function setCustomer(formattedCustomerId: string, signature: string) {
  ddInfo('OneSignal: setting external user ID', { formattedCustomerId });
  pushNotifications.setExternalUserId(formattedCustomerId, signature, (results) =>
    ddInfo('OneSignal: setExternalUserId results', { results }),
  );
  identity = {};
  await secureStore.setItem(SIGNATURE_KEY, signature);
}

/** Has the push service forget the customer, if a stored signature shows that it knows one. Never fails. */
export async function onesignalLogout() {
  try {
    ddInfo('OneSignal: Log Out');
    const leaving = identity;
    const signature =
      (await secureStore.getItem(SIGNATURE_KEY)) ?? (await keyValueStore.getItem(SIGNATURE_KEY));
    if (!signature) return ddWarn('OneSignal: tried to log out but signedCustomerId not present');
    if (identity !== leaving) return;
    ddInfo('OneSignal: removeExternalUserId');
    pushNotifications.removeExternalUserId((results) => {
      ddInfo('OneSignal: removeExternalUserId: results', { results });
      if (identity === leaving) forgetIdentity(results);
    });
  } catch (error) {
    ddError('OneSignal', { message: 'Catastrophic error in logout function', error });
  }
}

function forgetIdentity(results: unknown) {
  const report = (error: unknown) => ddError('OneSignal', { error, context: { results } });
  try {
    secureStore.removeItem(SIGNATURE_KEY).catch(report);
    keyValueStore.removeItem(SIGNATURE_KEY).catch(report);
    ddInfo('OneSignal: logoutEmail');
    pushNotifications.logoutEmail(logEmailLogout);
  } catch (error) {
    report(error);
  }
}

/** Tells the push service which screen has opened: an in-app message can be set to appear on a certain one. */
export function onesignalScreenView(analyticsScreenName: string) {
  pushNotifications.addTrigger('screen_view', analyticsScreenName);
}

export function onesignalSendTags(tags: Record<string, string>) {
  pushNotifications.sendTags(tags);
}

export function onesignalDeleteTags(names: string[]) {
  pushNotifications.deleteTags(names);
}
