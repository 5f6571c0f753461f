import { createContext, useContext, useDeferredValue, useSyncExternalStore } from 'react';
import { StoresEnum } from '@/state/customer/types';

/** The tab of the storefront that is in front. When it changes, only the views that read it are drawn anew. */
export function makeCurrentStorefront() {
  let current: StoresEnum = StoresEnum.ONLINE;
  const listeners = new Set<() => void>();
  return {
    get: () => current,
    set: (storefront: StoresEnum) => {
      current = storefront;
      for (const listener of listeners) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const CurrentStorefrontContext = createContext(makeCurrentStorefront());

/** For the few views that look different in each tab. */
export function useCurrentStorefront() {
  const { subscribe, get } = useContext(CurrentStorefrontContext);
  return useSyncExternalStore(subscribe, get);
}

/** For views that may change a moment after the tab, so that the tab itself answers at once. */
export const useCurrentStorefrontSoon = () => useDeferredValue(useCurrentStorefront());
