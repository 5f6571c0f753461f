import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { learnMoreMessages as messages } from './messages';

/** How the payments of a purchase are collected. */
export const LearnMoreModal = ({ onClose }: { onClose: () => void }) => (
  <ModalBox
    title={messages.howDoesItWork}
    onClose={onClose}
    buttons={<Button title={messages.gotIt} onPress={onClose} mb="s" testID="toggle-button" />}
    testID="auto-billing-modal"
  >
    <CenteredFormattedMessage {...messages.uponCheckout} type="Caption" color="darkGrey" />
  </ModalBox>
);
