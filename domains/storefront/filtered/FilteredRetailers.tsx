import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { FadeIn } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { toECJParams } from '@/shared/domain/ecjParams';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { useLoading } from '@/shared/store/useRequestState';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { fetchFilteredRetailers } from '@/state/retailer/actions';
import { filteredRetailersPageInfoSelector, filteredRetailersSelector } from '@/state/retailer/selectors';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { NavHeader } from '@/ui/headers/NavHeader';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { CellInOrder } from '@/ui/lists/CellInOrder';
import { DrawnInSight } from '@/ui/lists/DrawnInSight';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { RetailerFilterDrawer } from '../filters/RetailerFilterDrawer';
import { FilterDrawParent, useRetailerFilters } from '../filters/useRetailerFilters';
import { AnimatedRetailerResultsItem } from '../resultList/AnimatedRetailerResultsItem';
import { ResultsEnd } from '../resultList/ResultsEnd';
import { useDescribeRetailer } from '../resultList/useDescribeRetailer';
import { useOpenRetailer } from '../resultList/useOpenRetailer';
import { keyOfRetailer } from '../rows/keyOfRetailer';
import { FilterLabels } from './FilterLabels';

const FADE = FadeIn.duration(300).delay(100);

/** The shops that match the filters chosen in the drawer. */
export function FilteredRetailers() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const storefrontType = useSelector(storefrontCurrentStoreSelector);
  const retailers = useSelector(filteredRetailersSelector);
  const page = useSelector(filteredRetailersPageInfoSelector);
  const isLoading = useLoading(fetchFilteredRetailers.loadingKey);
  const { selectedFilters, feesSelected, rewardsSelected, onFilterLabelPress } =
    useRetailerFilters(storefrontType);
  const describe = useDescribeRetailer();
  const openRetailer = useOpenRetailer();
  const { sheetModalRef, sheetModalVisible, handleOpen, handleClose } = useBottomSheetModalBehaviour();

  const openDrawer = () => {
    handleOpen();
    mixpanelTrack('retailer_filter_button_pressed', { storefrontType, resultsScreen: true });
  };
  const fetchNextPage = () => dispatch(fetchFilteredRetailers.start({ page: (page?.number ?? 0) + 1 }));
  const loadMore = () => {
    if (!page || isLoading) return;
    fetchNextPage();
    const event = { page: page.number + 1, storefrontType };
    mixpanelTrack('filtered_retailer_results_load_more', event);
  };

  const renderRow = ({ item }: { item: Retailer }) => (
    <AnimatedRetailerResultsItem
      entering={FADE}
      {...describe(item)}
      showFee={!rewardsSelected}
      showRewards={!feesSelected}
      onPress={() => openRetailer(toECJParams(item))}
      tracking={{
        eventName: 'filtered_retailer_result_pressed',
        params: { retailer_id: item.id, retailer_name: item.companyName, storefrontType },
      }}
      testIdPrefix="filtered"
    />
  );

  return (
    <>
      <NavHeader
        navigation={navigation}
        leftIconName="Close"
        right={
          <TouchableIcon
            iconName="Filter"
            colorMode="dark"
            color="slate"
            size={20}
            hitSlop={5}
            onPress={openDrawer}
            accessibilityLabel="Filter"
            testID="filtered-retailers-screen-btn-retailer-filter"
          />
        }
      />
      <ScreenBox expanded colorMode="light" testID="filtered-retailers-screen">
        <FilterLabels
          filters={selectedFilters}
          storefrontType={storefrontType}
          onPress={onFilterLabelPress}
        />
        <DrawnInSight>
          <FlashList
            CellRendererComponent={CellInOrder}
            scrollEventThrottle={16}
            // Until the first page has come, `retailers` still holds the shops of the previous filters.
            data={page ? retailers : []}
            renderItem={renderRow}
            keyExtractor={keyOfRetailer}
            onEndReached={loadMore}
            onEndReachedThreshold={0.5}
            ListFooterComponent={
              <ResultsEnd
                loadingKey={fetchFilteredRetailers.loadingKey}
                page={page}
                awaitsMore={isLoading && page !== null && page.number > 1 && page.number < page.totalPages}
                onRetry={fetchNextPage}
              />
            }
            testID="filtered-retailers-results-list"
          />
        </DrawnInSight>
      </ScreenBox>
      <RetailerFilterDrawer
        ref={sheetModalRef}
        drawerVisible={sheetModalVisible}
        onClose={handleClose}
        parentScreen={FilterDrawParent.results}
      />
    </>
  );
}
