import { useNavigation } from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useModal } from '@/ui/overlays/ModalProvider';

/** Gives what leads to the terms, also from a dialog. */
export function useAutoBillingTerms() {
  const { navigate } = useNavigation();
  const { hideModal } = useModal();
  return () => {
    navigate(RouteNames.AUTO_BILLING_TERMS);
    hideModal();
  };
}
