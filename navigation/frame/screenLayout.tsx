import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { navigatorRoutes } from '@/shared/navigation/navigatorRoutes';
import { RouteNames } from '@/shared/navigation/routeNames';
import { ScreenFrame } from './ScreenFrame';
import { SplashRelease } from './SplashRelease';

interface FramedScreen {
  route: RouteProp<ParamListBase>;
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;
  children: ReactElement;
}

/** Navigators wait for their first screen. The lock screen sends the splash away itself. */
const releasesSplash = (name: string) => !(name in navigatorRoutes) && name !== RouteNames.PASSCODE_ENTER;

/** What every navigator puts around its screens. */
export const screenLayout = ({ route, navigation, children }: FramedScreen) => (
  <ScreenFrame name={route.name} onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
    {children}
    {releasesSplash(route.name) && <SplashRelease />}
  </ScreenFrame>
);
