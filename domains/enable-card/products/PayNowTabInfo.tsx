import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { tabMessages as messages } from './messages';

interface PayNowTabInfoProps {
  /** What the purchase earns: "2%" or "£5". */
  rewardsPercentage: string;
  testID: string;
}

export const PayNowTabInfo = ({ rewardsPercentage, testID }: PayNowTabInfoProps) => (
  <Box horizontal centered gap={2}>
    <Icon name="Rewards" size={8} color="rewardTag" />
    <FormattedMessage
      {...messages.rewards}
      values={{ amount: rewardsPercentage }}
      type="CaptionSmall"
      testID={`${testID}-header-rewards`}
    />
  </Box>
);
