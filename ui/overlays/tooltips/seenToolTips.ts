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

/** Forgets on the device which hints were seen. The running app still knows, and writes them all with the next one. */
export async function resetAsyncSeenToolTips() {
  try {
    await keyValueStore.removeItem(KEY);
  } catch (error) {
    ddWarn('resetAsyncSeenToolTips error', { error });
  }
}
