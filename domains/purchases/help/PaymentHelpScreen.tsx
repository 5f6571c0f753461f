import { CountryCode } from '@/shared/domain/country';
import { getTransactionState } from '@/shared/domain/transactionState';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useCountry } from '@/state/app/useCountry';
import type { TransactionDetailsResponse } from '@/state/spend/purchaseDetails/types';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { PaymentSummary } from '../details/summary/PaymentSummary';
import { useCopyOrderNumber } from '../details/useCopyOrderNumber';
import { usePurchaseDetails } from '../usePurchaseDetails';
import { PaymentHelpPlaceholder } from './PaymentHelpPlaceholder';
import { SupportVariants } from './SupportVariants';
import {
  calculateSupportButtonOrderUK,
  calculateSupportButtonOrderUS,
  calculateSupportButtonPriority,
} from './supportOrder';

/** Help with one purchase. How the purchase stands decides what is offered, and in which order. */
export function PaymentHelpScreen() {
  const { transactionId } = useRouteParams<'PaymentHelp'>();
  const { details, refresh, hasFailed } = usePurchaseDetails(transactionId);
  if (hasFailed && !details) return <LoadFailure fullscreen onRetry={refresh} />;
  return (
    <ScreenBox colorMode="light" expanded testID="support-buttons-screen-container">
      {details ? <Support details={details} /> : <PaymentHelpPlaceholder />}
    </ScreenBox>
  );
}

function Support({ details }: { details: TransactionDetailsResponse }) {
  const { countryCode } = useCountry();
  const { transaction } = details;
  const { overdueAmount, transactionRefunded, isPaidInFullWithVarboNow } = getTransactionState(transaction);
  const copyOrderNumber = useCopyOrderNumber(transaction.gpsTransactionId);
  const situation = calculateSupportButtonPriority(
    overdueAmount !== 0,
    transactionRefunded,
    isPaidInFullWithVarboNow,
  );
  const order =
    countryCode === CountryCode.US ? calculateSupportButtonOrderUS : calculateSupportButtonOrderUK;
  const options = order(situation);
  return (
    <ScrollableBox
      insetBottomEnabled
      flexGrow={1}
      showsVerticalScrollIndicator={false}
      testID="support-buttons-scroll"
    >
      <PaymentSummary
        transactionDetails={details}
        onCopyTransactionId={copyOrderNumber}
        noLogoBorder
        hidePurchaseAmount
        forceShowTotalAmount
      />
      <Box mt="s" mh="l">
        {options.map((variant) => (
          <SupportVariants key={variant} variant={variant} isLast={variant === options.at(-1)} />
        ))}
      </Box>
    </ScrollableBox>
  );
}
