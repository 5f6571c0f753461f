import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from './Stack';
import { screens } from './screens';

/** The purchase at one retailer, or anywhere. Its screen shows a header of its own. */
export const ECJNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={RouteNames.RETAILER_ANYWHERE} component={screens[RouteNames.RETAILER_ANYWHERE]} />
  </Stack.Navigator>
);
