import { useIntl } from 'react-intl';
import styled from 'styled-components/native';
import { useGetRewardsValue } from '@/domains/enable-card/useGetRewardsValue';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { Retailer, StorefrontGroup } from '@/shared/domain/retailerRecords';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { StyledText } from '@/ui/text/StyledText';
import { RetailerTag, RetailerTagType } from '../rows/RetailerTag';
import { fitText } from './fitText';
import { messages } from './messages';

interface RetailerGridCardProps {
  retailer: Retailer;
  currentStore: StoresEnum;
  onPress: () => void;
  eventName: string;
  groupType: StorefrontGroup['groupType'];
  /** The `testID` of the grid. Those of the card's button, title and description begin with it. */
  testID: string;
}

const VOUCHER_LENGTH = 25;

/** A shop's logo, with its name and labels for its fee, rewards and voucher at its side. */
export function RetailerGridCard({
  retailer,
  currentStore,
  onPress,
  eventName,
  groupType,
  testID,
}: RetailerGridCardProps) {
  const { formatMessage } = useIntl();
  const { getRewardsValue } = useGetRewardsValue({ currentStore });
  const hasVouchers = useLDFlag(BooleanFlag.VOUCHERS) && currentStore === StoresEnum.ONLINE;
  const { id, companyName, logos, fees, dynamicRewards, voucher } = retailer;
  const hasRewards = Boolean(dynamicRewards?.[currentStore]?.amount);
  const hasVoucher = Boolean(voucher?.value);

  return (
    <SelectableBox
      horizontal
      centered
      borderRadius={16}
      overflow="hidden"
      activeOpacity={0.1}
      onPress={onPress}
      tracking={{
        eventName,
        params: {
          retailer_id: id,
          retailer_name: companyName,
          group_type: groupType,
          rewards_available: hasRewards,
          voucher_available: hasVoucher,
          voucher: hasVoucher,
          currentStore,
        },
      }}
      testID={`${testID}-${id}-btn`}
    >
      <Logo
        resizeMode="contain"
        source={{ uri: logos?.main ?? logos?.landscape ?? logos?.portrait }}
        testID="trending-retailer-logo"
      />
      <Box expanded>
        <StyledText testID={`${testID}-title`}>{fitText(companyName)}</StyledText>
        <Box testID={`${testID}-description`}>
          <RetailerTag
            type={RetailerTagType.FEE}
            title={messages.noFee}
            hidden={Boolean(fees?.[currentStore])}
            testID={`${companyName}-no-fee-tag`}
          />
          <RetailerTag
            type={RetailerTagType.REWARDS}
            title={formatMessage(messages.inRewards, { rewards: getRewardsValue(retailer) })}
            hidden={!hasRewards}
            testID={`${companyName}-dynamic-reward-value`}
          />
          <RetailerTag
            type={RetailerTagType.VOUCHER}
            title={fitText(voucher?.description, VOUCHER_LENGTH)}
            hidden={!hasVouchers || !voucher?.description}
            testID={`${companyName}-retailer-voucher-description`}
          />
        </Box>
      </Box>
    </SelectableBox>
  );
}

const Logo = styled(RemoteImage)`
  width: 70px;
  height: 70px;
  margin-right: ${({ theme }) => theme.spacing.px.m};
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
  border-radius: 16px;
`;
