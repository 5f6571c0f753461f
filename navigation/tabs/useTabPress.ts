import type { NavigationHelpers, ParamListBase, TabActionHelpers } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { startTimer } from '@/platform/performanceProfiler';
import { mixpanelTrack } from '@/services/analytics';
import { afterFrame } from '@/shared/device/afterFrame';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { resetStorefront, setStorefrontStore } from '@/state/customer/actions';
import { StoresEnum } from '@/state/customer/types';

export interface PressedTab {
  route: { key: string; name: string };
  isFocused: boolean;
}

/** When the open tab is pressed, the stack in it receives `tabPress` and returns to its first screen. */
export type TabEvents = {
  tabPress: { data: undefined; canPreventDefault: true };
  tabLongPress: { data: undefined };
};

export type TabsNavigation = NavigationHelpers<ParamListBase, TabEvents> & TabActionHelpers<ParamListBase>;

/**
 * A press on another tab opens it. A press on the open Shop tab takes the storefront back to its start. `chosen` is the
 * pressed tab until the navigation has followed, so that the bar can mark it at once.
 */
export function useTabPress(navigation: TabsNavigation) {
  const dispatch = useDispatch();
  const visited = useRef(new Set<string>());
  const [chosen, setChosen] = useState<string>();

  const open = (name: string) => {
    if (!visited.current.has(name)) startTimer({ source: name });
    visited.current.add(name);
    setChosen(name);
    const follow = () => {
      // Unlike `navigate`, this leaves open what has come over the tabs meanwhile.
      navigation.jumpTo(name);
      setChosen(undefined);
    };
    afterFrame(follow);
  };

  const answer = ({ route: { name }, isFocused }: PressedTab) => {
    if (isFocused && name === RouteNames.SHOP_STACK) {
      dispatch(setStorefrontStore(StoresEnum.ONLINE));
      dispatch(resetStorefront(true));
    }
    mixpanelTrack(TrackingContext.BOTTOM_TAB_BAR, {
      event_type: TrackingEventType.BUTTON_TAP,
      route_name: name,
    });
  };

  return {
    chosen,
    press: (tab: PressedTab) => {
      const { key, name } = tab.route;
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      if (!tab.isFocused && !event.defaultPrevented) open(name);
      answer(tab);
    },
    longPress: (tab: PressedTab) => {
      navigation.emit({ type: 'tabLongPress', target: tab.route.key });
      answer(tab);
    },
  };
}
