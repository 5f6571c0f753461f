import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import { navigatorRoutes } from './navigatorRoutes';
import { type RouteName, RouteNames } from './routeNames';
import type { Target } from './routeParams';

/** The root container. The operations below also work outside the screens. */
export const navigationRef = createNavigationContainerRef();

/** The screen in front. Undefined as long as its navigator hasn't been drawn. */
export function currentScreen() {
  const route = navigationRef.current?.getCurrentRoute();
  return route && !(route.name in navigatorRoutes) ? route : undefined;
}

export const SCENE_CHECK_INTERVAL = 250;

/** A guest can open these too. */
const GUEST_TARGETS: readonly string[] = [
  RouteNames.ONBOARDING_STACK,
  RouteNames.PASSCODE_ENTER,
  RouteNames.PASSCODE_CREATE_MODAL,
  RouteNames.SIGN_UP,
];
const PASSCODE_STEPS: readonly string[] = [RouteNames.PASSCODE_CREATE_MODAL, RouteNames.PASSCODE_SUCCESS];

export function navigate<Name extends RouteName>(...[route, params]: Target<Name>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(route, afresh(params)));
}

/** Copies the params: if a navigator is given the same object again, it ignores it and stays where it is. */
function afresh(record?: object): object | undefined {
  if (!record) return;
  return { ...record, ...('params' in record && { params: afresh(record.params as object | undefined) }) };
}

const waiting = new Set<ReturnType<typeof setTimeout>>();

/** Opens the target as soon as `isOpenFor` allows it. */
export function navigateSafelyFromDeepLink<Name extends RouteName>(...target: Target<Name>): void {
  if (isOpenFor(target[0])) {
    navigate(...target);
    return;
  }
  const timer = setTimeout(() => {
    waiting.delete(timer);
    navigateSafelyFromDeepLink(...target);
  }, SCENE_CHECK_INTERVAL);
  waiting.add(timer);
}

/** Drops the links that still wait for the app to open: they are not for the next customer. */
export function forgetWaiting() {
  for (const timer of waiting) clearTimeout(timer);
  waiting.clear();
}

/**
 * Whether a link or a notification may open this route now. It must not get past the lock, nor take the customer away
 * from choosing a passcode.
 */
export function isOpenFor(route: RouteName): boolean {
  const scene = navigationRef.isReady() && navigationRef.getRootState();
  if (!scene) return false;
  const isIn = scene.routeNames.includes(RouteNames.TAB_STACK);
  if (GUEST_TARGETS.includes(route)) return isIn || scene.routeNames.includes(RouteNames.ONBOARDING_STACK);
  return isIn && !scene.routes.some(({ name }) => PASSCODE_STEPS.includes(name));
}

/** A screen that is in front already is built again, with the new params. */
export function navigateWhileEnsuringFreshParams<Name extends RouteName>(...target: Target<Name>): void {
  const [screen, params] = innermost(...(target as [string, object?]));
  if (currentScreen()?.name === screen) navigationRef.dispatch(StackActions.replace(screen, params));
  else navigate(...target);
}

/** The screen that a route leads to, through the navigators around it. */
function innermost(route: string, params?: { screen?: string; params?: object }): [string, object?] {
  return params?.screen ? innermost(params.screen, params.params) : [route, params];
}

export function canGoBack(): boolean {
  return navigationRef.isReady() && navigationRef.canGoBack();
}

export function goBack(): void {
  if (canGoBack()) navigationRef.goBack();
}
