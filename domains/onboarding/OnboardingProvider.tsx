import { type ReactNode, useState } from 'react';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { canGoBack, goBack, navigate } from '@/shared/navigation/navigation';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import type { StatuspageComponentKey } from '@/shared/statuspage/incidents';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { OnboardingContext, type OnboardingContextValue } from './OnboardingContext';

/** Where going back is allowed although no stage has begun. */
const leavableRoutes: readonly (RouteName | undefined)[] = [
  RouteNames.SIGN_UP,
  RouteNames.SIGN_IN,
  RouteNames.AGREEMENT_SIGNATURE,
  RouteNames.WHATS_LEFT,
];

export function OnboardingProvider({ children }: { children: ReactNode }) {
  const isOptimised = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  const [headerVisible, setHeaderVisible] = useState(true);
  const [largeLogo, setLargeLogo] = useState(false);
  const [countryPickerVisible, setCountryPickerVisible] = useState(false);
  const [progressVisible, setProgressVisible] = useState(true);
  const [currentStage, setStage] = useState(0);
  const [currentRouteName, setRouteName] = useState<RouteName>();
  const [routeStageMap, setRouteStageMap] = useState<OnboardingContextValue['routeStageMap']>({});
  const [backButtonTrackingContext, setBackButtonTrackingContext] = useState('');
  const [incidentKey, setIncidentKey] = useState<StatuspageComponentKey>();

  const setCurrentStage: OnboardingContextValue['setCurrentStage'] = (stage, routeName) => {
    setStage(stage);
    setRouteName(routeName);
    setRouteStageMap((stages) => ({ ...stages, [routeName]: stage }));
  };
  const isLeavable = currentStage !== 0 || leavableRoutes.includes(currentRouteName);

  return (
    <OnboardingContext
      value={{
        headerVisible,
        setHeaderVisible,
        largeLogo,
        setLargeLogo,
        countryPickerVisible,
        setCountryPickerVisible,
        progressVisible,
        setProgressVisible,
        totalStages: isOptimised ? 6 : 5,
        currentStage,
        currentRouteName,
        setCurrentStage,
        routeStageMap,
        backButtonTrackingContext,
        setBackButtonTrackingContext,
        incidentKey,
        setIncidentKey,
        navigation: { goBack, navigate, canGoBack: () => isLeavable && canGoBack() },
      }}
    >
      {children}
    </OnboardingContext>
  );
}
