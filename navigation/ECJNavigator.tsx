import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from './Stack';
import { screensOf } from './screensOf';

/** The purchase at one retailer, or anywhere. Its screen shows a header of its own. */
export const ECJNavigator = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>{screensOf(RouteNames.ECJ_STACK)}</Stack.Navigator>
);
