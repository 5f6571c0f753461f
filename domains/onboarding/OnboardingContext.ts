import { createContext } from 'react';
import type { canGoBack, goBack, navigate } from '@/shared/navigation/navigation';
import type { RouteName } from '@/shared/navigation/routeNames';
import type { StatuspageComponentKey } from '@/shared/statuspage/incidents';

/** What the one header above all onboarding screens shows, and how the screens change it. */
export interface OnboardingContextValue {
  headerVisible: boolean;
  setHeaderVisible: (visible: boolean) => void;
  largeLogo: boolean;
  setLargeLogo: (large: boolean) => void;
  countryPickerVisible: boolean;
  setCountryPickerVisible: (visible: boolean) => void;
  progressVisible: boolean;
  setProgressVisible: (visible: boolean) => void;
  totalStages: number;
  /** 0 before the registration has begun. */
  currentStage: number;
  currentRouteName?: RouteName;
  setCurrentStage: (stage: number, routeName: RouteName) => void;
  /** The stage that each route was last shown with. */
  routeStageMap: Partial<Record<RouteName, number>>;
  /** Begins the name of the event that the back button sends. */
  backButtonTrackingContext: string;
  setBackButtonTrackingContext: (context: string) => void;
  /** The part of the service whose incidents the header tells of. */
  incidentKey?: StatuspageComponentKey;
  setIncidentKey: (key?: StatuspageComponentKey) => void;
  navigation: { goBack: typeof goBack; navigate: typeof navigate; canGoBack: typeof canGoBack };
}

const nothing = () => {};

/** Outside the onboarding stack the header shows what its own props say, and the screens change nothing. */
export const OnboardingContext = createContext<OnboardingContextValue>({
  headerVisible: true,
  setHeaderVisible: nothing,
  largeLogo: false,
  setLargeLogo: nothing,
  countryPickerVisible: false,
  setCountryPickerVisible: nothing,
  progressVisible: false,
  setProgressVisible: nothing,
  totalStages: 5,
  currentStage: 0,
  setCurrentStage: nothing,
  routeStageMap: {},
  backButtonTrackingContext: '',
  setBackButtonTrackingContext: nothing,
  setIncidentKey: nothing,
  navigation: { goBack: nothing, navigate: nothing, canGoBack: () => false },
});
