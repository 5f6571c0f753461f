import { useState } from 'react';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { PurchaseType, TransactionStatus } from '@/shared/domain/purchase';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { usePurchaseDetails } from '../usePurchaseDetails';
import { PaymentDetailsScreen as LegacyScreen } from './legacy/PaymentDetailsScreen';
import { PaymentDetailsScreen as LoanServiceScreen } from './loan-service/PaymentDetailsScreen';
import type { PurchasePageProps } from './purchasePageProps';
import { useSnoozeCheck } from './useSnoozeCheck';

/** One purchase. When a notification brings another one to the open page, the page starts afresh. */
export function PaymentDetailsScreen() {
  const { transactionId } = useRouteParams<'PaymentDetails'>();
  return <PurchaseScreen key={transactionId} transactionId={transactionId} />;
}

function PurchaseScreen({ transactionId }: { transactionId: PurchaseId }) {
  // Asked before the purchase itself: a snooze button that came later would push the link below it away.
  const checkSnooze = useSnoozeCheck(transactionId);
  const { details, refresh: fetchDetails, hasFailed } = usePurchaseDetails(transactionId);
  const refresh = () => {
    checkSnooze();
    fetchDetails();
  };
  if (details) return <PurchasePage details={details} onRefresh={refresh} />;
  if (hasFailed) return <LoadFailure fullscreen onRetry={refresh} />;
  return <LoadingIndicator fullscreen colorMode="light" />;
}

/**
 * With the loan service switched on, instalment purchases that are paid off have a page of their own. If the customer
 * pays one off here, the page stays as it is, because its payment sheet still has to confirm the payment.
 */
function PurchasePage(props: PurchasePageProps) {
  const isLoanServiceOn = useLDFlag(BooleanFlag.LOAN_SERVICE_PAYMENT_DETAILS_PAGE);
  const { status, purchaseType } = props.details.transaction;
  const isPaidOff = status === TransactionStatus.COMPLETE && purchaseType === PurchaseType.BNPL;
  const [Screen] = useState(() => (isLoanServiceOn && isPaidOff ? LoanServiceScreen : LegacyScreen));
  return <Screen {...props} />;
}
