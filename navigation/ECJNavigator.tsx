import { startTransition, useEffect, useState } from 'react';
import { RetailerArrival } from '@/domains/retailer/RetailerArrival';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from './Stack';
import { screensOf } from './screensOf';

/** Holds the screen for shopping at one retailer or anywhere. That screen draws its own header. */
export function ECJNavigator() {
  const [isOpen, setOpen] = useState(false);
  // This navigator is drawn ahead, out of sight, but its effects only run once it is opened. So the shop's page is only
  // built after the tap.
  useEffect(() => startTransition(() => setOpen(true)), []);
  if (!isOpen) return <RetailerArrival />;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {screensOf(RouteNames.ECJ_STACK)}
    </Stack.Navigator>
  );
}
