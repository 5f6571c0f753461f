import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from './Stack';
import { screensOf } from './screensOf';

// Stacks whose own navigators are still to come.

const headerless = { headerShown: false };

export const OnfidoNavigator = () => (
  <Stack.Navigator screenOptions={headerless}>{screensOf(RouteNames.ONFIDO)}</Stack.Navigator>
);
