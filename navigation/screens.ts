import type { ComponentType } from 'react';
import { WelcomeToVarboScreen } from '@/domains/welcome/WelcomeToVarboScreen';
import type { NavigatorName } from '@/shared/navigation/navigatorRoutes';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { AccountPlaceholderScreen } from './AccountPlaceholderScreen';
import { lazyScreen } from './lazyScreen';
import { PlaceholderScreen } from './PlaceholderScreen';

/** Navigators stand where they are used. */
export type ScreenName = Exclude<RouteName, NavigatorName>;

/** Loaded before a customer taps on a shop. */
export const RetailerScreen = lazyScreen(
  () => import('@/domains/retailer/RetailerAnywhereScreen'),
  'RetailerAnywhereScreen',
);

/** The screen of each route. A placeholder stands for what is still to come. */
export const screens: Record<ScreenName, ComponentType<object>> = {
  // The lock and the session
  [RouteNames.PASSCODE_ENTER]: lazyScreen(
    () => import('@/domains/lock/PasscodeEnterScreen'),
    'PasscodeEnterScreen',
  ),
  [RouteNames.PASSCODE_CREATE]: lazyScreen(
    () => import('@/domains/lock/PasscodeCreateScreen'),
    'PasscodeCreateScreen',
  ),
  [RouteNames.PASSCODE_CREATE_MODAL]: lazyScreen(
    () => import('@/domains/lock/PasscodeCreateScreen'),
    'PasscodeCreateScreen',
  ),
  [RouteNames.PASSCODE_SUCCESS]: lazyScreen(
    () => import('@/domains/lock/PasscodeSuccessScreen'),
    'PasscodeSuccessScreen',
  ),
  [RouteNames.VERIFY_DEVICE_OTP]: lazyScreen(
    () => import('@/domains/welcome/deviceTrust/DeviceTrustScreen'),
    'DeviceTrustScreen',
  ),
  [RouteNames.FORGOT_PASSWORD]: lazyScreen(
    () => import('@/domains/welcome/forgotPassword/ForgotPasswordScreen'),
    'ForgotPasswordScreen',
  ),

  // Onboarding
  [RouteNames.WELCOME_TO_VARBO]: WelcomeToVarboScreen,
  [RouteNames.SIGN_UP]: lazyScreen(() => import('@/domains/welcome/signUp/SignupScreen'), 'SignupScreen'),
  [RouteNames.SIGN_IN]: lazyScreen(() => import('@/domains/welcome/signIn/SignInScreen'), 'SignInScreen'),
  [RouteNames.GET_STARTED]: PlaceholderScreen,
  [RouteNames.ACCOUNT_SETUP]: lazyScreen(
    () => import('./AccountSetupPlaceholderScreen'),
    'AccountSetupPlaceholderScreen',
  ),
  [RouteNames.HOW_TO_SHOP]: PlaceholderScreen,
  [RouteNames.MOBILE_NUMBER]: PlaceholderScreen,
  [RouteNames.OTP]: PlaceholderScreen,
  [RouteNames.PERSONAL_DETAILS]: PlaceholderScreen,
  [RouteNames.SOCIAL_SECURITY]: PlaceholderScreen,
  [RouteNames.ADDRESS_SEARCH]: lazyScreen(
    () => import('@/domains/address/search/AddressSearchScreen'),
    'AddressSearchScreen',
  ),
  [RouteNames.ADDRESS_MANUAL]: lazyScreen(
    () => import('@/domains/address/manual/AddressManualScreen'),
    'AddressManualScreen',
  ),
  [RouteNames.PRODUCT_ASSIGNMENT]: PlaceholderScreen,
  [RouteNames.AGREEMENT_SIGNATURE]: PlaceholderScreen,
  [RouteNames.CREDIT_SUCCESS]: PlaceholderScreen,
  [RouteNames.WHATS_LEFT]: PlaceholderScreen,
  [RouteNames.WHATS_LEFT_OLD]: PlaceholderScreen,
  [RouteNames.OUTSTANDING_TASKS]: PlaceholderScreen,
  [RouteNames.SEND_EMAIL_VERIFICATION]: PlaceholderScreen,
  [RouteNames.VERIFY_EMAIL]: lazyScreen(
    () => import('@/domains/onboarding/verifyEmail/VerifyEmailScreen'),
    'VerifyEmailScreen',
  ),
  [RouteNames.ALL_DONE]: PlaceholderScreen,
  [RouteNames.INELIGIBLE]: PlaceholderScreen,
  [RouteNames.ACCEPTED]: PlaceholderScreen,
  [RouteNames.WAITLIST]: PlaceholderScreen,

  // Identity verification
  [RouteNames.ONFIDO_WELCOME]: PlaceholderScreen,
  [RouteNames.ONFIDO_DOCUMENT]: PlaceholderScreen,
  [RouteNames.ONFIDO_CAMERA_PERMISSION]: PlaceholderScreen,
  [RouteNames.ONFIDO_UPLOAD]: PlaceholderScreen,
  [RouteNames.ONFIDO_HOLDING]: PlaceholderScreen,
  [RouteNames.ONFIDO_SUCCESS]: PlaceholderScreen,
  [RouteNames.ONFIDO_ERROR]: PlaceholderScreen,

  // Shop and purchase journey
  [RouteNames.DASHBOARD]: lazyScreen(() => import('@/domains/dashboard/DashboardScreen'), 'DashboardScreen'),
  [RouteNames.SEARCH_RETAILERS]: lazyScreen(
    () => import('@/domains/storefront/search/SearchRetailersScreen'),
    'SearchRetailersScreen',
  ),
  [RouteNames.RETAILER_RESULTS]: lazyScreen(
    () => import('@/domains/storefront/results/RetailerResults'),
    'RetailerResults',
  ),
  [RouteNames.FILTERED_RETAILERS]: lazyScreen(
    () => import('@/domains/storefront/filtered/FilteredRetailers'),
    'FilteredRetailers',
  ),
  [RouteNames.CATEGORIES]: lazyScreen(
    () => import('@/domains/storefront/categories/CategoriesPage'),
    'CategoriesPage',
  ),
  [RouteNames.RETAILER_ANYWHERE]: RetailerScreen,
  [RouteNames.RETAILER_INTERSTITIAL]: lazyScreen(
    () => import('@/domains/retailer/voucher/RetailerInterstitial'),
    'RetailerInterstitial',
  ),
  [RouteNames.ECJ_ENABLE_CARD]: lazyScreen(
    () => import('@/domains/enable-card/enable/EnableCardScreen'),
    'EnableCardScreen',
  ),
  [RouteNames.ECJ_EDUCATION]: PlaceholderScreen,
  [RouteNames.AUTO_BILLING_TERMS]: lazyScreen(
    () => import('@/domains/enable-card/agreements/AutoBillingTermsScreen'),
    'AutoBillingTermsScreen',
  ),
  [RouteNames.LOAN_AGREEMENT_TERMS]: lazyScreen(
    () => import('@/domains/enable-card/agreements/LoanAgreementTermsScreen'),
    'LoanAgreementTermsScreen',
  ),
  [RouteNames.RCA_AGREEMENT_TERMS]: lazyScreen(
    () => import('@/domains/enable-card/agreements/RCAAgreementTermsScreen'),
    'RCAAgreementTermsScreen',
  ),

  // Card, purchases and payments
  [RouteNames.VARBO_CARD]: lazyScreen(
    () => import('@/domains/card/settings/VarboCardSettingsScreen'),
    'VarboCardSettingsScreen',
  ),
  [RouteNames.VARBO_UNLOCKED]: PlaceholderScreen,
  [RouteNames.UNLOCKED_CONFIRMATION]: PlaceholderScreen,
  [RouteNames.PUSH_PROVISIONING_SUCCESS]: lazyScreen(
    () => import('@/domains/card/wallet/PushProvisioningSuccessScreen'),
    'PushProvisioningSuccessScreen',
  ),
  [RouteNames.INSTORE_PAY_WELCOME]: lazyScreen(
    () => import('@/domains/card/wallet/InStorePayWelcomeScreen'),
    'InStorePayWelcomeScreen',
  ),
  [RouteNames.DEBIT_CARD_EDUCATION]: PlaceholderScreen,
  [RouteNames.ADD_DEBIT_CARD]: lazyScreen(
    () => import('@/domains/debit-card/AddDebitCardScreen'),
    'AddDebitCardScreen',
  ),
  [RouteNames.ADD_DEBIT_CARD_ERROR]: lazyScreen(
    () => import('@/domains/debit-card/AddDebitCardErrorScreen'),
    'AddDebitCardErrorScreen',
  ),
  [RouteNames.ADD_DEBIT_CARD_SUCCESS]: lazyScreen(
    () => import('@/domains/debit-card/AddDebitCardSuccessScreen'),
    'AddDebitCardSuccessScreen',
  ),
  [RouteNames.LINKED_CARD]: lazyScreen(() => import('@/domains/debit-card/CardPage'), 'CardPage'),
  [RouteNames.UPDATE_CARD]: lazyScreen(() => import('@/domains/debit-card/CardPage'), 'CardPage'),
  [RouteNames.ALL_PURCHASES]: lazyScreen(
    () => import('@/domains/purchases/list/AllPurchasesScreen'),
    'AllPurchasesScreen',
  ),
  [RouteNames.UPCOMING_PURCHASES]: lazyScreen(
    () => import('@/domains/upcoming-payments/UpcomingPaymentsScreen'),
    'UpcomingPaymentsScreen',
  ),
  [RouteNames.PAYMENT_DETAILS]: lazyScreen(
    () => import('@/domains/purchases/details/PaymentDetailsScreen'),
    'PaymentDetailsScreen',
  ),
  [RouteNames.PAYMENT_HELP]: lazyScreen(
    () => import('@/domains/purchases/help/PaymentHelpScreen'),
    'PaymentHelpScreen',
  ),
  [RouteNames.SNOOZE]: lazyScreen(() => import('@/domains/purchases/snooze/SnoozeScreen'), 'SnoozeScreen'),
  [RouteNames.AUTO_BILLING_PREFERENCE]: lazyScreen(
    () => import('@/domains/purchases/auto-billing/AutoBillingPreferenceScreen'),
    'AutoBillingPreferenceScreen',
  ),
  [RouteNames.DECLINE_NOTIFICATION]: lazyScreen(
    () => import('@/domains/purchases/decline/DeclineNotificationScreen'),
    'DeclineNotificationScreen',
  ),
  [RouteNames.VARBO_EXPRESS_PURCHASE_APPROVAL]: lazyScreen(
    () => import('@/domains/purchases/approval/VarboExpressPurchaseApprovalScreen'),
    'VarboExpressPurchaseApprovalScreen',
  ),

  // Open banking
  [RouteNames.OPEN_BANKING_CONNECT_ACCOUNT]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_SELECT_BANK]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CONNECTED]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CREDIT_INCREASED]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_ERROR]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CONNECTED_ACCOUNTS]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CONNECTED_ACCOUNT]: PlaceholderScreen,
  [RouteNames.PLAID_START]: PlaceholderScreen,
  [RouteNames.PLAID_SUCCESS]: PlaceholderScreen,

  // Account and help
  [RouteNames.ACCOUNT_HOME]: AccountPlaceholderScreen,
  [RouteNames.PROFILE]: PlaceholderScreen,
  [RouteNames.EDIT_PREFERRED_NAME]: PlaceholderScreen,
  [RouteNames.EDIT_MOBILE_NUMBER]: PlaceholderScreen,
  [RouteNames.EDIT_MOBILE_NUMBER_OTP]: PlaceholderScreen,
  [RouteNames.EDIT_ADDRESS_PREVIEW]: PlaceholderScreen,
  [RouteNames.PERSONAL_DETAILS_UPDATED]: PlaceholderScreen,
  [RouteNames.PRIVACY_SETTINGS]: PlaceholderScreen,
  [RouteNames.DEFAULT_PURCHASE_SETTINGS]: PlaceholderScreen,
  [RouteNames.SUBSCRIPTION_DETAILS]: PlaceholderScreen,
  [RouteNames.ANNUAL_STATEMENT]: PlaceholderScreen,
  [RouteNames.BOOST]: PlaceholderScreen,
  [RouteNames.CREDIT_LIMIT]: PlaceholderScreen,
  [RouteNames.CHANGE_APP_ICON]: PlaceholderScreen,
  [RouteNames.REFER_A_FRIEND]: PlaceholderScreen,
  [RouteNames.DEACTIVATE_ACCOUNT_FIRST_PAGE]: PlaceholderScreen,
  [RouteNames.DEACTIVATE_ACCOUNT_SECOND_PAGE]: PlaceholderScreen,
  [RouteNames.HELP]: lazyScreen(() => import('./HelpPlaceholderScreen'), 'HelpPlaceholderScreen'),
  [RouteNames.HELP_SEARCH]: PlaceholderScreen,
  [RouteNames.FULL_SCREEN_VIDEO]: PlaceholderScreen,

  // Developer playground
  [RouteNames.PLAYGROUND_HOME]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_COUNTRY]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_WALLET]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_OTHER]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_CLEAR_SECURE_STORE]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_FAST_TRAVEL]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_FLAGS]: PlaceholderScreen,

  // Names that no navigator uses
  [RouteNames.SETTINGS]: PlaceholderScreen,
  [RouteNames.VARBO_ANYWHERE]: PlaceholderScreen,
  [RouteNames.WHY_VARBO]: PlaceholderScreen,
};
