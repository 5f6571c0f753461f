import { TrackingScreenName, TrackingSubFeature } from '@/shared/domain/tracking';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { StatuspageComponentKey } from '@/shared/statuspage/incidents';

/** What the header shows above the screen of one route. */
export interface OnboardingChromeParams {
  headerVisible: boolean;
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

/** A screen whose route has no row gets the header of the screen that it was opened from. */
const rows: { [Route in RouteName]?: Partial<OnboardingChromeParams> } = {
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
  [RouteNames.WELCOME_TO_VARBO]: { headerVisible: false },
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
  [RouteNames.ADDRESS]: address,
  [RouteNames.ADDRESS_SEARCH]: address,
  [RouteNames.ADDRESS_MANUAL]: address,
  [RouteNames.ACCOUNT_SETUP]: {},
  [RouteNames.PRODUCT_ASSIGNMENT]: { headerVisible: false },
  [RouteNames.CREDIT_SUCCESS]: {},
  [RouteNames.AGREEMENT_SIGNATURE]: { leavable: true },
  [RouteNames.WHATS_LEFT]: { progressBarVisible: true, stage: 3, leavable: true },
  [RouteNames.WHATS_LEFT_OLD]: {},
  [RouteNames.HOW_TO_SHOP]: {},
  // Its tasks have no row of their own, and need the back button.
  [RouteNames.OUTSTANDING_TASKS]: { leavable: true },
  [RouteNames.ALL_DONE]: {},
};

export const hasOwnChrome = (route: string): route is RouteName => route in rows;

export const getOnboardingChrome = (route?: RouteName): OnboardingChromeParams => ({
  ...standard,
  ...(route && rows[route]),
});
