import { useState } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { CurrentStorefrontContext } from '@/domains/storefront/currentStorefront';
import { RetailerFilterDrawer } from '@/domains/storefront/filters/RetailerFilterDrawer';
import { FilterDrawParent } from '@/domains/storefront/filters/useRetailerFilters';
import { AnywhereButton } from '@/domains/storefront/header/AnywhereButton';
import { Shortcuts } from '@/domains/storefront/header/Shortcuts';
import { StoresTabs } from '@/domains/storefront/header/StoresTabs';
import { StorefrontContent } from '@/domains/storefront/list/StorefrontContent';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { Box } from '@/shared/ui/layout/Box';
import { handleLayout } from '@/shared/ui/layout/handleLayout';
import { useBottomSheetModalBehaviour } from '@/shared/ui/overlays/useBottomSheetModalBehaviour';
import { spacing } from '@/shared/ui/theme/spacing';
import { fetchCustomerPlan, fetchCustomerSpend, fetchTransactionDetail } from '@/state/customer/actions';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchDynamicGroups, fetchRetailerGroups } from '@/state/retailer/actions';
import { retailerGroupsSelector, retailerInStoreGroupsSelector } from '@/state/retailer/selectors';
import { Backdrop } from './Backdrop';
import { BalanceCardPlace } from './BalanceCardPlace';
import { BannerContainer } from './dashboardBoxes';
import { ListHeader } from './ListHeader';
import { StickyHeader } from './StickyHeader';
import { useDashboardLayout } from './useDashboardLayout';
import { useStorefronts } from './useStorefronts';
import { useWaysOut } from './useWaysOut';
import { wheelTo } from './wheelTo';

const SEARCH_FIELD_HEIGHT = 44;

/** The shop home. */
export function DashboardScreen() {
  const { top } = useSafeAreaInsets();
  const [balanceLayout, setBalanceLayout] = useState(0);
  const [bannerContainerLayout, setBannerContainerLayout] = useState(0);
  const { storefront, hasInStoreList, shouldSnap, lists, scrollHandlers, scrollY, inFront, onSwitch } =
    useStorefronts(balanceLayout);
  const { layout } = useDashboardLayout({ balanceLayout, bannerContainerLayout, shouldSnap });
  const { noteStore, openSearch, openResults, openCategories, openAnywhere } = useWaysOut(inFront);
  const { sheetModalRef, sheetModalVisible, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  const hasAnywhere = useLDFlag(BooleanFlag.ANYWHERE_STOREFRONT_ENABLED);
  const onlineGroups = useSelector(retailerGroupsSelector);
  const inStoreGroups = useSelector(retailerInStoreGroupsSelector);
  const isLoading = useLoading(
    fetchRetailerGroups.loadingKey,
    fetchCustomerSpend.loadingKey,
    fetchCustomerPlan.loadingKey,
    fetchDynamicGroups.loadingKey,
    fetchTransactionDetail.loadingKey,
  );

  const openFilters = () => {
    noteStore();
    handleOpen();
  };
  const tabs = (
    <StoresTabs
      onSwitch={onSwitch}
      onSearch={() => openSearch(layout.topLayout + SEARCH_FIELD_HEIGHT - scrollY.get())}
      onFilter={openFilters}
    />
  );
  const header = { way: balanceLayout, scrollY, repeated: tabs };
  const list = {
    anywhereComponent: hasAnywhere && (
      <Box colorMode="light" pt="s">
        <AnywhereButton onAnywhere={openAnywhere} />
      </Box>
    ),
    contentPaddingTop: layout.contentOffset + (Platform.OS === 'ios' ? top : 0),
    contentPaddingBottom: spacing.values.m,
    snapInterval: layout.snapToInterval,
  };

  return (
    <PerformanceMeasureView screenName={RouteNames.DASHBOARD} interactive={!isLoading}>
      <CurrentStorefrontContext value={storefront}>
        <Box expanded colorMode="light" overflow="hidden" testID="dashboard">
          <Backdrop balanceLayout={balanceLayout} scrollY={scrollY} />
          <BannerContainer onLayout={handleLayout(setBannerContainerLayout)} />
          <BalanceCardPlace top={layout.balanceOffset} way={layout.topLayout} scrollY={scrollY}>
            <Box onLayout={handleLayout(setBalanceLayout)} />
          </BalanceCardPlace>
          <StickyHeader
            top={layout.stickyHeaderOffset}
            way={balanceLayout}
            scrollY={scrollY}
            {...wheelTo(lists[storefront])}
          >
            {tabs}
          </StickyHeader>
          <Box expanded>
            <StorefrontContent
              {...list}
              storefront={StoresEnum.ONLINE}
              data={onlineGroups}
              searchComponent={
                <ListHeader {...header}>
                  <Shortcuts handlePillsOnPress={openResults} goToCategories={openCategories} />
                </ListHeader>
              }
              onScroll={scrollHandlers.online}
              scrollRef={lists.online}
            />
            {hasInStoreList && (
              <StorefrontContent
                {...list}
                storefront={StoresEnum.INSTORE}
                data={inStoreGroups}
                searchComponent={<ListHeader {...header} />}
                onScroll={scrollHandlers.instore}
                scrollRef={lists.instore}
              />
            )}
          </Box>
        </Box>
        <RetailerFilterDrawer
          ref={sheetModalRef}
          drawerVisible={sheetModalVisible}
          onClose={handleClose}
          parentScreen={FilterDrawParent.dashboard}
        />
      </CurrentStorefrontContext>
    </PerformanceMeasureView>
  );
}
