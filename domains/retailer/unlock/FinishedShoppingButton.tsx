import { useSelector } from 'react-redux';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { Button } from '@/ui/controls/Button';
import { unlockMessages as messages } from './messages';

/** Leads back to the storefront. */
export function FinishedShoppingButton({ disabled }: { disabled: boolean }) {
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  return (
    <Button
      title={messages.finishedShopping}
      disabled={disabled}
      onPress={() => navigate(...destinations.dashboard())}
      mh="xl"
      trackingProperties={{
        event_name: TrackingContext.ECJ_REVIEW_PREFERENCES_CARD_ENABLED_FINISHED_SHOPPING,
        screen_name: TrackingScreenName.FINISHED_SHOPPING,
        event_type: TrackingEventType.BUTTON_TAP,
        ...purchase,
      }}
      testID="finished-shopping-btn"
    />
  );
}
