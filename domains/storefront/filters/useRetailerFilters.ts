import { useNavigation } from '@react-navigation/native';
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { setRetailerFilters, updateRetailerFilterLabels } from '@/state/customer/actions';
import { retailerFiltersSelector, retailerSelectedFiltersSelector } from '@/state/customer/selectors';
import { LegacyRetailerFiltersEnum, type RetailerFilter, type StoresEnum } from '@/state/customer/types';
import {
  clearFilteredRetailersTotal,
  fetchFilteredRetailers,
  fetchFilteredRetailersTotal,
  setFilteredRetailersPageInfo,
} from '@/state/retailer/actions';
import { filteredRetailersTotalSelector } from '@/state/retailer/selectors';
import { filterDrawerMessages } from './filterDrawerMessages';

/** The screen that the filter drawer belongs to. */
export const FilterDrawParent = { dashboard: 'dashboard', results: 'results' } as const;
export type FilterDrawParent = (typeof FilterDrawParent)[keyof typeof FilterDrawParent];

const { LOW_FEES, HIGH_REWARDS, VOUCHER_CODES } = LegacyRetailerFiltersEnum;

export const filterTitles = {
  [HIGH_REWARDS]: filterDrawerMessages.higherRewards,
  [LOW_FEES]: filterDrawerMessages.lowerFees,
  [VOUCHER_CODES]: filterDrawerMessages.voucherCodes,
};

/** Only one of these two filters can be on: choosing one takes the other away. */
const OPPOSITES: Partial<Record<LegacyRetailerFiltersEnum, LegacyRetailerFiltersEnum>> = {
  [LOW_FEES]: HIGH_REWARDS,
  [HIGH_REWARDS]: LOW_FEES,
};

/** The filters that are applied, and those that the customer is choosing. */
export function useRetailerFilters(storefrontType: StoresEnum) {
  const dispatch = useDispatch();
  const { goBack } = useNavigation();
  const appliedRetailerFilters = useSelector(retailerFiltersSelector);
  const { selectedFilters } = useSelector(retailerSelectedFiltersSelector);
  const totalResults = useSelector(filteredRetailersTotalSelector);
  const [filters, setFilters] = useState(appliedRetailerFilters);
  const isApplied = (value: LegacyRetailerFiltersEnum) =>
    selectedFilters.some((filter) => filter.value === value);

  const choose = (chosen: RetailerFilter[]) => {
    setFilters(chosen);
    dispatch(fetchFilteredRetailersTotal.start({ filters: chosen }));
  };
  const fetchFirstPage = () => {
    dispatch(setFilteredRetailersPageInfo(null));
    dispatch(fetchFilteredRetailers.start({ page: 1 }));
  };

  return {
    filters,
    filtersSelected: filters.some(({ checked }) => checked),
    toggleFilters: (value: LegacyRetailerFiltersEnum) =>
      choose(
        filters.map((filter) => {
          if (filter.value === value) return { value, checked: !filter.checked };
          return filter.value === OPPOSITES[value] ? { ...filter, checked: false } : filter;
        }),
      ),
    clearAllFilters: (parentScreen: FilterDrawParent) => {
      const cleared = filters.map(({ value }) => ({ value, checked: false }));
      setFilters(cleared);
      if (parentScreen === FilterDrawParent.dashboard) dispatch(setRetailerFilters(cleared));
      dispatch(clearFilteredRetailersTotal());
      mixpanelTrack('retailer_filter_drawer_clear_all_button_pressed', { storefrontType, parentScreen });
    },
    lastAppliedFilters: () => choose(appliedRetailerFilters),
    onShowBrands: () => {
      dispatch(setRetailerFilters(filters));
      fetchFirstPage();
    },

    appliedRetailerFilters,
    selectedFilters,
    feesSelected: isApplied(LOW_FEES),
    rewardsSelected: isApplied(HIGH_REWARDS),
    /** Takes one of the applied filters away. If that was the last one, the results close. */
    onFilterLabelPress: (value: LegacyRetailerFiltersEnum) => {
      dispatch(updateRetailerFilterLabels(value));
      if (selectedFilters.length > 1) fetchFirstPage();
      else goBack();
      impactAsync(ImpactFeedbackStyle.Heavy);
    },

    filterTitles,
    totalResults,
  };
}
