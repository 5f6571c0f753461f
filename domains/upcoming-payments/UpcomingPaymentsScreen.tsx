import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { PerformanceMeasureView } from '@/platform/performanceProfiler';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { useToday } from '@/shared/ui/hooks/useToday';
import { Box } from '@/shared/ui/layout/Box';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { UpcomingPayments } from './by-view/UpcomingPayments';
import { UpcomingPaymentsNew } from './multi-pay/UpcomingPaymentsNew';

/** What is due when, over all purchases. */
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
