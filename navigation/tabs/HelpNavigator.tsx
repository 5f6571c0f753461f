import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from '../Stack';
import { screens } from '../screens';
import { tabStackOptions } from '../tabStackOptions';

export const HelpNavigator = () => (
  <Stack.Navigator screenOptions={tabStackOptions}>
    <Stack.Screen
      name={RouteNames.HELP}
      component={screens[RouteNames.HELP]}
      options={{ headerShown: false }}
    />
    <Stack.Screen
      name={RouteNames.HELP_SEARCH}
      component={screens[RouteNames.HELP_SEARCH]}
      options={{ headerShown: false }}
    />
    <Stack.Screen name={RouteNames.PAYMENT_HELP} component={screens[RouteNames.PAYMENT_HELP]} />
  </Stack.Navigator>
);
