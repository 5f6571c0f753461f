import { useWindowDimensions } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import type { ECJParams } from '@/shared/domain/ecjParams';
import {
  OptionCategory,
  SingleOptionsType,
  TrackingContext,
  TrackingEventType,
} from '@/shared/domain/tracking';
import { customerSpendSelector } from '@/state/customer/selectors';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { PayNowTab } from '../products/PayNowTab';
import { PayOver3monthsTab } from '../products/PayOver3monthsTab';
import { PayOver6WeeksTab } from '../products/PayOver6WeeksTab';
import { useProductChoice } from '../products/useProductChoice';

interface HowYouPayProps extends Pick<ECJParams, 'dynamicRewards' | 'retailerStoreType'> {
  /** The data for the purchase could not be loaded. */
  error: boolean;
}

/** The ways to pay. The chosen one is kept in the store, for the screens that follow. */
export function HowYouPay({ error, dynamicRewards, retailerStoreType }: HowYouPayProps) {
  const { fontScale } = useWindowDimensions();
  const { payNow, over6Weeks, over3Months, chosen, choose, describeChoice } = useProductChoice(error);
  const isSpendKnown = useSelector(customerSpendSelector) !== undefined;
  const roomForOneOpenTab = (over3Months ? 335 : 255) * Math.max(1, fontScale);

  const onTabPress = (product: PurchaseProduct) => {
    choose(product);
    mixpanelTrack(TrackingContext.ECJ_PAYMENT_SCHEDULE_SELECTION, {
      event_type: TrackingEventType.OPTION_SELECT,
      option_category: OptionCategory.SINGLE,
      option_ui_type: SingleOptionsType.RADIO_BUTTON,
      ...describeChoice(product),
    });
  };
  const tabFor = (product: PurchaseProduct | null) => ({
    product,
    selected: product !== null && product === chosen,
    disabled: error,
    onTabPress,
  });
  if (!isSpendKnown) return null;

  return (
    <AnimatedBox
      entering={FadeIn.duration(300).delay(150)}
      ph="m"
      pb="s"
      gap={8}
      minHeight={roomForOneOpenTab}
      testID="ecj-how-to-pay-container"
    >
      <PayOver6WeeksTab {...tabFor(over6Weeks)} testID="ecj-pay-over-6-weeks-tab" />
      {over3Months && <PayOver3monthsTab {...tabFor(over3Months)} testID="ecj-pay-over-3-months-tab" />}
      <PayNowTab
        {...tabFor(payNow)}
        dynamicRewards={dynamicRewards}
        retailerStoreType={retailerStoreType}
        testID="ecj-pay-now-tab"
      />
    </AnimatedBox>
  );
}
