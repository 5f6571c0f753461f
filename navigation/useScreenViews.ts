import { useRef } from 'react';
import { mixpanelScreenView } from '@/services/analytics';
import { onesignalScreenView } from '@/services/pushIdentity';
import { currentScreen, navigationRef } from '@/shared/navigation/navigation';
import { navigatorRoutes } from '@/shared/navigation/navigatorRoutes';
import { screenToEventParamMap } from '@/shared/navigation/screenToEventParamMap';

/** Reports each change of the screen in front. That a scene opens with its first screen is no change. */
export function useScreenViews() {
  const lastScreen = useRef<string>(undefined);
  const update = () => {
    const screen = currentScreen();
    if (!screen) return;
    if (screen.name !== lastScreen.current) reportScreenView(screen);
    lastScreen.current = screen.name;
  };
  return {
    start: () => {
      lastScreen.current = firstScreenOf(navigationRef.current?.getRootState()?.routeNames[0]);
      update();
    },
    update,
  };
}

/** The screen with which a route opens, through the navigators around it. */
const firstScreenOf = (route = ''): string =>
  route in navigatorRoutes ? firstScreenOf(navigatorRoutes[route as keyof typeof navigatorRoutes][0]) : route;

function reportScreenView({ name, params = {} }: { name: string; params?: object }) {
  const entry = screenToEventParamMap[name];
  if (!entry) return;
  const { analyticsScreenName, allowedParams = [], ...place } = entry;
  const properties = Object.entries({ ...place, ...params }).filter(([key]) => allowedParams.includes(key));
  mixpanelScreenView(analyticsScreenName, Object.fromEntries(properties));
  onesignalScreenView(analyticsScreenName);
}
