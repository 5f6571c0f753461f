import { useNavigation } from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';

/** Opens the auto billing terms, from where the customer comes back to this purchase. */
export function useTermsNavigation(isVarboAnywhere: boolean) {
  const { navigate } = useNavigation();
  return () => navigate(RouteNames.AUTO_BILLING_TERMS, { isVarboAnywhere });
}
