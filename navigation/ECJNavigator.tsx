import { startTransition, useEffect, useState } from 'react';
import { RetailerArrival } from '@/domains/retailer/RetailerArrival';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from './Stack';
import { screensOf } from './screensOf';

/** The purchase at one retailer, or anywhere. Its screen shows a header of its own. */
export function ECJNavigator() {
  const [isOpen, setOpen] = useState(false);
  // No effect runs while this navigator is drawn ahead, out of sight. So the shop's page is only built after the tap.
  useEffect(() => startTransition(() => setOpen(true)), []);
  if (!isOpen) return <RetailerArrival />;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {screensOf(RouteNames.ECJ_STACK)}
    </Stack.Navigator>
  );
}
