import { useWindowDimensions } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { AnimatedBox } from '@/shared/ui/layout/AnimatedBox';
import { PayNowTab } from '../products/PayNowTab';
import { PayOver3monthsTab } from '../products/PayOver3monthsTab';
import { PayOver6WeeksTab } from '../products/PayOver6WeeksTab';
import { useProductChoice } from './useProductChoice';

interface HowYouPayProps extends Pick<ECJParams, 'dynamicRewards' | 'retailerStoreType'> {
  /** What the purchase needs could not be loaded. */
  error: boolean;
}

/** The ways to pay. The chosen one is kept in the store, for the screens that follow. */
export function HowYouPay({ error, dynamicRewards, retailerStoreType }: HowYouPayProps) {
  const { fontScale } = useWindowDimensions();
  const { payNow, over6Weeks, over3Months, chosenCode, onTabPress } = useProductChoice(error);
  const roomForOneOpenTab = (over3Months ? 335 : 255) * Math.max(1, fontScale);
  const tab = { disabled: error, onTabPress };

  return (
    <AnimatedBox
      entering={FadeIn.duration(300).delay(150)}
      ph="m"
      pb="s"
      gap={8}
      minHeight={roomForOneOpenTab}
      testID="ecj-how-to-pay-container"
    >
      <PayOver6WeeksTab
        {...tab}
        product={over6Weeks}
        selected={chosenCode.includes('payIn4Over6w')}
        testID="ecj-pay-over-6-weeks-tab"
      />
      {over3Months && (
        <PayOver3monthsTab
          {...tab}
          product={over3Months}
          selected={chosenCode === over3Months.code}
          testID="ecj-pay-over-3-months-tab"
        />
      )}
      <PayNowTab
        {...tab}
        product={payNow}
        selected={chosenCode.includes('payInOne')}
        dynamicRewards={dynamicRewards}
        retailerStoreType={retailerStoreType}
        testID="ecj-pay-now-tab"
      />
    </AnimatedBox>
  );
}
