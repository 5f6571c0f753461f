import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchPaymentDetailsFromLoanService } from '@/state/spend/purchaseDetails/actions';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { usePullToRefresh } from '@/ui/hooks/usePullToRefresh';
import { RefreshControl } from '@/ui/layout/RefreshControl';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { HelpLink } from '../HelpLink';
import type { PurchasePageProps } from '../purchasePageProps';
import { ScheduleContainer } from '../ScheduleContainer';
import { PaymentMessage } from '../schedule/PaymentMessage';
import { TransactionDetails } from '../schedule/TransactionDetails';
import { PaymentSummary } from '../summary/PaymentSummary';
import { useCopyOrderNumber } from '../useCopyOrderNumber';

const { loadingKey, start } = fetchPaymentDetailsFromLoanService;

/** A purchase that is paid off. The page waits for the loan service to answer, but doesn't use the answer. */
export function PaymentDetailsScreen({ details, onRefresh }: PurchasePageProps) {
  const dispatch = useDispatch();
  const { gpsTransactionId } = details.transaction;
  const { success, error } = useRequestState(loadingKey);
  const copyOrderNumber = useCopyOrderNumber(gpsTransactionId);
  const pull = usePullToRefresh(loadingKey, () => {
    onRefresh();
    dispatch(start({ gpsTransactionId }));
  });
  useEffect(() => {
    dispatch(start({ gpsTransactionId }));
  }, [dispatch, gpsTransactionId]);

  if (!success && !error && !pull.refreshing) return <LoadingIndicator fullscreen colorMode="light" />;
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled testID="v2-payment-details-screen-container">
      <ScrollableBox
        flexGrow={1}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl {...pull} />}
        testID="payment-details-scroll"
      >
        <PaymentSummary transactionDetails={details} onCopyTransactionId={copyOrderNumber} />
        <PaymentMessage transactionDetails={details} />
        <ScheduleContainer>
          <TransactionDetails paymentDetails={details} />
          <HelpLink transactionId={gpsTransactionId} />
        </ScheduleContainer>
      </ScrollableBox>
    </ScreenBox>
  );
}
