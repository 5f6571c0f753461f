import { useNavigation } from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';

/** Opens the auto billing terms, which lead back to this purchase. */
export function useTermsNavigation(isVarboAnywhere: boolean) {
  const { navigate } = useNavigation();
  return () => navigate(RouteNames.AUTO_BILLING_TERMS, { isVarboAnywhere });
}
