import { keyValueStore } from '@/platform/keyValueStore';
import { ddWarn } from '@/services/logging';
import { StorageKey } from '@/shared/device/sessionStorageKey';

const KEY = StorageKey.SEEN_TOOL_TIPS;

/** The hints that have been seen, by their labels. */
export type SeenToolTips = Record<string, true>;

export async function getAsyncSeenToolTips(): Promise<SeenToolTips> {
  try {
    return JSON.parse((await keyValueStore.getItem(KEY)) ?? '{}') ?? {};
  } catch (error) {
    ddWarn('getAsyncSeenToolTips error', { error });
    return {};
  }
}

export async function setAsyncSeenToolTips(seenToolTips: SeenToolTips) {
  try {
    await keyValueStore.setItem(KEY, JSON.stringify(seenToolTips));
  } catch (error) {
    ddWarn('setAsyncSeenToolTips error', { error, context: { seenToolTips } });
  }
}

/**
 * Makes the device forget which hints were seen. The running app still knows them, and stores them all again once the
 * customer has seen another one.
 */
export async function resetAsyncSeenToolTips() {
  try {
    await keyValueStore.removeItem(KEY);
  } catch (error) {
    ddWarn('resetAsyncSeenToolTips error', { error });
  }
}
