import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { PurchaseType, TransactionStatus } from '@/shared/domain/purchase';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { LoadFailure } from '@/shared/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/shared/ui/feedback/LoadingIndicator';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { usePurchaseDetails } from '../usePurchaseDetails';
import { PaymentDetailsScreen as LegacyScreen } from './legacy/PaymentDetailsScreen';
import { PaymentDetailsScreen as LoanServiceScreen } from './loan-service/PaymentDetailsScreen';

/** One purchase. A notification can bring another one, with which nothing of the first is kept. */
export function PaymentDetailsScreen() {
  const { transactionId } = useRouteParams<'PaymentDetails'>();
  return <PurchaseScreen key={transactionId} transactionId={transactionId} />;
}

/** Purchases that are paid off have a page of their own. */
function PurchaseScreen({ transactionId }: { transactionId: PurchaseId }) {
  const { details, refresh, hasFailed } = usePurchaseDetails(transactionId);
  const isLoanServiceOn = useLDFlag(BooleanFlag.LOAN_SERVICE_PAYMENT_DETAILS_PAGE);

  if (hasFailed) return <LoadFailure fullscreen onRetry={refresh} />;
  if (!details) return <LoadingIndicator fullscreen colorMode="light" />;
  const { status, purchaseType } = details.transaction;
  const isPaidOff = status === TransactionStatus.COMPLETE && purchaseType === PurchaseType.BNPL;
  const Screen = isLoanServiceOn && isPaidOff ? LoanServiceScreen : LegacyScreen;
  return <Screen details={details} onRefresh={refresh} />;
}
