import { keyValueStore } from '@/platform/keyValueStore';
import { ddWarn } from '@/services/logging';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { digest } from '../customer/digest';

const keyOf = (consentToken: string) => StorageKey.ACCEPTED_CONSENT + digest({ consentToken });

/** Whether the back end has taken this consent. The phone remembers it until the customer signs out. */
export async function isAccepted(consentToken = ''): Promise<boolean> {
  try {
    return (await keyValueStore.getItem(keyOf(consentToken))) !== null;
  } catch (error) {
    ddWarn('Failed to look up a consent', { error });
    return false;
  }
}

export async function noteAccepted(consentToken = '') {
  try {
    await keyValueStore.setItem(keyOf(consentToken), 'true');
  } catch (error) {
    ddWarn('Failed to note a consent', { error });
  }
}
