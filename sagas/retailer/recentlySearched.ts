import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import type { Retailer } from '@/shared/domain/retailerRecords';

type SearchedRetailer = Pick<Retailer, 'id'>;

/** The online shops that the customer has opened from a search since they signed in, newest last. */
export const recentlySearched = {
  /** Undefined if none has been opened yet, or if the entry can't be read. */
  async read(): Promise<SearchedRetailer[] | undefined> {
    try {
      const entry = await keyValueStore.getItem(StorageKey.RECENTLY_SEARCHED_RETAILERS);
      return entry ? JSON.parse(entry) : undefined;
    } catch {
      return undefined;
    }
  },

  async add({ id }: SearchedRetailer) {
    const others = ((await recentlySearched.read()) ?? []).filter((retailer) => retailer.id !== id);
    await keyValueStore.setItem(StorageKey.RECENTLY_SEARCHED_RETAILERS, JSON.stringify([...others, { id }]));
  },
};
