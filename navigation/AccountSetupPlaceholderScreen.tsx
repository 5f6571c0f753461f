import { useNavigation } from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Button } from '@/shared/ui/controls/Button';
import { PlaceholderScreen } from './PlaceholderScreen';

/** The steps of a new account are still to come, but its debit card can be linked. */
export function AccountSetupPlaceholderScreen() {
  const { navigate } = useNavigation();
  return (
    <PlaceholderScreen>
      <Button title="AddDebitCard" onPress={() => navigate(RouteNames.ADD_DEBIT_CARD)} mb="m" />
      <Button title="UpdatedCard" onPress={() => navigate(RouteNames.UPDATE_CARD)} mb="m" />
    </PlaceholderScreen>
  );
}
