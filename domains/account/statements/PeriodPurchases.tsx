import { FlashList } from '@shopify/flash-list';
import { PurchasesListRow } from '@/domains/purchases/list/PurchasesListRow';
import type { PurchaseRow } from '@/domains/purchases/list/toRows';
import { useKnownRows } from '@/domains/purchases/list/useKnownRows';
import { innerFocusRing } from '@/ui/controls/focusRing';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { ScrollView } from '@/ui/gestureViews';
import { Box } from '@/ui/layout/Box';
import { CellInOrder } from '@/ui/lists/CellInOrder';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { purchasesMessages as messages } from './messages';
import { formatPeriod, type StatementPeriod } from './statementDates';
import { usePeriodPurchases } from './usePeriodPurchases';

export function PeriodPurchases({ period }: { period: StatementPeriod }) {
  const purchases = usePeriodPurchases(period);
  const known = useKnownRows(purchases.rows);
  return (
    <Box expanded testID="transactions-bottom-sheet">
      <FormattedMessage
        {...messages.yourPurchases}
        values={{ period: formatPeriod(period) }}
        type="BodyBold"
        center
        mh="m"
        mb="m"
        role="heading"
        testID="purchases-for-period-title"
      />
      <FlashList
        data={purchases.rows}
        renderItem={({ item }) => <PurchasesListRow row={item} known={known} />}
        keyExtractor={keyOfRow}
        getItemType={kindOfRow}
        CellRendererComponent={CellInOrder}
        renderScrollComponent={ScrollView}
        maintainVisibleContentPosition={{ disabled: true }}
        showsVerticalScrollIndicator={false}
        overrideProps={SCROLLED_BY_KEYBOARD}
        onEndReached={purchases.loadMore}
        onEndReachedThreshold={0.5}
        ListFooterComponent={<End purchases={purchases} />}
        testID="all-purchases-flatlist"
      />
    </Box>
  );
}

/** The end of the list: a loader for the next page, an error, or the note that nothing was bought. */
function End({ purchases }: { purchases: ReturnType<typeof usePeriodPurchases> }) {
  const { rows, isWaiting, hasFailed, retry } = purchases;
  if (isWaiting && hasFailed) return <LoadFailure fullscreen onRetry={retry} />;
  if (isWaiting) {
    return (
      <Box centered mt="xl" mb="m">
        <LoadingIndicator />
      </Box>
    );
  }
  if (rows.length > 0) return null;
  return <FormattedMessage {...messages.noPurchasesForPeriod} color="darkGrey" center m="m" />;
}

/** As no row takes the focus, the list does: otherwise the keyboard couldn't scroll it. */
const SCROLLED_BY_KEYBOARD = { tabIndex: 0, style: innerFocusRing };

const keyOfRow = ({ key }: PurchaseRow) => key;
const kindOfRow = ({ kind }: PurchaseRow) => kind;
