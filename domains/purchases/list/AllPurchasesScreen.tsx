import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { getTransactionProductName } from '@/shared/domain/transactionState';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { ScrollView } from '@/ui/gestureViews';
import { usePullToRefresh } from '@/ui/hooks/usePullToRefresh';
import { Box } from '@/ui/layout/Box';
import { KeepsTab } from '@/ui/layout/KeepsTab';
import { RefreshControl } from '@/ui/layout/RefreshControl';
import { CellInOrder } from '@/ui/lists/CellInOrder';
import { DrawnInSight } from '@/ui/lists/DrawnInSight';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { SnoozeBottomSheet } from '../snooze/SnoozeBottomSheet';
import { SnoozeUnlockBottomSheetVariant } from '../snooze/SnoozeUnlockBottomSheetVariant';
import { SnoozeUnlockedBottomSheet } from '../snooze/SnoozeUnlockedBottomSheet';
import { useOverduePaymentsBanner } from '../useOverduePaymentsBanner';
import { ListEnd } from './ListEnd';
import { PurchasesBanner } from './PurchasesBanner';
import { PurchasesFilters } from './PurchasesFilters';
import { PurchasesListRow } from './PurchasesListRow';
import type { PurchaseRow } from './toRows';
import { useKnownRows } from './useKnownRows';
import { useListEvents } from './useListEvents';
import { usePurchasesList } from './usePurchasesList';

/** From this number of purchases on, the list has filters. Fewer purchases are seen at a glance. */
const WORTH_FILTERING = 5;

/** Everything that was bought, declined or waits for approval, by day. */
export function AllPurchasesScreen() {
  const navigation = useNavigation();
  const list = usePurchasesList();
  const { rows, page, count, hasApprovals, hasLoaded } = list;
  const known = useKnownRows(rows);
  const scroller = useRef<FlashListRef<PurchaseRow>>(null);
  useScrollToTop(scroller);
  const { refreshing, onRefresh } = usePullToRefresh(fetchTransactionHistory.loadingKey, list.refresh);
  const overdueBanner = useOverduePaymentsBanner(undefined, false);
  const [hasFilters, setHasFilters] = useState(false);
  // Filters that came in above a purchase to approve would push it away under the finger.
  if (!hasFilters && !hasApprovals && count >= WORTH_FILTERING) setHasFilters(true);
  const [chosen, setChosen] = useState<Transaction>();
  const { sheetModalRef, handleOpen } = useBottomSheetModalBehaviour();
  const { trackScroll, trackSnooze } = useListEvents();

  const openDetails = (purchase: Transaction) =>
    navigation.navigate(RouteNames.PAYMENT_DETAILS, {
      transactionId: purchase.gpsTransactionId,
      type: getTransactionProductName(purchase),
      purchase_date: purchase.transactionDate,
      retailer_name: purchase.displayName,
    });
  const openSnooze = (purchase: Transaction) => {
    setChosen(purchase);
    handleOpen();
    trackSnooze();
  };

  return (
    <PerformanceMeasureView screenName={RouteNames.ALL_PURCHASES} interactive={hasLoaded}>
      <Box expanded colorMode="light">
        <KeepsTab>
          {overdueBanner ? <overdueBanner.Component /> : <PurchasesBanner />}
          {hasFilters && <PurchasesFilters />}
        </KeepsTab>
        <DrawnInSight>
          <FlashList
            ref={scroller}
            data={rows}
            renderItem={({ item }) => (
              <PurchasesListRow row={item} known={known} onPress={openDetails} onSnooze={openSnooze} />
            )}
            keyExtractor={keyOfRow}
            getItemType={kindOfRow}
            CellRendererComponent={CellInOrder}
            renderScrollComponent={ScrollView}
            refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
            // Otherwise new purchases that appear above the first row would stay out of sight.
            maintainVisibleContentPosition={{ disabled: true }}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScrollBeginDrag={() => trackScroll(page)}
            onEndReached={list.loadMore}
            onEndReachedThreshold={0.2}
            ListFooterComponent={<ListEnd list={list} />}
            ListFooterComponentStyle={FILL}
            contentContainerStyle={CONTENT}
            testID="all-purchases-flatlist"
          />
        </DrawnInSight>
        <SnoozeBottomSheet
          ref={sheetModalRef}
          transaction={chosen}
          trackingScreenName={TrackingScreenName.PURCHASE_ALL}
        />
        <SnoozeUnlockedBottomSheet variant={SnoozeUnlockBottomSheetVariant.PURCHASE_UNLOCK} />
      </Box>
    </PerformanceMeasureView>
  );
}

const keyOfRow = ({ key }: PurchaseRow) => key;
const kindOfRow = ({ kind }: PurchaseRow) => kind;
const FILL = { flexGrow: 1 };
const CONTENT = { ...FILL, paddingBottom: 24 };
