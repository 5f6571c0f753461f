import { WelcomeToVarboScreen } from '@/domains/welcome/WelcomeToVarboScreen';
import { RouteNames } from '@/shared/navigation/routeNames';
import { AccountPlaceholderScreen } from './AccountPlaceholderScreen';
import { lazyScreen } from './lazyScreen';
import { PlaceholderScreen } from './PlaceholderScreen';

/**
 * Where the screen of each route comes from: `lazyScreen(() => import('...'))` loads it when it is first opened.
 * A placeholder stands for what is still to come.
 */
export const screens = {
  // The lock and the session
  [RouteNames.PASSCODE_ENTER]: lazyScreen(() => import('@/domains/lock/PasscodeEnterScreen')),
  [RouteNames.PASSCODE_CREATE]: lazyScreen(() => import('@/domains/lock/PasscodeCreateScreen')),
  [RouteNames.PASSCODE_CREATE_MODAL]: lazyScreen(() => import('@/domains/lock/PasscodeCreateScreen')),
  [RouteNames.PASSCODE_SUCCESS]: lazyScreen(() => import('@/domains/lock/PasscodeSuccessScreen')),
  [RouteNames.VERIFY_DEVICE_OTP]: lazyScreen(() => import('@/domains/welcome/deviceTrust/DeviceTrustScreen')),
  [RouteNames.FORGOT_PASSWORD]: lazyScreen(
    () => import('@/domains/welcome/forgotPassword/ForgotPasswordScreen'),
  ),

  // Onboarding
  [RouteNames.WELCOME_TO_VARBO]: WelcomeToVarboScreen,
  [RouteNames.SIGN_UP]: lazyScreen(() => import('@/domains/welcome/signUp/SignupScreen')),
  [RouteNames.SIGN_IN]: lazyScreen(() => import('@/domains/welcome/signIn/SignInScreen')),
  [RouteNames.VERIFY_EMAIL]: PlaceholderScreen,
  [RouteNames.INELIGIBLE]: PlaceholderScreen,
  [RouteNames.ACCEPTED]: PlaceholderScreen,
  [RouteNames.WAITLIST]: PlaceholderScreen,
  [RouteNames.ALL_DONE]: PlaceholderScreen,

  // Shop and purchase journey
  [RouteNames.DASHBOARD]: PlaceholderScreen,
  [RouteNames.SEARCH_RETAILERS]: PlaceholderScreen,
  [RouteNames.RETAILER_RESULTS]: PlaceholderScreen,
  [RouteNames.FILTERED_RETAILERS]: PlaceholderScreen,
  [RouteNames.CATEGORIES]: PlaceholderScreen,
  [RouteNames.RETAILER_ANYWHERE]: PlaceholderScreen,
  [RouteNames.RETAILER_INTERSTITIAL]: PlaceholderScreen,
  [RouteNames.ECJ_ENABLE_CARD]: PlaceholderScreen,
  [RouteNames.AUTO_BILLING_TERMS]: PlaceholderScreen,
  [RouteNames.LOAN_AGREEMENT_TERMS]: PlaceholderScreen,
  [RouteNames.RCA_AGREEMENT_TERMS]: PlaceholderScreen,

  // Card, purchases and payments
  [RouteNames.PUSH_PROVISIONING_SUCCESS]: PlaceholderScreen,
  [RouteNames.INSTORE_PAY_WELCOME]: PlaceholderScreen,
  [RouteNames.DECLINE_NOTIFICATION]: PlaceholderScreen,
  [RouteNames.VARBO_EXPRESS_PURCHASE_APPROVAL]: PlaceholderScreen,
  [RouteNames.PAYMENT_HELP]: PlaceholderScreen,
  [RouteNames.ADD_DEBIT_CARD_ERROR]: PlaceholderScreen,
  [RouteNames.ADD_DEBIT_CARD_SUCCESS]: PlaceholderScreen,

  // Open banking
  [RouteNames.OPEN_BANKING_CONNECT_ACCOUNT]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CONNECTED]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_SELECT_BANK]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CREDIT_INCREASED]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_ERROR]: PlaceholderScreen,
  [RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY]: PlaceholderScreen,
  [RouteNames.PLAID_START]: PlaceholderScreen,
  [RouteNames.PLAID_SUCCESS]: PlaceholderScreen,

  // Account and help
  [RouteNames.ACCOUNT_HOME]: AccountPlaceholderScreen,
  [RouteNames.REFER_A_FRIEND]: PlaceholderScreen,
  [RouteNames.CREDIT_LIMIT]: PlaceholderScreen,
  [RouteNames.ECJ_EDUCATION]: PlaceholderScreen,
  [RouteNames.UNLOCKED_CONFIRMATION]: PlaceholderScreen,
  [RouteNames.FULL_SCREEN_VIDEO]: PlaceholderScreen,
  [RouteNames.DEACTIVATE_ACCOUNT_FIRST_PAGE]: PlaceholderScreen,
  [RouteNames.DEACTIVATE_ACCOUNT_SECOND_PAGE]: PlaceholderScreen,
  [RouteNames.HELP]: PlaceholderScreen,
  [RouteNames.HELP_SEARCH]: PlaceholderScreen,

  // Developer playground
  [RouteNames.PLAYGROUND_HOME]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_COUNTRY]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_WALLET]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_OTHER]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_CLEAR_SECURE_STORE]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_FAST_TRAVEL]: PlaceholderScreen,
  [RouteNames.PLAYGROUND_FLAGS]: PlaceholderScreen,
};
