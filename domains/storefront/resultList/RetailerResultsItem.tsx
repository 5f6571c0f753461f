import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { formatCurrency } from '@/shared/domain/money';
import type { InteractionEvent } from '@/shared/domain/tracking';
import { customerCurrencySelector, storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { DisplayTag } from '@/ui/feedback/DisplayTag';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { StyledText } from '@/ui/text/StyledText';
import { RetailerTag, RetailerTagType } from '../rows/RetailerTag';
import { chooseTags } from './chooseTags';
import { messages } from './messages';

export interface RetailerResultsItemProps {
  onPress: () => void;
  tracking: InteractionEvent;
  logo?: string;
  name: string;
  /** This and `testIdSuffix` are part of every test id of the row. */
  testIdPrefix: string;
  testIdSuffix: string;
  voucherValue?: string;
  /** Such as "5%" or "£5". */
  rewardsValue?: string;
  /** The fee on the storefront tab that the customer comes from. Null means no fee, undefined an unknown one. */
  feeValue?: number | null;
  showFee?: boolean;
  showRewards?: boolean;
  /** Only two tags are shown. If the shop has more, those that come first here are chosen. */
  tagOrder?: readonly RetailerTagType[];
}

const { FEE, VOUCHER, REWARDS } = RetailerTagType;
const DEFAULT_ORDER = [FEE, VOUCHER, REWARDS];

/** In points. On a narrower screen, or with larger text, two tags are stacked to leave room for the shop's name. */
const ROOM_FOR_BOTH = 360;

/** A shop in a list of results, with up to two tags for its fee, voucher or rewards. */
export function RetailerResultsItem({
  onPress,
  tracking,
  logo,
  name,
  testIdPrefix,
  testIdSuffix,
  voucherValue,
  rewardsValue,
  feeValue,
  showFee = true,
  showRewards = true,
  tagOrder = DEFAULT_ORDER,
}: RetailerResultsItemProps) {
  const { formatMessage } = useIntl();
  const { width, fontScale } = useWindowDimensions();
  const currency = useSelector(customerCurrencySelector);
  const isInStore = useSelector(storefrontCurrentStoreSelector) === StoresEnum.INSTORE;
  const hasVouchers = useLDFlag(BooleanFlag.VOUCHERS);
  const testId = (part: string) => `${testIdPrefix}-retailer-${part}-${testIdSuffix}`;

  const fee = feeValue ? (
    <RetailerTag
      key={FEE}
      type={FEE}
      title={formatMessage(messages.fee, { amount: formatCurrency(currency, feeValue) })}
      testID={testId('fee')}
    />
  ) : (
    <Box key={FEE}>
      <DisplayTag color="feeTag" text={formatMessage(messages.noFee)} testID={testId('no-fee')} />
    </Box>
  );
  const tags = {
    [FEE]: fee,
    [VOUCHER]: <RetailerTag key={VOUCHER} type={VOUCHER} title={voucherValue} testID={testId('voucher')} />,
    [REWARDS]: (
      <RetailerTag
        key={REWARDS}
        type={REWARDS}
        title={formatMessage(messages.rewards, { amount: rewardsValue })}
        testID={testId('rewards')}
      />
    ),
  };
  const chosen = chooseTags(tagOrder, {
    [FEE]: showFee && feeValue !== undefined,
    [VOUCHER]: Boolean(hasVouchers && voucherValue) && !isInStore,
    [REWARDS]: showRewards && Boolean(rewardsValue),
  });

  return (
    <SelectableBox
      ph="m"
      onPress={onPress}
      tracking={tracking}
      testID={`btn-${testIdPrefix}-retailer-${testIdSuffix}`}
    >
      <Line>
        {logo && <Logo resizeMode="contain" source={{ uri: logo }} testID={testId('logo')} />}
        <StyledText expanded>{name}</StyledText>
        <Tags stacked={width / fontScale < ROOM_FOR_BOTH} testID={`${testIdPrefix}-tags-row-${testIdSuffix}`}>
          {chosen.map((type) => tags[type])}
        </Tags>
      </Line>
    </SelectableBox>
  );
}

const Line = styled(Box).attrs({ horizontal: true, centered: true, pv: 's' })`
  min-height: 60px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.lightGrey};
`;

export const Logo = styled(RemoteImage)`
  width: 56px;
  height: 56px;
  margin-right: ${({ theme }) => theme.spacing.px.m};
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
  border-radius: 28px;
`;

const Tags = styled(Box)<{ stacked: boolean }>`
  flex-direction: ${({ stacked }) => (stacked ? 'column' : 'row')};
  flex-wrap: ${({ stacked }) => (stacked ? 'nowrap' : 'wrap')};
  align-items: ${({ stacked }) => (stacked ? 'flex-end' : 'center')};
  justify-content: flex-end;
  row-gap: 4px;
  column-gap: 8px;
  max-width: 55%;
  margin-left: ${({ theme }) => theme.spacing.px.s};
`;
