import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { messages } from './messages';
import { useApprovalTracking } from './useApprovalTracking';

export interface ApprovalResultProps {
  merchantName: string | undefined;
  onClose: () => void;
}

export function PurchaseApprovedModal({ merchantName, onClose }: ApprovalResultProps) {
  const { formatMessage } = useIntl();
  const track = useApprovalTracking(merchantName);
  useEffect(() => {
    track(TrackingContext.THREE_DS_CHALLENGE_APPROVED, {
      event_type: TrackingEventType.MODAL_VIEW,
      screen_name: TrackingScreenName.THREE_DS_CHALLENGE,
    });
  }, [track]);
  return (
    <ModalBox
      icon={<Icon name="CheckMarkCircle" size={48} color="green" colorMode="dark" />}
      title={messages.paymentApproved}
      description={formatMessage(messages.approvalConfirmMessage, { merchant: merchantName })}
      onClose={onClose}
      buttons={<Button title={messages.continue} onPress={onClose} mb="s" testID="continue-btn" />}
      testID="purchase-approve-modal"
    />
  );
}
