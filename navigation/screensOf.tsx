import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { type NavigatorName, navigatorRoutes, type RouteIn } from '@/shared/navigation/navigatorRoutes';
import type { RouteName } from '@/shared/navigation/routeNames';
import type { RouteParams } from '@/shared/navigation/routeParams';
import { Stack } from './Stack';
import { type ScreenName, screens } from './screens';

interface Settings<Route extends RouteName> {
  options?: StackNavigationOptions;
  initialParams?: Partial<RouteParams[Route]>;
  component?: ComponentType<object>;
}

/** Settings for a navigator's routes. Only routes that aren't in `screens` need them, to name their component. */
type SettingsOf<Navigator extends NavigatorName> = {
  [Route in Extract<RouteIn<Navigator>, ScreenName>]?: Settings<Route>;
} & {
  [Route in Exclude<RouteIn<Navigator>, ScreenName>]: Settings<Route> & {
    component: ComponentType<object>;
  };
};

/** All screens of a stack, for its navigator. */
export const screensOf = <Navigator extends NavigatorName>(
  navigator: Navigator,
  settings = {} as SettingsOf<Navigator>,
) =>
  navigatorRoutes[navigator].map((name) => {
    const { component = screens[name as ScreenName], ...route }: Settings<RouteName> =
      settings[name as keyof typeof settings] ?? {};
    return <Stack.Screen key={name} name={name} component={component} {...route} />;
  });
