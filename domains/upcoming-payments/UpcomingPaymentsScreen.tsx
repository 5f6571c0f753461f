import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { useToday } from '@/ui/hooks/useToday';
import { Box } from '@/ui/layout/Box';
import { UpcomingPayments } from './by-view/UpcomingPayments';
import { UpcomingPaymentsNew } from './multi-pay/UpcomingPaymentsNew';

/** The open payments of all purchases, by day. */
export function UpcomingPaymentsScreen() {
  const today = useToday();
  const isLoading = useLoading(fetchTransactionHistory.loadingKey);
  const List = useLDFlag(BooleanFlag.UPCOMING_SCREEN_PAY_NOW_V2) ? UpcomingPaymentsNew : UpcomingPayments;
  return (
    <PerformanceMeasureView screenName={RouteNames.UPCOMING_PURCHASES} interactive={!isLoading}>
      <Box expanded colorMode="light">
        <List today={today} />
      </Box>
    </PerformanceMeasureView>
  );
}
