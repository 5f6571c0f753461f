import type { StackHeaderProps } from '@react-navigation/stack';
import { RouteNames } from '@/shared/navigation/routeNames';
import { NavHeader } from '@/ui/headers/NavHeader';
import { Stack } from '../Stack';
import { screensOf } from '../screensOf';
import { tabStackOptions } from '../tabStackOptions';
import { PurchaseScreenTopTabNavigator } from './PurchaseScreenTopTabNavigator';

/** With `route`, analytics can tell on which screen the back button was tapped. */
const header = ({ navigation, route }: StackHeaderProps) => (
  <NavHeader navigation={navigation} route={route} mode="light" />
);

export const PurchasesNavigator = () => (
  <Stack.Navigator screenOptions={{ ...tabStackOptions, header }}>
    {screensOf(RouteNames.PURCHASES_STACK, {
      [RouteNames.PURCHASES_TABS]: {
        component: PurchaseScreenTopTabNavigator,
        options: { headerShown: false },
      },
    })}
  </Stack.Navigator>
);
