import { type ReactNode, useState } from 'react';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { OnboardingContext } from '@/ui/headers/OnboardingContext';
import { getOnboardingChrome } from './onboardingChrome';

export function OnboardingProvider({ children }: { children: ReactNode }) {
  const isOptimised = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  const [currentRouteName, setCurrentRouteName] = useState<RouteName>(RouteNames.WELCOME_TO_VARBO);
  const [stagesReached, setStagesReached] = useState<{ [Route in RouteName]?: number }>({});

  return (
    <OnboardingContext
      value={{
        currentRouteName,
        setCurrentRouteName,
        totalStages: isOptimised ? 6 : 5,
        currentStage: stagesReached[currentRouteName] || getOnboardingChrome(currentRouteName).stage,
        setCurrentStage: (stage, routeName) =>
          setStagesReached((stages) => ({ ...stages, [routeName]: stage })),
      }}
    >
      {children}
    </OnboardingContext>
  );
}
