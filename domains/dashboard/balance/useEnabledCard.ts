import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { type ECJParams, toECJParams } from '@/shared/domain/ecjParams';
import { PurchaseUnlockChannel, PurchaseUnlockType } from '@/shared/domain/purchase';
import { activePurchaseUnlockSelector, customerPlanProductSelector } from '@/state/customer/selectors';
import { lastRetailerSelector } from '@/state/spend/retailer/selectors';
import { indicatorMessages as messages } from './messages';

/** What the Varbo card is enabled for, and the `params` that open that purchase again. */
export function useEnabledCard() {
  const { formatMessage } = useIntl();
  const unlock = useSelector(activePurchaseUnlockSelector);
  const product = useSelector(customerPlanProductSelector);
  const retailer = useSelector(lastRetailerSelector);

  const isAnywhere = unlock?.purchaseUnlockType === PurchaseUnlockType.ANYWHERE;
  const isOnline = unlock?.purchaseUnlockChannel === PurchaseUnlockChannel.ONLINE;
  const loanCode = unlock?.loanProductCode;
  const loan = product?.loanProducts?.find(({ code }) => loanCode && code === loanCode);

  const params: ECJParams = {
    retailerId: unlock?.retailerId,
    departmentId: unlock?.departmentId,
    retailerName: unlock?.companyName,
    retailerLogo: unlock?.companyLogo,
    isVarboAnywhere: isAnywhere,
    // Vouchers are only known for the shop that was looked at last, which may be another one.
    voucher: Boolean(retailer && retailer.id === unlock?.retailerId && toECJParams(retailer).voucher),
  };
  return {
    isEnabled: Boolean(unlock?.currentlyActive && unlock.expiryTime),
    isAnywhere,
    params,
    words: {
      method: loan?.name ?? formatMessage(unlock?.withVarboNow ? messages.payin1 : messages.payin4),
      store: isAnywhere ? formatMessage(messages.anywhere) : unlock?.companyName,
      channel: formatMessage(isOnline ? messages.online : messages.instore),
    },
  };
}
