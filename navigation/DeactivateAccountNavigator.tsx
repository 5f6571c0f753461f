import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { RouteNames } from '@/shared/navigation/routeNames';
import { NavHeader } from '@/ui/headers/NavHeader';
import { Stack } from './Stack';
import { screensOf } from './screensOf';

/** One header stands over both pages while they change beneath it. */
const options: StackNavigationOptions = {
  headerMode: 'float',
  headerTransparent: true,
  cardOverlayEnabled: false,
  cardStyle: { backgroundColor: 'transparent' },
  header: () => <NavHeader logo mode="dark" transparent />,
};

export const DeactivateAccountNavigator = () => (
  <Stack.Navigator screenOptions={options}>
    {screensOf(RouteNames.DEACTIVATE_ACCOUNT, {
      [RouteNames.DEACTIVATE_ACCOUNT_SECOND_PAGE]: { options: TransitionPresets.SlideFromRightIOS },
    })}
  </Stack.Navigator>
);
