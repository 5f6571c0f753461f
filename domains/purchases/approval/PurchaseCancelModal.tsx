import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { Button } from '@/ui/controls/Button';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { Icon } from '@/ui/icons/Icon';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';
import type { ApprovalResultProps } from './PurchaseApprovedModal';
import { useApprovalTracking } from './useApprovalTracking';

/** Confirms that a payment is cancelled. The chat with support opens above this dialog, which stays open meanwhile. */
export function PurchaseCancelModal({ merchantName, onClose }: ApprovalResultProps) {
  const { formatMessage } = useIntl();
  const openChat = useOpenChat();
  const isSettled = useIsSettled('shown', true);
  const track = useApprovalTracking(merchantName);
  useEffect(() => {
    track(TrackingContext.THREE_DS_CHALLENGE_CANCELLED, {
      event_type: TrackingEventType.MODAL_VIEW,
      screen_name: TrackingScreenName.THREE_DS_CHALLENGE,
    });
  }, [track]);
  const askSupport = () => {
    // The link can appear right under the second tap of a double tap on "Cancel payment".
    if (!isSettled) return;
    track(TrackingContext.THREE_DS_CHALLENGE_CANCEL_UNRECOGNISED, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingScreenName.THREE_DS_CHALLENGE,
    });
    openChat({ origin: '3ds_challenge_cancel', screen: TrackingScreenName.THREE_DS_CHALLENGE });
  };
  return (
    <ModalBox
      icon={<Icon name="ExclamationMarkRounded" size={48} color="red" colorMode="dark" />}
      title={messages.paymentCancelled}
      description={formatMessage(messages.cancelConfirmMessage, { merchant: merchantName })}
      onClose={onClose}
      buttons={
        <>
          <Button title={messages.continue} onPress={onClose} mb="m" testID="continue-btn" />
          <FormattedMessage
            {...messages.dontRecogniseTransaction}
            type="CaptionBold"
            color="darkGrey"
            center
            textDecorationLine="underline"
            onPress={askSupport}
            pv="m"
            testID="support-link"
          />
        </>
      }
      testID="purchase-cancel-modal"
    />
  );
}
