import { useNavigation } from '@react-navigation/native';
import { useRouteParams } from '@/shared/navigation/routeParams';

/** What follows once there is an address: back to where it is needed, unless that place said otherwise. */
export function useReturnWithAddress(): () => void {
  const { goBack, isFocused } = useNavigation();
  const { redirect = goBack } = useRouteParams<'AddressSearchPage'>();
  return () => {
    // The second half of a double tap would lead further back.
    if (isFocused()) redirect();
  };
}
