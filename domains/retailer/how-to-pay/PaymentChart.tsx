import { Fragment } from 'react';
import { colors } from '@/shared/theme/colors';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { stepMessages as messages } from './messages';

interface PaymentChartProps {
  /** The size of each icon, in points. */
  size: number;
  /** The tab around the chart is the chosen one. */
  selected: boolean;
  testId: string;
}

const STEPS = [
  { icon: 'PaymentCircle', title: messages.shop },
  { icon: 'ShopAndSaveCircle', title: messages.useVarbo },
  { icon: 'RewardsCircle', title: messages.getRewards },
  { icon: 'RepeatCircle', title: messages.repeat },
] satisfies { icon: IconName; title: object }[];

/** Explains in four pictures how to shop with Varbo. */
export const PaymentChart = ({ size, selected, testId }: PaymentChartProps) => (
  <Box
    horizontal
    justifyContent="center"
    borderRadius={5}
    backgroundColor={selected ? colors.white : colors.lightGrey}
    testID={testId}
  >
    {STEPS.map(({ icon, title }, index) => (
      <Fragment key={icon}>
        {index > 0 && (
          <Box height={size} justifyContent="center" flexShrink={1}>
            <Icon name="ChevronRight" size={size / 4} color="black" />
          </Box>
        )}
        <Box centered gap={4} flex={1}>
          <Icon name={icon} size={size} />
          <CenteredFormattedMessage
            {...title}
            type="CaptionSmallBold"
            maxFontSizeMultiplier={1.1}
            testID="payment-chart-title"
          />
        </Box>
      </Fragment>
    ))}
  </Box>
);
