import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { type RouteName, RouteNames } from './routeNames';

/** The root container. The operations below are for code that is not a screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export const SCENE_CHECK_INTERVAL = 250;

/** A guest can open these too. */
const GUEST_TARGETS: readonly string[] = [
  RouteNames.ONBOARDING_STACK,
  RouteNames.PASSCODE_ENTER,
  RouteNames.PASSCODE_CREATE_MODAL,
  RouteNames.SIGN_UP,
];
const PASSCODE_STEPS: readonly string[] = [RouteNames.PASSCODE_CREATE_MODAL, RouteNames.PASSCODE_SUCCESS];

export function navigate(route: RouteName, params?: object): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(route, params));
}

/** Goes there as soon as the app is open for it. */
export function navigateSafelyFromDeepLink(route: RouteName, params?: object): void {
  if (isOpenFor(route)) navigate(route, params);
  else setTimeout(navigateSafelyFromDeepLink, SCENE_CHECK_INTERVAL, route, params);
}

/**
 * Whether something from outside can open this route now. It neither goes around the lock nor takes a customer away
 * from choosing a passcode.
 */
export function isOpenFor(route: RouteName): boolean {
  const scene = navigationRef.isReady() && navigationRef.getRootState();
  if (!scene) return false;
  const isIn = scene.routeNames.includes(RouteNames.TAB_STACK);
  if (GUEST_TARGETS.includes(route)) return isIn || scene.routeNames.includes(RouteNames.ONBOARDING_STACK);
  return isIn && !scene.routes.some(({ name }) => PASSCODE_STEPS.includes(name));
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
