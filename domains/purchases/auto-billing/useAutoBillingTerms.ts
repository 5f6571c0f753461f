import { useNavigation } from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useModal } from '@/ui/overlays/ModalProvider';

/** Gives a function that opens the Auto Billing terms, and closes the dialog in front of them. */
export function useAutoBillingTerms() {
  const { navigate } = useNavigation();
  const { hideModal } = useModal();
  return () => {
    navigate(RouteNames.AUTO_BILLING_TERMS);
    hideModal();
  };
}
