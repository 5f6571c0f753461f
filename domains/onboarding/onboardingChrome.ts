import { TrackingScreenName, TrackingSubFeature } from '@/shared/domain/tracking';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { StatuspageComponentKey } from '@/shared/statuspage/incidents';

/** What the header shows above the screen of one route. */
export interface OnboardingChromeParams {
  headerVisible: boolean;
  largeLogo: boolean;
  progressBarVisible: boolean;
  /** How many segments of the progress bar are filled. */
  stage: number;
  /** Whether the back button shows although `stage` is 0. */
  leavable: boolean;
  countryPickerVisible: boolean;
  backButtonTrackingContext: string;
  /** Sent to analytics when the back button is pressed. */
  subFeature?: TrackingSubFeature;
  incidentKey?: StatuspageComponentKey;
}

const standard: OnboardingChromeParams = {
  headerVisible: true,
  largeLogo: false,
  progressBarVisible: false,
  stage: 0,
  leavable: false,
  countryPickerVisible: false,
  backButtonTrackingContext: '',
};

const address: Partial<OnboardingChromeParams> = {
  progressBarVisible: true,
  stage: 2,
  subFeature: TrackingSubFeature.ADD_PERSONAL_DETAILS,
};

const special: { [Route in RouteName]?: Partial<OnboardingChromeParams> } = {
  [RouteNames.SIGN_IN]: {
    leavable: true,
    countryPickerVisible: true,
    backButtonTrackingContext: TrackingScreenName.SIGN_IN,
    incidentKey: StatuspageComponentKey.APP,
  },
  [RouteNames.SIGN_UP]: {
    leavable: true,
    countryPickerVisible: true,
    backButtonTrackingContext: TrackingScreenName.SIGN_UP,
    incidentKey: StatuspageComponentKey.APP_ONBOARDING,
  },
  [RouteNames.WELCOME_TO_VARBO]: { headerVisible: false, largeLogo: true },
  [RouteNames.GET_STARTED]: {
    progressBarVisible: true,
    stage: 1,
    backButtonTrackingContext: TrackingScreenName.GET_STARTED,
  },
  [RouteNames.MOBILE_NUMBER]: {
    progressBarVisible: true,
    stage: 1,
    backButtonTrackingContext: TrackingScreenName.MOBILE_NUMBER,
  },
  [RouteNames.OTP]: {
    progressBarVisible: true,
    stage: 1,
    backButtonTrackingContext: TrackingScreenName.OTP,
  },
  [RouteNames.PERSONAL_DETAILS]: {
    progressBarVisible: true,
    stage: 2,
    backButtonTrackingContext: TrackingScreenName.PERSONAL_DETAILS,
  },
  [RouteNames.ADDRESS_SEARCH]: address,
  [RouteNames.ADDRESS_MANUAL]: address,
  [RouteNames.ACCOUNT_SETUP]: { largeLogo: true },
  [RouteNames.PRODUCT_ASSIGNMENT]: { headerVisible: false },
  [RouteNames.CREDIT_SUCCESS]: { largeLogo: true },
  [RouteNames.AGREEMENT_SIGNATURE]: { leavable: true },
  [RouteNames.WHATS_LEFT]: { progressBarVisible: true, stage: 3, leavable: true },
  [RouteNames.HOW_TO_SHOP]: { largeLogo: true },
  // Screens that open from the list of tasks set no route of their own: they keep its header, and need the back button.
  [RouteNames.OUTSTANDING_TASKS]: { leavable: true },
};

export const getOnboardingChrome = (route?: RouteName): OnboardingChromeParams => ({
  ...standard,
  ...(route && special[route]),
});
