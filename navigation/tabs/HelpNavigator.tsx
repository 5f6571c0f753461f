import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from '../Stack';
import { screensOf } from '../screensOf';
import { tabStackOptions } from '../tabStackOptions';

const headerless = { options: { headerShown: false } };

export const HelpNavigator = () => (
  <Stack.Navigator screenOptions={tabStackOptions}>
    {screensOf(RouteNames.HELP_STACK, {
      [RouteNames.HELP]: headerless,
      [RouteNames.HELP_SEARCH]: headerless,
    })}
  </Stack.Navigator>
);
