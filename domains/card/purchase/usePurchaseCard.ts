import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { copySecret } from '@/shared/device/copyText';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { fetchVirtualCard } from '@/state/customer/actions';
import { customerVirtualCardSelector } from '@/state/customer/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { retailerPurchaseUnlockChannelSelector } from '@/state/spend/unlock/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { messages } from '../messages';
import { useFullCardDetails } from './useFullCardDetails';

/** How long the card says that its number was copied, in milliseconds. */
const COPIED_TIME = 5000;

/** The card for a purchase. While enabled it can be revealed, and for an online purchase a tap copies its number. */
export function usePurchaseCard(unlockActive: boolean) {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const virtualCard = useSelector(customerVirtualCardSelector);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const isOnline = useSelector(retailerPurchaseUnlockChannelSelector) === PurchaseUnlockChannel.ONLINE;
  const [isCopied, setCopied] = useState(false);
  const { fullCardDetails, isCardLoading, isAllowed, fetchCardDetails } = useFullCardDetails();
  const shownDetails = unlockActive ? fullCardDetails : undefined;
  const isReady = unlockActive && isAllowed && virtualCard !== undefined;

  useEffect(() => {
    dispatch(fetchVirtualCard.start(true));
  }, [dispatch]);

  useWhen(isReady, () => fetchCardDetails({ userInitiated: false }));

  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_TIME);
    return () => clearTimeout(timer);
  }, [isCopied]);

  useWhen(!isAllowed, () => setCopied(false));

  const copy = async (number: string) => {
    const isDone = await copySecret(number, formatMessage(messages.detailsCopied));
    if (!isDone) return;
    setCopied(true);
    mixpanelTrack(TrackingContext.ECJ_REVIEW_PREFERENCES_CARD_ENABLED_COPY_CARD_DETAILS, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingScreenName.REVIEW_ENABLED_CARD,
      ...purchase,
    });
  };

  return {
    virtualCard,
    shownDetails,
    isCardLoading,
    isCopied,
    tap() {
      if (!fullCardDetails?.PAN) fetchCardDetails({ userInitiated: true });
      else if (isOnline && unlockActive && !isCopied) copy(fullCardDetails.PAN);
    },
  };
}
