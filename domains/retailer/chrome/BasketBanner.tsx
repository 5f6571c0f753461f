import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { SlideInUp, SlideOutUp } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { colors } from '@/shared/theme/colors';
import { retailerNameSelector } from '@/state/spend/retailer/selectors';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Banner } from '@/ui/feedback/Banner';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { bannerText } from './messages';

interface BasketBannerProps extends ComponentProps<typeof Banner> {
  visible: boolean;
  onDismiss: () => void;
  /** The banner slides in and out. */
  animated?: boolean;
  showDismiss?: boolean;
}

const WHITE = { color: 'white' } as const;

/** Asks the customer to empty their basket at the shop before they enable the card. */
export function BasketBanner({
  visible,
  onDismiss,
  animated = false,
  showDismiss = true,
  ...overrides
}: BasketBannerProps) {
  const { formatMessage } = useIntl();
  const companyName = useSelector(retailerNameSelector);
  if (!visible) return null;

  const banner = (
    <Banner
      title={formatMessage(bannerText, { companyName })}
      iconName="ShoppingCartFill"
      iconColor={WHITE}
      textColor={WHITE}
      backgroundColor={colors.slate}
      rightItem={
        showDismiss ? (
          <TouchableIcon
            iconName="Close"
            colorMode="dark"
            color="white"
            size={14}
            accessibilityLabel="Close"
            onPress={onDismiss}
            mr="l"
            ml="m"
            testID="dismiss-banner-button"
          />
        ) : (
          <Box ml="l" />
        )
      }
      testID="basket-banner"
      {...overrides}
    />
  );
  if (!animated) return banner;
  return (
    <AnimatedBox colorMode="light" entering={SlideInUp.duration(600)} exiting={SlideOutUp.duration(800)}>
      {banner}
    </AnimatedBox>
  );
}
