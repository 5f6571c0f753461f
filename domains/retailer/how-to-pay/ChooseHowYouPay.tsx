import { useProductChoice } from '@/domains/enable-card/products/useProductChoice';
import { TrackingContext } from '@/shared/domain/tracking';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { Box } from '@/ui/layout/Box';
import { SelectableBoxType } from '@/ui/layout/SelectableBoxType';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { howYoullPay } from './messages';
import { PayNowTab } from './PayNowTab';
import { PayOver3MonthsTab } from './PayOver3MonthsTab';
import { SplitNowTab } from './SplitNowTab';

interface ChooseHowYouPayProps {
  isVarboAnywhere: boolean;
  /** The data for the purchase could not be loaded. */
  error: boolean;
}

/** The ways to pay. The chosen one is kept in the store, for the steps that follow. */
export function ChooseHowYouPay({ isVarboAnywhere, error }: ChooseHowYouPayProps) {
  const { payNow, over6Weeks, over3Months, chosen, isUsualDue, choose, describeChoice } =
    useProductChoice(error);
  if (isUsualDue) return null;

  const tabFor = (product: PurchaseProduct) => ({
    product,
    selected: product === chosen,
    disabled: error,
    onTabPress: choose,
    trackingProperties: {
      event_name: TrackingContext.ECJ_PAYMENT_SCHEDULE_SELECTION,
      type: SelectableBoxType.SingleRadio,
      ...describeChoice(product),
    },
  });

  return (
    <Box ph="m" pv="l" opacity={error ? 0.45 : 1}>
      <CenteredFormattedMessage {...howYoullPay} type="Title3" role="heading" mb="s" />
      {over6Weeks && <SplitNowTab {...tabFor(over6Weeks)} testID="split-now-tab" />}
      {over3Months && <PayOver3MonthsTab {...tabFor(over3Months)} testID="pay-over-3-months-tab" />}
      {payNow && <PayNowTab {...tabFor(payNow)} isVarboAnywhere={isVarboAnywhere} testID="pay-now-tab" />}
    </Box>
  );
}
