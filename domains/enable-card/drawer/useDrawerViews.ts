import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { ECJStep } from '../ECJStep';

/** Tells analytics of each step that the customer comes to. */
export function useDrawerViews(
  { isVarboAnywhere, retailerId, retailerName, retailerStoreType }: ECJParams,
  ecjAnywhereStep: ECJStep,
  hasVoucher: boolean,
) {
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const isWhere = isVarboAnywhere && ecjAnywhereStep === ECJStep.WHERE_TO_PAY;

  const trackView = useEffectEvent(() => {
    const place = isVarboAnywhere
      ? { retailer: 'varbo_anywhere', sub_feature: 'new_ecj_varbo_anywhere' }
      : { retailer: retailerName, sub_feature: 'new_ecj_varbo_merchant' };
    const view = { event_type: TrackingEventType.SCREEN_VIEW, ...purchase, ...place };
    if (isWhere) {
      mixpanelTrack(TrackingContext.ECJ_LOCATION, view);
      return;
    }
    mixpanelTrack(TrackingContext.ECJ_PAYMENT_SCHEDULE, {
      ...view,
      retailer_id: retailerId,
      storeType: retailerStoreType,
      voucher_banner_shown: hasVoucher,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a step with a voucher notice is another view.
  useEffect(() => trackView(), [isWhere, hasVoucher]);
}
