import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { useGetRewardsValue } from '@/domains/enable-card/useGetRewardsValue';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { ColorName } from '@/shared/theme/colors';
import { StoresEnum } from '@/state/customer/types';
import { hasPayOver3MonthsSelector } from '../hasPayOver3MonthsSelector';
import { messages } from './messages';

interface Tag {
  color: ColorName;
  text?: string;
}

/** What the card of a shop says on the online or the in-store tab. */
export function useRetailerStorefrontCard(retailer: Retailer, currentStore: StoresEnum) {
  const { formatMessage } = useIntl();
  const { getRewardsValue } = useGetRewardsValue({ currentStore });
  const hasPayOver3Months = useSelector(hasPayOver3MonthsSelector);
  const { companyName, logos, fees, dynamicRewards, voucher, displayTags = [] } = retailer;
  const isOnline = currentStore === StoresEnum.ONLINE;
  const rewardsText = formatMessage(messages.inRewards, { rewards: getRewardsValue(retailer) });

  const tags: Record<string, Tag | false> = {
    noFee: { color: 'feeTag', text: formatMessage(messages.noFees) },
    rewards: { color: 'rewardTag', text: rewardsText },
    voucher: isOnline && { color: 'voucherTag', text: voucher?.value },
    payOver3Months: hasPayOver3Months && { color: 'feeTag', text: formatMessage(messages.payOver3Months) },
  };

  return {
    companyName,
    tag: tags[displayTags[0] ?? ''],
    feeValue: fees?.[currentStore],
    retailerImage: logos?.portrait ?? logos?.main,
    retailerLogo: logos?.main,
    rewardsText,
    showRewardsTag: Boolean(dynamicRewards?.[currentStore]?.amount),
    showVouchersTag: isOnline && Boolean(voucher?.description),
    voucher,
  };
}
