import { useDispatch } from 'react-redux';
import { Button } from '@/shared/ui/controls/Button';
import { logOutRequest } from '@/state/auth/actions';
import { PlaceholderScreen } from './PlaceholderScreen';

/** The account's home is still to come, but everybody has to find the way out. */
export function AccountPlaceholderScreen() {
  const dispatch = useDispatch();
  return (
    <PlaceholderScreen>
      <Button title="Log out" onPress={() => dispatch(logOutRequest())} />
    </PlaceholderScreen>
  );
}
