import { useDispatch } from 'react-redux';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setIsVarboAnywherePage, setPushProvisionSplashScreen } from '@/state/settings/actions';
import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { addDebitCardMessages as messages } from './messages';

interface AddDebitCardModalProps {
  onClose: () => void;
  /** The route of the screen on which this dialog opens. */
  currentRoute?: string;
  /** The customer wanted to put the Varbo card into a wallet. */
  isProvisionButtonPressed?: boolean;
  isVarboAnywhere?: boolean;
}

/** Asks the customer to add a debit card first, and remembers which screen they came from. */
export function AddDebitCardModal({
  onClose,
  currentRoute,
  isProvisionButtonPressed = false,
  isVarboAnywhere = false,
}: AddDebitCardModalProps) {
  const dispatch = useDispatch();

  const addDebitCard = () => {
    onClose();
    dispatch(setIsVarboAnywherePage(isVarboAnywhere));
    if (isProvisionButtonPressed) {
      dispatch(setPushProvisionSplashScreen(currentRoute === RouteNames.INSTORE_PAY_WELCOME));
    }
    navigate(...destinations.addDebitCard({ navigatedFrom: currentRoute }));
  };

  return (
    <ModalBox
      title={messages.addDebitCard}
      description={
        isProvisionButtonPressed ? messages.addValidDebitCardProvision : messages.addValidDebitCard
      }
      onClose={onClose}
      buttons={<Button title={messages.addDebitCard} onPress={addDebitCard} testID="add-debit-card-button" />}
      testID="add-debit-card-modal"
    />
  );
}
