import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { InfoModal, type InfoModalProps } from './InfoModal';
import { infoMessages as messages } from './messages';

/** Explains Auto Billing where customers can also choose it for all purchases to come. */
export const AutoBillingInfoModalV2 = (modal: InfoModalProps) => (
  <InfoModal {...modal} heading={messages.howDoIChange} messages={messages}>
    {[messages.yourMasterToggle, messages.changeInPurchaseDetails, messages.updatePreference].map(
      (message) => (
        <CenteredFormattedMessage key={message.id} {...message} type="Subheadline" color="darkGrey" />
      ),
    )}
  </InfoModal>
);
