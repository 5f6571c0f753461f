import type {
  NavigationProp,
  ParamListBase,
  RouteProp,
  StackNavigationState,
} from '@react-navigation/native';
import { Activity, type ReactElement } from 'react';
import { navigatorRoutes } from '@/shared/navigation/navigatorRoutes';
import { RouteNames } from '@/shared/navigation/routeNames';
import { HideOnClose } from '@/ui/layout/HideOnClose';
import { DrawnAhead, NEXT } from './DrawnAhead';
import { KeyboardPlace } from './KeyboardPlace';
import { goesByStore, OwnStore } from './OwnStore';
import { ScreenFrame } from './ScreenFrame';
import { SplashRelease } from './SplashRelease';

interface FramedScreen {
  route: RouteProp<ParamListBase>;
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack' | 'getState'>;
  children: ReactElement;
}

const isNavigator = (name: string) => name in navigatorRoutes;

/**
 * Whether this route needs a `SplashRelease`. A navigator leaves that to its first screen, and the lock screen hides
 * the splash itself.
 */
const releasesSplash = (name: string) => !isNavigator(name) && name !== RouteNames.PASSCODE_ENTER;

/** Whether a screen is drawn ahead, out of sight. Its effects only run once it is opened. */
const isAhead = ({ route, navigation }: Pick<FramedScreen, 'route' | 'navigation'>) => {
  const { preloadedRoutes = [] } = navigation.getState() as Partial<StackNavigationState<ParamListBase>>;
  return preloadedRoutes.some(({ key }) => key === route.key);
};

/** What stacks and the purchases' tabs put around their screens. */
export const screenLayout = ({ route, navigation, children }: FramedScreen) => {
  const next = NEXT[route.name];
  return (
    <Activity mode={isAhead({ route, navigation }) ? 'hidden' : 'visible'}>
      <HideOnClose />
      {goesByStore(route.name) && <OwnStore />}
      <ScreenFrame name={route.name} onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
        {children}
        {releasesSplash(route.name) && <SplashRelease />}
        {!isNavigator(route.name) && <KeyboardPlace />}
      </ScreenFrame>
      {/* While the screen still loads, the `KeyboardPlace` above isn't there yet, and this one does its work. */}
      {!isNavigator(route.name) && <KeyboardPlace />}
      {next && <DrawnAhead route={next} />}
    </Activity>
  );
};
