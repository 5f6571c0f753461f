import {
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { RouteNames } from './routeNames';

interface ScreenProps {
  screen_name: string;
  domain: TrackingDomain;
  feature: TrackingFeature;
  sub_feature?: TrackingSubFeature;
}

interface ScreenPropsByRoute {
  [RouteNames.HELP]: ScreenProps;
  [RouteNames.SIGN_UP]: ScreenProps;
  [route: string]: ScreenProps | undefined;
}

/** The analytics properties that a screen's events carry. */
export const TRACKING_SCREEN_PROPS: ScreenPropsByRoute = {
  [RouteNames.HELP]: {
    screen_name: TrackingScreenName.HELP_CENTER_HOME,
    domain: TrackingDomain.RETAIN,
    feature: TrackingFeature.HELP_CENTER,
  },
  [RouteNames.SIGN_UP]: {
    screen_name: TrackingScreenName.ACCOUNT_CREATION,
    domain: TrackingDomain.NEW_CUSTOMER,
    feature: TrackingFeature.ONBOARDING,
    sub_feature: TrackingSubFeature.ACCOUNT_CREATION,
  },
};
