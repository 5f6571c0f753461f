import {
  TrackingContext,
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';

/** How a route is named in product analytics. */
export interface ScreenTrackingEntry {
  analyticsScreenName: string;
  domain?: TrackingDomain;
  feature?: TrackingFeature;
  sub_feature?: TrackingSubFeature;
  /**
   * Which of the three fields above and which route parameters are sent with the screen view. Without this list, none
   * are. If a parameter has the name of a field, the parameter is sent.
   */
  allowedParams?: readonly string[];
}

const CONTEXT_PARAMS = ['domain', 'feature', 'sub_feature'] as const;

/** By route name. A route that is missing here reports no screen view, and its back button no event of its own. */
export const screenToEventParamMap: Readonly<Record<string, ScreenTrackingEntry>> = {
  [RouteNames.SOCIAL_SECURITY]: { analyticsScreenName: 'SocialSecurity' },
  [RouteNames.INELIGIBLE]: { analyticsScreenName: 'Ineligible' },
  [RouteNames.ACCEPTED]: { analyticsScreenName: 'Accepted' },
  [RouteNames.SEND_EMAIL_VERIFICATION]: { analyticsScreenName: 'ResendEmailVerification' },
  [RouteNames.DASHBOARD]: { analyticsScreenName: 'Storefront' },
  [RouteNames.OPEN_BANKING_CONNECTED]: {
    analyticsScreenName: TrackingScreenName.OPEN_BANKING_CONNECTION_COMPLETE,
    feature: TrackingFeature.DECISIONING,
    sub_feature: TrackingSubFeature.OPEN_BANKING,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.OPEN_BANKING_CREDIT_INCREASED]: {
    analyticsScreenName: TrackingContext.SPEND_LIMIT_INCREASED,
    domain: TrackingDomain.NEW_CUSTOMER,
    feature: TrackingFeature.DECISIONING,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED]: {
    analyticsScreenName: TrackingContext.SPEND_LIMIT_NOT_INCREASED,
    domain: TrackingDomain.NEW_CUSTOMER,
    feature: TrackingFeature.DECISIONING,
    sub_feature: TrackingSubFeature.OPEN_BANKING,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.RETAILER_ANYWHERE]: {
    analyticsScreenName: 'RetailerAnywhere',
    allowedParams: [
      'retailerId',
      'departmentId',
      'isVarboAnywhere',
      'navigatedFrom',
      'rcaIsSigned',
      'initialScreen',
    ],
  },
  [RouteNames.SNOOZE]: {
    analyticsScreenName: TrackingScreenName.VIEW_AGREEMENT_SNOOZE,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    sub_feature: TrackingSubFeature.SNOOZE,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.ADD_DEBIT_CARD_ERROR]: {
    analyticsScreenName: TrackingScreenName.ADD_CARD_ERROR,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    sub_feature: TrackingSubFeature.ADD_DEBIT_CARD,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.ADD_DEBIT_CARD_SUCCESS]: {
    analyticsScreenName: TrackingScreenName.ADD_CARD_SUCCESS,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    sub_feature: TrackingSubFeature.ADD_DEBIT_CARD,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.PAYMENT_DETAILS]: {
    analyticsScreenName: TrackingScreenName.TRANSACTION_DETAILS,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    allowedParams: [...CONTEXT_PARAMS, 'purchase_date', 'retailer_name', 'type'],
  },
  [RouteNames.UPCOMING_PURCHASES]: {
    analyticsScreenName: TrackingScreenName.PURCHASE_UPCOMING,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.ALL_PURCHASES]: {
    analyticsScreenName: TrackingScreenName.PURCHASE_ALL,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.INSTORE_PAY_WELCOME]: {
    analyticsScreenName: TrackingScreenName.PUSH_PROVISIONING_SPLASH,
    allowedParams: [...CONTEXT_PARAMS, 'variant'],
  },
  [RouteNames.PUSH_PROVISIONING_SUCCESS]: {
    analyticsScreenName: TrackingScreenName.PUSH_PROVISIONING_SUCCESS,
    allowedParams: [...CONTEXT_PARAMS, 'variant'],
  },
  [RouteNames.DEBIT_CARD_EDUCATION]: {
    analyticsScreenName: TrackingScreenName.ADD_DEBIT_CARD_INTRO,
    sub_feature: TrackingSubFeature.ADD_DEBIT_CARD,
    allowedParams: [...CONTEXT_PARAMS, 'variant'],
  },
  [RouteNames.ADD_DEBIT_CARD]: {
    analyticsScreenName: TrackingScreenName.ADD_DEBIT_CARD_DETAILS,
    sub_feature: TrackingSubFeature.ADD_DEBIT_CARD,
    allowedParams: [...CONTEXT_PARAMS, 'variant'],
  },
  [RouteNames.LINKED_CARD]: { analyticsScreenName: 'LinkedCards' },
  [RouteNames.CREDIT_LIMIT]: { analyticsScreenName: TrackingScreenName.LINE_BUILDER },
  [RouteNames.VARBO_UNLOCKED]: {
    analyticsScreenName: TrackingScreenName.DIGITAL_WALLET_DEFAULT_SETTINGS,
    allowedParams: CONTEXT_PARAMS,
  },
  [RouteNames.UNLOCKED_CONFIRMATION]: {
    analyticsScreenName: TrackingScreenName.DIGITAL_WALLET_DEFAULT_CONFIRMATION,
    allowedParams: [...CONTEXT_PARAMS, 'variant'],
  },
  [RouteNames.RCA_AGREEMENT_TERMS]: {
    analyticsScreenName: TrackingScreenName.RCA_AGREEMENT_TERMS,
    allowedParams: [...CONTEXT_PARAMS, 'variant'],
  },
  [RouteNames.RETAILER_INTERSTITIAL]: {
    analyticsScreenName: TrackingScreenName.RETAILER_INTERSTITIAL,
    allowedParams: ['voucher'],
  },
  [RouteNames.HELP]: {
    analyticsScreenName: TrackingScreenName.HELP_CENTER_HOME,
    allowedParams: ['domain', 'feature', 'screen_name'],
  },
  [RouteNames.ADDRESS_SEARCH]: {
    analyticsScreenName: TrackingScreenName.ADDRESS_LOOKUP,
    allowedParams: ['domain', 'sub_feature'],
  },
  [RouteNames.ADDRESS_MANUAL]: {
    analyticsScreenName: TrackingScreenName.MANUAL_ADDRESS_ENTRY,
    allowedParams: ['domain', 'sub_feature'],
  },
  [RouteNames.ACCOUNT_SETUP]: { analyticsScreenName: TrackingScreenName.ACCOUNT_SETUP },
  [RouteNames.CREDIT_SUCCESS]: { analyticsScreenName: TrackingScreenName.CREDIT_SUCCESS },
  [RouteNames.PRODUCT_ASSIGNMENT]: {
    analyticsScreenName: TrackingScreenName.PRODUCT_ASSIGN,
    allowedParams: ['domain', 'sub_feature', 'tracking_product_line', 'feature', 'variant'],
  },
  [RouteNames.AGREEMENT_SIGNATURE]: {
    analyticsScreenName: TrackingContext.PRODUCT_ASSIGN_RCA,
    allowedParams: ['domain', 'sub_feature', 'tracking_product_line', 'feature', 'RCA_Version'],
  },
  [RouteNames.GET_STARTED]: { analyticsScreenName: TrackingScreenName.ONBOARDING_STEPS },
  [RouteNames.HOW_TO_SHOP]: { analyticsScreenName: TrackingScreenName.HOW_TO_SHOP },
  [RouteNames.OUTSTANDING_TASKS]: { analyticsScreenName: TrackingScreenName.OUTSTANDING_TASKS },
  [RouteNames.PASSCODE_CREATE_MODAL]: { analyticsScreenName: TrackingScreenName.CREATE_PASSCODE },
  [RouteNames.PASSCODE_CREATE]: {
    analyticsScreenName: TrackingScreenName.CREATE_PASSCODE,
    domain: TrackingDomain.NEW_CUSTOMER,
    feature: TrackingFeature.ONBOARDING,
    sub_feature: TrackingSubFeature.PASSCODE,
  },
  [RouteNames.PERSONAL_DETAILS]: { analyticsScreenName: TrackingScreenName.PERSONAL_DETAILS },
  [RouteNames.SIGN_IN]: { analyticsScreenName: TrackingScreenName.SIGN_IN },
  [RouteNames.SIGN_UP]: {
    analyticsScreenName: TrackingScreenName.SIGN_UP,
    allowedParams: ['domain', 'feature', 'screen_name', 'sub_feature'],
  },
  [RouteNames.WELCOME_TO_VARBO]: { analyticsScreenName: TrackingScreenName.WELCOME_TO_VARBO },
  [RouteNames.WHATS_LEFT]: { analyticsScreenName: TrackingScreenName.ONBOARDING_STEPS },
  [RouteNames.WHATS_LEFT_OLD]: { analyticsScreenName: TrackingScreenName.WHATS_LEFT },
  [RouteNames.WHY_VARBO]: { analyticsScreenName: TrackingScreenName.WHY_VARBO },
};
