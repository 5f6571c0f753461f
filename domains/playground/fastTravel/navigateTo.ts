import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/shared/navigation/navigation';
import type { RouteIn } from '@/shared/navigation/navigatorRoutes';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import type { RouteParams, Target } from '@/shared/navigation/routeParams';

type Tab = RouteIn<typeof RouteNames.TAB_STACK>;

/** Opens a new screen even if the same one is open already. Does nothing if a guest's app doesn't have the screen. */
export function navigateTo<Name extends RouteName>(...[route, params]: Target<Name>) {
  navigationRef.dispatch(StackActions.push(route, params));
}

export function navigateToTab<Within extends Tab, Screen extends RouteIn<Within>>(
  tab: Within,
  ...[screen, params]: Target<Screen>
) {
  const inTab = { screen: tab, params: { screen, params } } as RouteParams[typeof RouteNames.TAB_STACK];
  navigateTo(RouteNames.TAB_STACK, inTab);
}
