import { useContext, useState } from 'react';
import { useSelector } from 'react-redux';
import { CurrentStorefrontContext } from '@/domains/storefront/currentStorefront';
import { RetailerFilterDrawer } from '@/domains/storefront/filters/RetailerFilterDrawer';
import { FilterDrawParent } from '@/domains/storefront/filters/useRetailerFilters';
import { AnywhereButton } from '@/domains/storefront/header/AnywhereButton';
import { Shortcuts } from '@/domains/storefront/header/Shortcuts';
import { StoresTabs } from '@/domains/storefront/header/StoresTabs';
import { StorefrontContent } from '@/domains/storefront/list/StorefrontContent';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading } from '@/shared/store/useRequestState';
import { spacing } from '@/shared/theme/spacing';
import { fetchCustomerPlan, fetchCustomerSpend, fetchTransactionDetail } from '@/state/customer/actions';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchDynamicGroups, fetchRetailerGroups } from '@/state/retailer/actions';
import { retailerGroupsSelector, retailerInStoreGroupsSelector } from '@/state/retailer/selectors';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { TabBarHeight } from '@/ui/layout/TabBarHeight';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { AvailableBalance } from './balance/AvailableBalance';
import { PLACEHOLDER_HEIGHT } from './balance/BalancePlaceholder';
import { BannersSection } from './banners/BannersSection';
import { useBanners } from './banners/useBanners';
import { useShake } from './banners/useShake';
import { DashboardBehaviour } from './behaviour/DashboardBehaviour';
import { Backdrop } from './layout/Backdrop';
import { BalanceCardPlace } from './layout/BalanceCardPlace';
import { BelowBanners } from './layout/BelowBanners';
import { BannerContainer, DisabledOverlay } from './layout/dashboardBoxes';
import { ListHeader } from './layout/ListHeader';
import { StickyHeader } from './layout/StickyHeader';
import { useDashboardLayout } from './layout/useDashboardLayout';
import { wheelTo } from './layout/wheelTo';
import { useStorefronts } from './useStorefronts';
import { useWaysOut } from './useWaysOut';

const SEARCH_FIELD_HEIGHT = 44;

/** The home of the Shop tab: the balance card, and the lists of shops online and in store. */
export function DashboardScreen() {
  const { hideOutstandingTasks } = useRouteParams<'Dashboard'>() ?? {};
  const currentBanner = useBanners(hideOutstandingTasks);
  const isBlocked = currentBanner?.blockScreen === true;
  const { shake, shakeStyle } = useShake();
  const tabBarHeight = useContext(TabBarHeight);
  // The placeholder's height, until the card is measured.
  const [balanceLayout, setBalanceLayout] = useState(PLACEHOLDER_HEIGHT);
  const [bannerContainerLayout, setBannerContainerLayout] = useState(0);
  const { current, lists, listInFront, scrollHandlers, scrollY, ...storefronts } =
    useStorefronts(balanceLayout);
  const { hasInStoreList, shouldSnap, onSwitch } = storefronts;
  const { layout } = useDashboardLayout({ balanceLayout, bannerContainerLayout, shouldSnap });
  const { noteStore, openSearch, openResults, openCategories, openAnywhere } = useWaysOut(current);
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
  const header = { scrollDistance: balanceLayout, scrollY, repeated: tabs };
  const list = {
    anywhereComponent: hasAnywhere && (
      <Box colorMode="light" pt="s">
        <AnywhereButton onAnywhere={openAnywhere} />
      </Box>
    ),
    contentPaddingTop: layout.contentOffset,
    contentPaddingBottom: tabBarHeight + spacing.values.m,
    snapInterval: layout.snapToInterval,
  };

  return (
    <PerformanceMeasureView screenName={RouteNames.DASHBOARD} interactive={!isLoading}>
      <CurrentStorefrontContext value={current}>
        <Box expanded colorMode="light" overflow="hidden" testID="dashboard">
          <Backdrop balanceLayout={balanceLayout} scrollY={scrollY} />
          <BannerContainer top={layout.bannerOffset} onLayout={handleLayout(setBannerContainerLayout)}>
            <BannersSection currentBanner={currentBanner} shake={shakeStyle} />
          </BannerContainer>
          <BelowBanners blocked={isBlocked}>
            <BalanceCardPlace
              top={layout.balanceOffset}
              height={balanceLayout}
              onHeight={setBalanceLayout}
              scrollDistance={layout.topLayout}
              scrollY={scrollY}
              list={listInFront}
            >
              <AvailableBalance />
            </BalanceCardPlace>
            <StickyHeader
              top={layout.stickyHeaderOffset}
              scrollDistance={balanceLayout}
              inset={layout.headerInset}
              scrollY={scrollY}
              {...wheelTo(listInFront)}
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
          </BelowBanners>
          {isBlocked && <DisabledOverlay onPress={shake} testID="dashboard-disabled-overlay" />}
        </Box>
        <DashboardBehaviour />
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
