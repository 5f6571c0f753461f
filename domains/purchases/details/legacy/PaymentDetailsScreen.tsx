import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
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
import { PayNowAction } from './PayNowAction';
import { SnoozeAction } from './SnoozeAction';

/** A purchase, with the buttons to pay it early, to snooze it and to get help. */
export function PaymentDetailsScreen({ details, onRefresh }: PurchasePageProps) {
  const { transaction } = details;
  const { gpsTransactionId: transactionId } = transaction;
  const copyOrderNumber = useCopyOrderNumber(transactionId);
  const pull = usePullToRefresh(fetchTransactionDetails.loadingKey, onRefresh);
  return (
    <ScreenBox colorMode="light" expanded testID="payment-details-screen-container">
      <ScrollableBox
        insetBottomEnabled
        flexGrow={1}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl {...pull} />}
        testID="payment-details-scroll"
      >
        <PaymentSummary transactionDetails={details} onCopyTransactionId={copyOrderNumber} />
        <PaymentMessage transactionDetails={details} />
        <ScheduleContainer>
          <TransactionDetails paymentDetails={details} />
        </ScheduleContainer>
        <PayNowAction transaction={transaction} />
        <SnoozeAction transaction={transaction} />
        <HelpLink transactionId={transactionId} />
      </ScrollableBox>
    </ScreenBox>
  );
}
