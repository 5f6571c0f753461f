import { createContext, type ReactNode, useState } from 'react';
import type { RouteName } from '@/shared/navigation/routeNames';

interface OnboardingContextValue {
  /** By route: the stage of the progress bar that its screen has last set. */
  stagesReached: { [Route in RouteName]?: number };
  /** For a screen whose stage rises while it is shown. */
  setCurrentStage: (stage: number, routeName: RouteName) => void;
}

/** Outside the onboarding stack there is no progress bar, and the setter does nothing. */
export const OnboardingContext = createContext<OnboardingContextValue>({
  stagesReached: {},
  setCurrentStage: () => {},
});

export function OnboardingProvider({ children }: { children: ReactNode }) {
  const [stagesReached, setStagesReached] = useState<OnboardingContextValue['stagesReached']>({});
  return (
    <OnboardingContext
      value={{
        stagesReached,
        setCurrentStage: (stage, routeName) =>
          setStagesReached((stages) => ({ ...stages, [routeName]: stage })),
      }}
    >
      {children}
    </OnboardingContext>
  );
}
