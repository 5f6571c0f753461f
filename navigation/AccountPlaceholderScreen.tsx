import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Button } from '@/shared/ui/controls/Button';
import { logOutRequest } from '@/state/auth/actions';
import { PlaceholderScreen } from './PlaceholderScreen';

/** The account's home is still to come, but everybody has to find the way out. */
export function AccountPlaceholderScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  return (
    <PlaceholderScreen>
      <Button title="VarboCard" onPress={() => navigate(RouteNames.VARBO_CARD)} mb="m" />
      <Button title="LinkedCard" onPress={() => navigate(RouteNames.LINKED_CARD)} mb="m" />
      <Button title="AddDebitCard" onPress={() => navigate(RouteNames.ADD_DEBIT_CARD)} mb="m" />
      <Button title="Log out" onPress={() => dispatch(logOutRequest())} />
    </PlaceholderScreen>
  );
}
