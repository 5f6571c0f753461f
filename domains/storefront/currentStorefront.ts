import { createContext, useContext, useDeferredValue } from 'react';
import { StoresEnum } from '@/state/customer/types';

/** The tab of the storefront that is in front. */
export const CurrentStorefrontContext = createContext<StoresEnum>(StoresEnum.ONLINE);

/** For the few views that look different in each tab: only they are drawn anew when it changes. */
export const useCurrentStorefront = () => useContext(CurrentStorefrontContext);

/** For those that may follow a moment later, so that the tab itself answers at once. */
export const useCurrentStorefrontSoon = () => useDeferredValue(useCurrentStorefront());
