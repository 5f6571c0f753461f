import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from './Stack';
import { screensOf } from './screensOf';

// Stacks whose own navigators are still to come.

const headerless = { headerShown: false };

export const AddressNavigator = () => (
  <Stack.Navigator screenOptions={headerless}>{screensOf(RouteNames.ADDRESS)}</Stack.Navigator>
);

export const OnfidoNavigator = () => (
  <Stack.Navigator screenOptions={headerless}>{screensOf(RouteNames.ONFIDO)}</Stack.Navigator>
);

const PurchasesTabs = () => (
  <Stack.Navigator screenOptions={headerless}>{screensOf(RouteNames.PURCHASES_TABS)}</Stack.Navigator>
);

export const PurchasesNavigator = () => (
  <Stack.Navigator screenOptions={headerless}>
    {screensOf(RouteNames.PURCHASES_STACK, { [RouteNames.PURCHASES_TABS]: { component: PurchasesTabs } })}
  </Stack.Navigator>
);
