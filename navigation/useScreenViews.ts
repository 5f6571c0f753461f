import { useRef } from 'react';
import { mixpanelScreenView } from '@/services/analytics';
import { onesignalScreenView } from '@/services/pushIdentity';
import { currentScreen } from '@/shared/navigation/navigation';
import { screenToEventParamMap } from '@/shared/navigation/screenToEventParamMap';

/** Reports each change of the screen in front. The first screen of a scene isn't reported: there was none before it. */
export function useScreenViews() {
  const lastScreen = useRef<string>(undefined);
  return {
    start: () => {
      lastScreen.current = currentScreen()?.name;
    },
    update: () => {
      const screen = currentScreen();
      if (!screen) return;
      if (lastScreen.current && screen.name !== lastScreen.current) reportScreenView(screen);
      lastScreen.current = screen.name;
    },
  };
}

function reportScreenView({ name, params = {} }: { name: string; params?: object }) {
  const entry = screenToEventParamMap[name];
  if (!entry) return;
  const { analyticsScreenName, allowedParams = [] } = entry;
  const properties = Object.entries(params).filter(([key]) => allowedParams.includes(key));
  mixpanelScreenView(analyticsScreenName, Object.fromEntries(properties));
  onesignalScreenView(analyticsScreenName);
}
