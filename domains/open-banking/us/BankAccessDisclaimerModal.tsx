import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType, TrackingSubFeature } from '@/shared/domain/tracking';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ModalContainer } from './ModalContainer';
import { startMessages as messages } from './messages';

/** Explains what Varbo may do with a linked bank account. */
export function BankAccessDisclaimerModal({ onClose }: { onClose: () => void }) {
  useEffect(() => {
    mixpanelTrack(TrackingContext.OPEN_BANKING_INTRODUCTION_ACCOUNT_ACCESS_DETAILS, {
      event_type: TrackingEventType.MODAL_VIEW,
      sub_feature: TrackingSubFeature.OPEN_BANKING,
      screen_name: TrackingContext.OPEN_BANKING_INTRODUCTION,
    });
  }, []);

  const close = () => {
    mixpanelTrack(TrackingContext.OPEN_BANKING_INTRODUCTION_CLOSE, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: TrackingContext.OPEN_BANKING_INTRODUCTION,
      modal_name: TrackingContext.OPEN_BANKING_INTRODUCTION_ACCOUNT_ACCESS_DETAILS_CLOSE,
    });
    onClose();
  };

  return (
    <ModalContainer testID="bank-access-disclaimer">
      <TouchableIcon
        iconName="Close"
        size={14}
        color="slate"
        colorMode="dark"
        testID="bank-access-disclaimer-close-btn"
        accessibilityLabel="Close"
        onPress={close}
        style={{ alignSelf: 'flex-end' }}
      />
      <ScrollView alwaysBounceVertical={false} style={{ flexGrow: 0 }}>
        <FormattedMessage {...messages.disclaimerTitle} type="Title3" center mv="m" role="heading" />
        <FormattedMessage {...messages.disclaimerBody} type="Caption" center />
      </ScrollView>
    </ModalContainer>
  );
}
