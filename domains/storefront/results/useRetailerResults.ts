import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { ToggleArrayReducerOperations, toggleArrayReducer } from '@/shared/store/arrayReducers';
import { useLoading } from '@/shared/store/useRequestState';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { RetailerFiltersEnum } from '@/state/customer/types';
import { fetchRetailers, fetchRetailersTotal } from '@/state/retailer/actions';
import { retailersSelector } from '@/state/retailer/selectors';
import type { RetailersQuery } from '@/state/retailer/types';

/** What the customer narrows the results by. */
interface Choice {
  /** In the order in which they were switched on. */
  filters: string[];
  subcategory?: string;
}

const FILTERS: readonly string[] = Object.values(RetailerFiltersEnum);

/** The results of a category, of filters or of a link. The code that opens the screen also asks for the first page. */
export function useRetailerResults() {
  const dispatch = useDispatch();
  const {
    title: _title,
    deeplink: _link,
    storefront: _store,
    categoryName,
    ...given
  } = useRouteParams<'RetailerResults'>();
  const storefrontType = useSelector(storefrontCurrentStoreSelector);
  const results = useSelector(retailersSelector);
  const isLoading = useLoading(fetchRetailers.loadingKey);
  const list = useRef<FlashListRef<Retailer>>(null);
  const [choice, setChoice] = useState<Choice>({ filters: FILTERS.filter((key) => given[key] === true) });
  const { filters, subcategory } = choice;

  useEffect(() => {
    dispatch(fetchRetailersTotal.start());
  }, [dispatch]);

  const generateParams = (chosen: Choice): RetailersQuery => ({
    // What a link asks for besides the filters, such as an order.
    ...Object.fromEntries(Object.entries(given).filter(([key]) => !FILTERS.includes(key))),
    ...Object.fromEntries(chosen.filters.map((filter) => [filter, true])),
    categoryName: chosen.subcategory ?? categoryName,
  });
  const query = generateParams(choice);
  const choose = (chosen: Choice) => {
    setChoice(chosen);
    list.current?.scrollToOffset({ offset: 0, animated: false });
    dispatch(fetchRetailers.start(generateParams(chosen)));
  };

  const page = results?.page;
  const fetchNextPage = () =>
    dispatch(fetchRetailers.start(page ? { ...query, page: page.number + 1 } : query));

  return {
    list,
    retailers: results?.data,
    page,
    query,
    filters,
    subcategory,
    toggleFilter: (payload: string) =>
      choose({
        filters: toggleArrayReducer(filters, { type: ToggleArrayReducerOperations.TOGGLE, payload }),
        subcategory,
      }),
    chooseSubcategory: (name: string | undefined) => choose({ filters, subcategory: name }),
    fetchNextPage,
    loadMore: () => {
      if (!page || isLoading) return;
      fetchNextPage();
      mixpanelTrack('category_retailer_results_load_more', { page: page.number + 1, storefrontType });
    },
  };
}
