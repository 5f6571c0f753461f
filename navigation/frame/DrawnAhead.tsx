import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { afterSlide } from '@/shared/device/afterSlide';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';

/** What the main button of a screen opens. */
export const NEXT: { [Route in string]?: RouteName } = {
  [RouteNames.TAB_STACK]: RouteNames.ECJ_STACK,
  [RouteNames.GET_STARTED]: RouteNames.MOBILE_NUMBER,
  [RouteNames.PERSONAL_DETAILS]: RouteNames.ADDRESS,
};

/**
 * While its screen is in front, the next one is drawn out of sight, so that a tap only has to show it. This waits until
 * no screen slides any more: otherwise the screens would change their order, and lists their scroll position.
 */
export function DrawnAhead({ route }: { route: RouteName }) {
  const { dispatch } = useNavigation();
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) return afterSlide(() => dispatch(CommonActions.preload(route)));
  }, [isInFront, dispatch, route]);
  return null;
}
