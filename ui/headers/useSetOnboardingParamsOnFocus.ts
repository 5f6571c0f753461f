import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import type { RouteName } from '@/shared/navigation/routeNames';
import { OnboardingContext } from './OnboardingContext';

/** An onboarding screen calls this with its own route: whenever it comes to the front, the header adapts to it. */
export function useSetOnboardingParamsOnFocus(routeName: RouteName) {
  const { setCurrentRouteName } = useContext(OnboardingContext);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) setCurrentRouteName(routeName);
  }, [isFocused, routeName, setCurrentRouteName]);
}
