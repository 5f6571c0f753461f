import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { learnMoreMessages as messages } from './messages';

/** Explains how the payments for a purchase are collected when auto billing is enabled. */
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
