import { type MessageDescriptor, useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { copySecret } from '@/shared/device/copyText';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';

/** Copies a detail of the card, masked or not. In the purchase journey analytics hears of the tap, not the value. */
export function useCardCopy(origin: 'varbo_card' | 'varbo_card_details', onECJ: boolean) {
  const { formatMessage } = useIntl();
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);

  return (value: string, said: MessageDescriptor) => {
    const toast = formatMessage(said);
    if (onECJ) {
      mixpanelTrack(TrackingContext.ECJ_REVIEW_PREFERENCES_CARD_ENABLED_COPY_CARD_DETAILS, {
        event_type: TrackingEventType.BUTTON_TAP,
        screen_name: TrackingScreenName.REVIEW_ENABLED_CARD,
        origin,
        toast,
        ...purchase,
      });
    }
    copySecret(value, toast);
  };
}
