import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { navigatorRoutes } from '@/shared/navigation/navigatorRoutes';
import { RouteNames } from '@/shared/navigation/routeNames';
import { ScreenFrame } from './frame/ScreenFrame';
import { SplashRelease } from './frame/SplashRelease';
import { returnToMounted } from './returnToMounted';

const { Navigator, Screen } = createStackNavigator<ParamListBase>();

interface StackNavigatorProps extends Omit<ComponentProps<typeof Navigator>, 'screenOptions'> {
  screenOptions?: StackNavigationOptions;
}

/** In a browser the toolkit lets a screen outgrow the window, and doesn't move it. */
const inBrowser: StackNavigationOptions = { cardStyle: { flex: 1 }, animation: 'slide_from_right' };

/** Navigators wait for their first screen. The lock screen sends the splash away itself. */
const releasesSplash = (name: string) => !(name in navigatorRoutes) && name !== RouteNames.PASSCODE_ENTER;

const ReturningNavigator = ({ screenOptions, ...stack }: StackNavigatorProps) => (
  <Navigator
    UNSTABLE_router={returnToMounted}
    screenLayout={({ route, navigation, children }) => (
      <ScreenFrame name={route.name} onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
        {children}
        {releasesSplash(route.name) && <SplashRelease />}
      </ScreenFrame>
    )}
    screenOptions={{ ...(Platform.OS === 'web' && inBrowser), ...screenOptions }}
    {...stack}
  />
);

/** The stack of every navigator: `navigate` returns to a mounted screen, `push` mounts another. */
export const Stack = { Navigator: ReturningNavigator, Screen };
