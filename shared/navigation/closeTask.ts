import { StackActions } from '@react-navigation/native';
import { navigationRef } from './navigation';
import { RouteNames } from './routeNames';

const LISTS: string[] = [RouteNames.WHATS_LEFT, RouteNames.OUTSTANDING_TASKS];

/**
 * Closes the screens of a finished task: the account tab then shows its first screen, the onboarding its list of tasks.
 * Callers then navigate on, so this can't use `navigate` itself: of two calls in a row, only the last counts.
 */
export function closeTask() {
  const scene = navigationRef.current?.getRootState()?.routes ?? [];
  const stateOf = (name: string) => scene.find((route) => route.name === name)?.state;

  const account = stateOf(RouteNames.TAB_STACK)?.routes.find(
    ({ name }) => name === RouteNames.ACCOUNT_STACK,
  )?.state;
  if (account?.index) navigationRef.dispatch({ ...StackActions.popToTop(), target: account.key });

  const onboarding = stateOf(RouteNames.ONBOARDING_STACK);
  const list = onboarding?.routes.findLast(({ name }) => LISTS.includes(name));
  if (list) navigationRef.dispatch({ ...StackActions.popTo(list.name), target: onboarding?.key });
}
