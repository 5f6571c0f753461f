import { useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import type { RouteName } from '@/shared/navigation/routeNames';
import { OnboardingContext } from './OnboardingContext';
import { getOnboardingChrome } from './onboardingChrome';

/** Called by each onboarding screen: while it is the one shown, the header is that of its route. */
export function useSetOnboardingParamsOnFocus(routeName: RouteName) {
  const onboarding = useContext(OnboardingContext);
  const isFocused = useIsFocused();
  // A screen that has moved the stage finds it again when it comes back.
  const currentStage = onboarding.routeStageMap[routeName] || getOnboardingChrome(routeName).stage;

  const apply = useEffectEvent((route: RouteName, stage: number) => {
    const chrome = getOnboardingChrome(route);
    onboarding.setCurrentStage(stage, route);
    onboarding.setProgressVisible(chrome.progressBarVisible);
    onboarding.setLargeLogo(chrome.largeLogo);
    onboarding.setHeaderVisible(chrome.headerVisible);
    onboarding.setCountryPickerVisible(chrome.countryPickerVisible);
    onboarding.setBackButtonTrackingContext(chrome.backButtonTrackingContext);
    onboarding.setIncidentKey(chrome.incidentKey);
  });

  useEffect(() => {
    if (isFocused) apply(routeName, currentStage);
  }, [isFocused, routeName, currentStage]);
}
