import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { type RouteName, RouteNames } from './routeNames';

/** The root container. The operations below are for code that is not a screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const SCENE_CHECK_INTERVAL = 250;
const ONBOARDING_TARGETS: readonly RouteName[] = [
  RouteNames.PASSCODE_ENTER,
  RouteNames.PASSCODE_CREATE_MODAL,
  RouteNames.SIGN_UP,
];

export function navigate(route: RouteName, params?: object): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(route, params));
}

/** Before the app has anything to navigate in, the link waits for the scene in which its screen lives. */
export function navigateSafelyFromDeepLink(route: RouteName, params?: object): void {
  if (navigationRef.isReady()) {
    navigate(route, params);
    return;
  }
  const timer = setInterval(() => {
    if (!isInScene(route)) return;
    clearInterval(timer);
    navigate(route, params);
  }, SCENE_CHECK_INTERVAL);
}

/** A route that is already shown is built again, with the new params. */
export function navigateWhileEnsuringFreshParams(route: RouteName, params?: object): void {
  if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === route) {
    navigationRef.dispatch(StackActions.replace(route, params));
  } else {
    navigate(route, params);
  }
}

export function canGoBack(): boolean {
  return navigationRef.isReady() && navigationRef.canGoBack();
}

export function goBack(): void {
  if (canGoBack()) navigationRef.goBack();
}

function isInScene(route: RouteName): boolean {
  if (!navigationRef.isReady()) return false;
  const scenes = navigationRef.getRootState()?.routeNames ?? [];
  if (scenes.includes(RouteNames.TAB_STACK)) return true;
  return scenes.includes(RouteNames.ONBOARDING_STACK) && ONBOARDING_TARGETS.includes(route);
}
