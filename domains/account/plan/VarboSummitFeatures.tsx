import styled from 'styled-components/native';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { featureMessages as messages } from './messages';
import { usePlanPrice } from './usePlanPrice';

const REWARDS_RATE = 10;

const FEATURES: [IconName, Exclude<keyof typeof messages, 'planIncludes'>][] = [
  ['CircleUSD', 'noExtraFees'],
  ['Rewards', 'earnRewards'],
  ['Limit', 'growLimit'],
  ['CardContactless', 'shopInstoreAndOnline'],
  ['Document', 'creditAgreement'],
  ['Voucher', 'vouchers'],
  ['Snooze', 'snoozePayments'],
];

export function VarboSummitFeatures() {
  const values = { subscirptionFee: usePlanPrice(), percentageAmount: REWARDS_RATE };
  return (
    <Container mh="m" pv="l" gap={12} testID="varbo-summit-features-container">
      <FormattedMessage {...messages.planIncludes} type="BodyBold" role="heading" aria-level={2} />
      {FEATURES.map(([icon, feature]) => (
        <Box key={feature} horizontal centered gap={12}>
          <Icon name={icon} size={16} color="forestGreen" />
          <FormattedMessage {...messages[feature]} values={values} type="Caption" expanded />
        </Box>
      ))}
    </Container>
  );
}

const Container = styled(Box)`
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.lightGrey};
`;
