import { RouteNames } from '@/shared/navigation/routeNames';
import { Stack } from './Stack';
import { screensOf } from './screensOf';
import { transitions } from './transitions';

const headerless = { headerShown: false, gestureEnabled: false };

/** Where customers prove who they are. */
export const OnfidoNavigator = () => (
  <Stack.Navigator screenOptions={headerless}>
    {screensOf(RouteNames.ONFIDO, { [RouteNames.ONFIDO_UPLOAD]: { options: transitions.none } })}
  </Stack.Navigator>
);
