import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';

interface Shown {
  isShown: boolean;
  unlockActive: boolean;
  hasVouchers: boolean;
}

/** Tells analytics what the customer sees, each time that it has changed. */
export function useReviewTracking({ isShown, unlockActive, hasVouchers }: Shown) {
  const { isVarboAnywhere, retailerId, retailerName, retailerStoreType } = useRouteParams<'ECJEnableCard'>();
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);

  const track = useEffectEvent(() => {
    const { ECJ_REVIEW_PREFERENCES, ECJ_REVIEW_PREFERENCES_CARD_ENABLED } = TrackingContext;
    mixpanelTrack(unlockActive ? ECJ_REVIEW_PREFERENCES_CARD_ENABLED : ECJ_REVIEW_PREFERENCES, {
      event_type: TrackingEventType.SCREEN_VIEW,
      voucher_section_shown: hasVouchers,
      ...purchase,
      retailer: isVarboAnywhere ? 'varbo_anywhere' : retailerName,
      retailer_id: retailerId,
      storeType: retailerStoreType,
      sub_feature: isVarboAnywhere ? 'new_ecj_varbo_anywhere' : 'new_ecj_varbo_merchant',
    });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes what is seen.
  useEffect(() => {
    if (isShown) track();
  }, [isShown, unlockActive, hasVouchers]);
}
