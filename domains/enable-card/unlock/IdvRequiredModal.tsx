import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { taskMessages as messages } from './taskMessages';

/** Leads to the identity check that is missing. */
export function IdvRequiredModal({ onClose }: { onClose: () => void }) {
  const verify = () => {
    onClose();
    navigate(...destinations.identityCheck);
  };
  return (
    <ModalBox
      title={messages.verifyID}
      description={messages.accountNearlySetUp}
      onClose={onClose}
      buttons={<Button title={messages.goToOnfido} onPress={verify} testID="go-to-onfido-button" />}
      testID="idv-required-modal"
    />
  );
}
