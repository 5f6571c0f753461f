import { createContext } from 'react';
import type { RouteName } from '@/shared/navigation/routeNames';

/** What the one header above all onboarding screens follows. */
export interface OnboardingContextValue {
  /** That of the screen which named its route last. Some name none and keep the header before them. */
  currentRouteName?: RouteName;
  setCurrentRouteName: (routeName: RouteName) => void;
  totalStages: number;
  /** 0 before the registration has begun. */
  currentStage: number;
  /** For a screen that gets further while it is shown. When it comes back it finds its stage again. */
  setCurrentStage: (stage: number, routeName: RouteName) => void;
}

/** Outside the onboarding stack the header shows what its own props say, and the screens change nothing. */
export const OnboardingContext = createContext<OnboardingContextValue>({
  setCurrentRouteName: () => {},
  totalStages: 5,
  currentStage: 0,
  setCurrentStage: () => {},
});
