import { useNavigation } from '@react-navigation/native';
import { useRouteParams } from '@/shared/navigation/routeParams';

/** Leaves the address screens once there is an address: by `redirect` if the route has one, or else back. */
export function useReturnWithAddress(): () => void {
  const { goBack, isFocused } = useNavigation();
  const { redirect = goBack } = useRouteParams<'AddressSearchPage'>();
  return () => {
    // The second half of a double tap would lead further back.
    if (isFocused()) redirect();
  };
}
