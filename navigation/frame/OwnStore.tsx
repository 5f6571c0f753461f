import { useIsFocused, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setStorefrontStore } from '@/state/customer/actions';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';

const LISTS_AND_SHOPS: string[] = [
  RouteNames.SEARCH_RETAILERS,
  RouteNames.CATEGORIES,
  RouteNames.RETAILER_RESULTS,
  RouteNames.FILTERED_RETAILERS,
  RouteNames.RETAILER_ANYWHERE,
  RouteNames.ECJ_ENABLE_CARD,
];

/** Whether a screen shows the fees and rewards of one storefront tab, online or in store. */
export const goesByStore = (name: string) => LISTS_AND_SHOPS.includes(name);

/**
 * Keeps a list or a shop on the storefront tab that it was opened from, even after a screen of the other tab has lain
 * above it. Links and notifications name the tab in the `storefront` parameter.
 */
export function OwnStore() {
  const params = useRoute().params as Pick<ECJParams, 'storefront'> | undefined;
  const isInFront = useIsFocused();
  const { dispatch, getState } = useStore<RootState>();

  const findStore = () => params?.storefront ?? storefrontCurrentStoreSelector(getState());
  const [opened, setOpened] = useState(() => ({ params, store: findStore() }));
  if (opened.params !== params) setOpened({ params, store: findStore() });

  // In a layout effect: the tab in the redux store has to be right before anything else on the screen reads it.
  useLayoutEffect(() => {
    if (isInFront) dispatch(setStorefrontStore(opened.store));
  }, [dispatch, isInFront, opened.store]);

  return null;
}
