import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { useNeeded } from '@/domains/onboarding/useNeeded';
import { fetchCustomerPlan, fetchCustomerSpend, fetchTransactionDetail } from '@/state/customer/actions';
import { transactionDetailSelector } from '@/state/customer/purchaseSelectors';
import {
  customerAvailableToSpendSelector,
  customerPlanSelector,
  customerShowAvailableToSpendOnStorefrontSelector,
  customerSpendSelector,
} from '@/state/customer/selectors';
import { Box } from '@/ui/layout/Box';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { BalancePlaceholder } from './BalancePlaceholder';
import { Container } from './Container';
import { CreditLimit } from './CreditLimit';
import { DefaultPurchaseSetting } from './DefaultPurchaseSetting';
import { EnabledCardIndicator } from './EnabledCardIndicator';
import { RewardsBalance } from './RewardsBalance';

/** The card at the top of the dashboard: what the Varbo card is enabled for, what can be spent, what was earned. */
export const AvailableBalance = () => <MeasuredBalance key={useWindowDimensions().fontScale} />;

/** Measures the height of its digits once, so `AvailableBalance` mounts it anew when the phone's text size changes. */
function MeasuredBalance() {
  const [height, setHeight] = useState(0);
  const [heightDecimal, setHeightDecimal] = useState(0);
  const available = useSelector(customerAvailableToSpendSelector);
  const isShown = useSelector(customerShowAvailableToSpendOnStorefrontSelector);
  const hasSpend = useSelector(customerSpendSelector) !== undefined;
  const hasPlan = useSelector(customerPlanSelector) !== undefined;
  const hasSummary = useSelector(transactionDetailSelector) !== undefined;

  // Coming back to the dashboard fetches these again, too. While a shop's drawer lies over it, nothing is fetched: the
  // drawer would take the spend record for that of the shop.
  const isInFront = useIsFocused();
  const canFetch = !useIsCovered() && isInFront;
  useNeeded(fetchCustomerSpend, canFetch && !hasSpend, { givesUp: true });
  useNeeded(fetchCustomerPlan, canFetch && !hasPlan, { givesUp: true });
  useNeeded(fetchTransactionDetail, canFetch && !hasSummary, { givesUp: true });

  if (!height || !heightDecimal || available === undefined || !hasSummary) {
    return <BalancePlaceholder onHeight={setHeight} onHeightDecimal={setHeightDecimal} />;
  }
  const heights = { height, heightDecimal };
  return (
    <Container m="m" mv="m" colorMode="light" testID="available-balance-container">
      {isShown && (
        <>
          <EnabledCardIndicator />
          <Box horizontal flexWrap="wrap" justifyContent="space-between" gap={8} m="m" mb="s">
            <CreditLimit {...heights} amount={Math.max(available, 0)} />
            <RewardsBalance {...heights} />
          </Box>
          <DefaultPurchaseSetting />
        </>
      )}
    </Container>
  );
}
