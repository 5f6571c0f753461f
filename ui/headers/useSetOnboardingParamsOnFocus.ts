import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import type { RouteName } from '@/shared/navigation/routeNames';
import { OnboardingContext } from './OnboardingContext';

/** Called by an onboarding screen with its own route: while it is the one shown, the header is that of the route. */
export function useSetOnboardingParamsOnFocus(routeName: RouteName) {
  const { setCurrentRouteName } = useContext(OnboardingContext);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) setCurrentRouteName(routeName);
  }, [isFocused, routeName, setCurrentRouteName]);
}
