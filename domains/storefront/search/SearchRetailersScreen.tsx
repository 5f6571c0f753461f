import { useNavigation } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { FadeIn } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { useECJ } from '@/domains/enable-card/useECJ';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { saveRecentlySearchedRetailer } from '@/state/retailer/actions';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { FoundRetailers } from './FoundRetailers';
import { SearchRetailersHeading } from './SearchRetailersHeading';
import { useRetailerSearch } from './useRetailerSearch';

/** Finds a shop by its name. */
export function SearchRetailersScreen() {
  const { searchFieldPosY } = useRouteParams<'SearchRetailersScreen'>();
  const currentStore = useSelector(storefrontCurrentStoreSelector);
  const search = useRetailerSearch();
  // The list may lag behind the search field, so that typing never waits for it.
  const shownSearch = useDeferredValue(search);
  const { cancel, ...waysOut } = useWaysOut(currentStore);

  return (
    <PerformanceMeasureView screenName={RouteNames.SEARCH_RETAILERS} interactive={!search.isSearching}>
      <Box expanded colorMode="light" testID="search-store">
        <SearchRetailersHeading
          searchText={search.searchTerm}
          onChangeText={search.setSearchTerm}
          onClear={() => search.setSearchTerm('')}
          goBack={cancel}
          searchFieldPosY={searchFieldPosY}
          currentStore={currentStore}
        />
        <AnimatedBox expanded mt="m" entering={ARRIVAL}>
          <FoundRetailers search={shownSearch} {...waysOut} />
        </AnimatedBox>
      </Box>
    </PerformanceMeasureView>
  );
}

/** The list fades in once the search field has come to its place. */
const ARRIVAL = FadeIn.duration(600).delay(500);

function useWaysOut(storefront: StoresEnum) {
  const dispatch = useDispatch();
  const { navigate, goBack, isFocused } = useNavigation();
  const { navigateToECJ } = useECJ();
  const isExpressOn = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const isNewFlowOn = useLDFlag(BooleanFlag.NEW_ECJ_FLOW_ENABLED);

  const goToPurchase = (params: ECJParams) => {
    // After the first of two quick taps the screen is left: the second one must not open another purchase.
    if (!isFocused()) return;
    if (!isNewFlowOn) goBack();
    navigateToECJ({ ...params, storefront });
  };
  return {
    cancel: () => (isExpressOn ? navigate(RouteNames.DASHBOARD) : goBack()),
    goToRetailer: (retailer: ECJParams) => {
      goToPurchase({ ...retailer, isVarboAnywhere: false });
      const { retailerId: id } = retailer;
      if (id && storefront === StoresEnum.ONLINE) dispatch(saveRecentlySearchedRetailer.start({ id }));
    },
    goToVarboAnywhere: () => goToPurchase({ isVarboAnywhere: true }),
  };
}
