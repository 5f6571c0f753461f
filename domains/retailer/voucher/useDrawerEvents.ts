import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { PurchaseType, PurchaseUnlockMethod, PurchaseUnlockType } from '@/shared/domain/purchase';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { TrackingAction, TrackingContext, TrackingItem } from '@/shared/domain/tracking';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import {
  mostRecentAnywhereUnlockSelector,
  mostRecentRetailerUnlockSelector,
  retailerPurchaseUnlockChannelSelector,
  retailerPurchaseUnlockTypeSelector,
} from '@/state/spend/unlock/selectors';

/** What analytics learns of the voucher drawer. */
export function useDrawerEvents() {
  const { id: retailerId, companyName: retailerName } = useSelector(currentRetailerSelector) ?? {};
  const channel = useSelector(retailerPurchaseUnlockChannelSelector);
  const unlockType = useSelector(retailerPurchaseUnlockTypeSelector);
  const isAnywhere = unlockType === PurchaseUnlockType.ANYWHERE;
  const { method } = useSelector(
    isAnywhere ? mostRecentAnywhereUnlockSelector : mostRecentRetailerUnlockSelector,
  );

  return {
    trackClose: () => mixpanelTrack('voucher_drawer_close_pressed'),
    trackSelection: (voucherId: Voucher['id']) =>
      mixpanelTrack(
        [TrackingContext.VOUCHER_DRAWER, TrackingItem.OPTION, TrackingAction.SELECTED].join('_'),
        {
          retailerName,
          retailerId,
          voucherId,
        },
      ),
    trackEnabling: (voucherId: Voucher['id']) =>
      mixpanelTrack('enable_for_store_clicked', {
        purchase_unlock_channel: channel,
        purchase_type: method === PurchaseUnlockMethod.NOW ? PurchaseType.VARBO_NOW : method,
        purchase_unlock_type: unlockType,
        retailerId,
        retailerName,
        voucherId,
      }),
  };
}
