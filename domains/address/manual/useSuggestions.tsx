import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { clearAddressData, retrieveAddressRequest } from '@/state/signUp/actions';
import { signUpAddressVerifySelector } from '@/state/signUp/selectors';
import type { LookupAddress } from '@/state/signUp/types';
import { useWhen } from '@/ui/hooks/useWhen';
import { useModal } from '@/ui/overlays/ModalProvider';
import { AddressSuggestionModal } from './AddressSuggestionModal';

interface Answers {
  /** Called if the customer keeps the address as typed. */
  onIgnore: () => void;
  /** Called once a suggestion has replaced the typed address. */
  onChosen: () => void;
}

/** Asks the customer which address they meant, as soon as the back end suggests others. */
export function useSuggestions({ onIgnore, onChosen }: Answers) {
  const dispatch = useDispatch();
  const { showModal, hideModal } = useModal();
  const suggestions = useSelector(signUpAddressVerifySelector);
  // Only the screen in front asks: another one for typed addresses may lie beneath it.
  const isFocused = useIsFocused();
  useWhen(isFocused && Boolean(suggestions?.length), () => {
    const choose = (address: LookupAddress) => {
      hideModal();
      dispatch(clearAddressData());
      dispatch(retrieveAddressRequest.success(address));
      onChosen();
    };
    const ignore = () => {
      hideModal();
      onIgnore();
    };
    const answers = { onChoose: choose, onIgnore: ignore, onLeft: hideModal };
    showModal(<AddressSuggestionModal suggestions={suggestions ?? []} {...answers} />, {
      useDefaultContainer: false,
      dismissable: false,
    });
  });
}
