import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelScreenView, mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { retailerSelector } from '@/state/spend/retailer/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import type { useECJSubScreens } from './useECJSubScreens';

interface Seen extends Pick<ReturnType<typeof useECJSubScreens>, 'SUB_SCREENS'> {
  step: number;
  unlockActive: boolean;
  /** The store has been cleared for this visit. Until then it holds the choices of the last one. */
  hasBegun: boolean;
}

/** Tells analytics of each step that the customer comes to, except for auto billing. */
export function useStepViews({ SUB_SCREENS, step, unlockActive, hasBegun }: Seen) {
  const retailer = useSelector(retailerSelector);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const hasVouchers = Boolean(useLDFlag(BooleanFlag.VOUCHERS) && retailer?.vouchers?.length);
  const isLast = step === SUB_SCREENS.ENABLE_CARD;

  const findEvent = () => {
    if (step === SUB_SCREENS.WHERE_TO_PAY) return TrackingContext.ECJ_LOCATION;
    if (step === SUB_SCREENS.HOW_TO_PAY) return TrackingContext.ECJ_PAYMENT_SCHEDULE;
    if (!isLast) return undefined;
    return unlockActive
      ? TrackingContext.ECJ_REVIEW_PREFERENCES_CARD_ENABLED
      : TrackingContext.ECJ_REVIEW_PREFERENCES;
  };
  const trackStep = useEffectEvent(() => {
    const event = findEvent();
    if (!event || !purchase.retailer || !purchase.sub_feature) return;
    mixpanelTrack(event, {
      event_type: TrackingEventType.SCREEN_VIEW,
      ...(isLast && !unlockActive && { voucher_banner_shown: hasVouchers }),
      ...purchase,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: if any of these changes, it counts as another view.
  useEffect(() => {
    if (hasBegun) trackStep();
  }, [hasBegun, step, retailer, unlockActive, purchase]);

  useWhen(isLast && retailer, () => {
    if (!retailer?.companyName) return;
    mixpanelScreenView('EnableCard', {
      retailerId: retailer.id,
      retailerName: retailer.companyName,
      voucherBannerShown: hasVouchers,
    });
  });
}
