import { createContext } from 'react';
import type { RouteName } from '@/shared/navigation/routeNames';

/** Decides what the shared header of the onboarding screens shows. */
export interface OnboardingContextValue {
  /** The route of the last screen that has set it. Screens that don't set it keep the header of the one before. */
  currentRouteName?: RouteName;
  setCurrentRouteName: (routeName: RouteName) => void;
  totalStages: number;
  /** 0 on screens without a progress bar. */
  currentStage: number;
  /** For a screen whose stage rises while it is shown. Each route keeps its stage for when the screen comes back. */
  setCurrentStage: (stage: number, routeName: RouteName) => void;
}

/** The defaults apply outside the onboarding stack: the header goes by its props alone, and the setters do nothing. */
export const OnboardingContext = createContext<OnboardingContextValue>({
  setCurrentRouteName: () => {},
  totalStages: 5,
  currentStage: 0,
  setCurrentStage: () => {},
});
