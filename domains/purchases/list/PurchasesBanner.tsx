import { useDispatch, useSelector } from 'react-redux';
import {
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { colors } from '@/shared/theme/colors';
import { setPurchasesBannerDeleted } from '@/state/spend/purchasesList/actions';
import { purchasesBannerDeletedSelector } from '@/state/spend/purchasesList/selectors';
import { setSnoozeUnlockedModalVisible } from '@/state/spend/snooze/actions';
import { useSnoozeUnlocked } from '@/state/spend/snooze/useSnoozeUnlocked';
import { SwipeableBanner } from '@/ui/banners/SwipeableBanner';
import { Banner } from '@/ui/feedback/Banner';
import { bannerMessages as messages } from './messages';

/**
 * Offers snoozing to customers who still have to unlock it, and tells all others that purchases take a while to appear.
 * Once dismissed, the banner stays away.
 */
export function PurchasesBanner() {
  const dispatch = useDispatch();
  const isDeleted = useSelector(purchasesBannerDeletedSelector);
  const { showSnoozeUnlockedBanner } = useSnoozeUnlocked();
  if (isDeleted) return null;

  const look = { backgroundColor: colors.paleGreen, textColor: { color: 'slate' } } as const;
  return (
    <SwipeableBanner
      swipeColor={{ color: 'slate' }}
      swipeCTA={messages.dismiss}
      ctaColor={{ color: 'white' }}
      bannerHeight="auto"
      onDismiss={() => dispatch(setPurchasesBannerDeleted(true))}
      testID="purchases-banner"
    >
      {showSnoozeUnlockedBanner ? (
        <Banner
          {...look}
          title={messages.unlockSnooze}
          description={messages.extendPaymentDates}
          iconName="Bell"
          iconColor={{ color: 'black' }}
          ctaProps={{
            title: messages.unlockSnooze,
            colorMode: 'dark',
            onPress: () => dispatch(setSnoozeUnlockedModalVisible(true)),
            tracking: UNLOCK_EVENT,
            testID: 'unlock-snooze-banner',
          }}
        />
      ) : (
        <Banner {...look} title={messages.title} description={messages.description} />
      )}
    </SwipeableBanner>
  );
}

const UNLOCK_EVENT = {
  eventName: 'unlock_snooze_banner',
  params: {
    event_type: TrackingEventType.BUTTON_TAP,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    sub_feature: TrackingSubFeature.SNOOZE,
  },
};
