import { useNavigation } from '@react-navigation/native';
import { useRouteParams } from '@/shared/navigation/routeParams';

/** What follows once there is an address: back to where it is needed, unless that place said otherwise. */
export function useReturnWithAddress(): () => void {
  const { goBack } = useNavigation();
  const { redirect = goBack } = useRouteParams<'AddressSearchPage'>();
  return redirect;
}
