import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { afterSlide } from '@/shared/device/afterSlide';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';

/** By route: the route that often opens next, whose screen is therefore drawn ahead. */
export const NEXT: { [Route in string]?: RouteName } = {
  [RouteNames.TAB_STACK]: RouteNames.ECJ_STACK,
  [RouteNames.GET_STARTED]: RouteNames.MOBILE_NUMBER,
  [RouteNames.PERSONAL_DETAILS]: RouteNames.ADDRESS,
  [RouteNames.OPEN_BANKING_SELECT_BANK]: RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY,
};

/**
 * While the screen around it is in front, draws the screen of `route` out of sight, so that a tap only has to show it.
 * It waits until no screen is sliding: otherwise screens would change their order, and lists would lose their place.
 */
export function DrawnAhead({ route }: { route: RouteName }) {
  const { dispatch } = useNavigation();
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) return afterSlide(() => dispatch(CommonActions.preload(route)));
  }, [isInFront, dispatch, route]);
  return null;
}
