import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';

/** What the main button of a screen opens. */
export const NEXT: { [Route in string]?: RouteName } = {
  [RouteNames.TAB_STACK]: RouteNames.ECJ_STACK,
  [RouteNames.GET_STARTED]: RouteNames.MOBILE_NUMBER,
  [RouteNames.PERSONAL_DETAILS]: RouteNames.ADDRESS,
};

/** Until the screen in front has slid in, in milliseconds. */
const SETTLED = 600;

/** While its screen is in front, the next one is drawn out of sight: the tap then only has to show it. */
export function DrawnAhead({ route }: { route: RouteName }) {
  const { dispatch } = useNavigation();
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) return afterFrame(() => dispatch(CommonActions.preload(route)), SETTLED);
  }, [isInFront, dispatch, route]);
  return null;
}
