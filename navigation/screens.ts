import type { ComponentType } from 'react';
import { WelcomeToVarboScreen } from '@/domains/welcome/WelcomeToVarboScreen';
import type { NavigatorName, RouteIn } from '@/shared/navigation/navigatorRoutes';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { lazyScreen } from './lazyScreen';
import { lazyStep } from './lazyStep';

/** No navigator uses these. */
type Unused = typeof RouteNames.SETTINGS | typeof RouteNames.VARBO_ANYWHERE | typeof RouteNames.WHY_VARBO;

/** The routes whose screens stand in this file. Navigators and developer screens stand where they are used. */
export type ScreenName = Exclude<RouteName, NavigatorName | RouteIn<typeof RouteNames.PLAYGROUND> | Unused>;

type Screen = ComponentType<object> & { preload?: () => Promise<void> };

/** The screen of each route. */
export const screens: Record<ScreenName, Screen> = {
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
  [RouteNames.SIGN_IN]: lazyScreen(() => import('@/domains/welcome/signIn/SignInScreen'), 'SignInScreen'),
  [RouteNames.VERIFY_EMAIL]: lazyScreen(
    () => import('@/domains/onboarding/verifyEmail/VerifyEmailScreen'),
    'VerifyEmailScreen',
  ),

  // The steps of an application, one after the other. Customers can also take the later ones from My Account.
  [RouteNames.SIGN_UP]: lazyStep(() => import('@/domains/welcome/signUp/SignupScreen'), 'SignupScreen'),
  [RouteNames.GET_STARTED]: lazyStep(
    () => import('@/domains/onboarding/getStarted/GetStartedScreen'),
    'GetStartedScreen',
  ),
  [RouteNames.MOBILE_NUMBER]: lazyStep(
    () => import('@/domains/onboarding/mobileNumber/MobileNumberScreen'),
    'MobileNumberScreen',
  ),
  [RouteNames.OTP]: lazyStep(() => import('@/domains/onboarding/mobileNumber/OtpScreen'), 'OtpScreen'),
  [RouteNames.PERSONAL_DETAILS]: lazyStep(
    () => import('@/domains/onboarding/personalDetails/PersonalDetailsScreen'),
    'PersonalDetailsScreen',
  ),
  [RouteNames.ADDRESS_SEARCH]: lazyStep(
    () => import('@/domains/address/search/AddressSearchScreen'),
    'AddressSearchScreen',
  ),
  [RouteNames.ADDRESS_MANUAL]: lazyStep(
    () => import('@/domains/address/manual/AddressManualScreen'),
    'AddressManualScreen',
  ),
  [RouteNames.SOCIAL_SECURITY]: lazyStep(
    () => import('@/domains/onboarding/socialSecurity/SocialSecurityScreen'),
    'SocialSecurityScreen',
  ),
  [RouteNames.ACCOUNT_SETUP]: lazyStep(
    () => import('@/domains/onboarding/accountSetup/AccountSetupScreen'),
    'AccountSetupScreen',
  ),
  [RouteNames.PRODUCT_ASSIGNMENT]: lazyStep(
    () => import('@/domains/onboarding/products/ProductAssignmentScreen'),
    'ProductAssignmentScreen',
  ),
  [RouteNames.CREDIT_SUCCESS]: lazyStep(
    () => import('@/domains/onboarding/creditSuccess/CreditSuccessScreen'),
    'CreditSuccessScreen',
  ),
  [RouteNames.INELIGIBLE]: lazyStep(
    () => import('@/domains/onboarding/outcomes/IneligibleScreen'),
    'IneligibleScreen',
  ),
  [RouteNames.ACCEPTED]: lazyStep(
    () => import('@/domains/onboarding/outcomes/AcceptedScreen'),
    'AcceptedScreen',
  ),
  [RouteNames.WAITLIST]: lazyStep(
    () => import('@/domains/onboarding/outcomes/WaitlistScreen'),
    'WaitlistScreen',
  ),
  [RouteNames.AGREEMENT_SIGNATURE]: lazyStep(
    () => import('@/domains/onboarding/agreement/AgreementSignatureScreen'),
    'AgreementSignatureScreen',
  ),
  [RouteNames.HOW_TO_SHOP]: lazyStep(
    () => import('@/domains/onboarding/howToShop/HowToShopScreen'),
    'HowToShopScreen',
  ),
  [RouteNames.WHATS_LEFT]: lazyStep(
    () => import('@/domains/onboarding/whatsLeft/WhatsLeftScreen'),
    'WhatsLeftScreen',
  ),
  [RouteNames.WHATS_LEFT_OLD]: lazyStep(
    () => import('@/domains/onboarding/whatsLeft/WhatsLeftScreenOld'),
    'WhatsLeftScreenOld',
  ),
  [RouteNames.OUTSTANDING_TASKS]: lazyStep(
    () => import('@/domains/onboarding/outstandingTasks/OutstandingTasksScreen'),
    'OutstandingTasksScreen',
  ),
  [RouteNames.SEND_EMAIL_VERIFICATION]: lazyStep(
    () => import('@/domains/onboarding/emailVerification/SendEmailVerificationScreen'),
    'SendEmailVerificationScreen',
  ),
  [RouteNames.DEBIT_CARD_EDUCATION]: lazyStep(
    () => import('@/domains/debit-card/DebitCardEducationScreen'),
    'DebitCardEducationScreen',
  ),
  [RouteNames.LINKED_CARD]: lazyStep(() => import('@/domains/debit-card/CardPage'), 'CardPage'),
  [RouteNames.UPDATE_CARD]: lazyStep(() => import('@/domains/debit-card/CardPage'), 'CardPage'),
  [RouteNames.ADD_DEBIT_CARD]: lazyStep(
    () => import('@/domains/debit-card/AddDebitCardScreen'),
    'AddDebitCardScreen',
  ),
  [RouteNames.ALL_DONE]: lazyStep(
    () => import('@/domains/onboarding/allDone/AllDoneScreen'),
    'AllDoneScreen',
  ),
  [RouteNames.ONFIDO_WELCOME]: lazyStep(
    () => import('@/domains/onboarding/identity/WelcomePage'),
    'WelcomePage',
  ),
  [RouteNames.ONFIDO_DOCUMENT]: lazyStep(
    () => import('@/domains/onboarding/identity/DocumentPage'),
    'DocumentPage',
  ),
  [RouteNames.ONFIDO_CAMERA_PERMISSION]: lazyStep(
    () => import('@/domains/onboarding/identity/CameraPermissionPage'),
    'CameraPermissionPage',
  ),
  [RouteNames.ONFIDO_UPLOAD]: lazyStep(
    () => import('@/domains/onboarding/identity/UploadPage'),
    'UploadPage',
  ),
  [RouteNames.ONFIDO_HOLDING]: lazyStep(
    () => import('@/domains/onboarding/identity/HoldingPage'),
    'HoldingPage',
  ),
  [RouteNames.ONFIDO_SUCCESS]: lazyStep(
    () => import('@/domains/onboarding/identity/SuccessPage'),
    'SuccessPage',
  ),
  [RouteNames.ONFIDO_ERROR]: lazyStep(() => import('@/domains/onboarding/identity/ErrorPage'), 'ErrorPage'),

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
  [RouteNames.RETAILER_ANYWHERE]: lazyScreen(
    () => import('@/domains/retailer/RetailerAnywhereScreen'),
    'RetailerAnywhereScreen',
  ),
  [RouteNames.RETAILER_INTERSTITIAL]: lazyScreen(
    () => import('@/domains/retailer/voucher/RetailerInterstitial'),
    'RetailerInterstitial',
  ),
  [RouteNames.ECJ_ENABLE_CARD]: lazyScreen(
    () => import('@/domains/enable-card/enable/EnableCardScreen'),
    'EnableCardScreen',
  ),
  [RouteNames.ECJ_EDUCATION]: lazyScreen(
    () => import('@/domains/credit-limit/education/EcjEducationScreen'),
    'EcjEducationScreen',
  ),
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
  [RouteNames.VARBO_UNLOCKED]: lazyScreen(
    () => import('@/domains/account/defaults/VarboUnlockedScreen'),
    'VarboUnlockedScreen',
  ),
  [RouteNames.UNLOCKED_CONFIRMATION]: lazyScreen(
    () => import('@/domains/account/defaults/VarboUnlockedConfirmationScreen'),
    'VarboUnlockedConfirmationScreen',
  ),
  [RouteNames.PUSH_PROVISIONING_SUCCESS]: lazyScreen(
    () => import('@/domains/card/wallet/PushProvisioningSuccessScreen'),
    'PushProvisioningSuccessScreen',
  ),
  [RouteNames.INSTORE_PAY_WELCOME]: lazyScreen(
    () => import('@/domains/card/wallet/InStorePayWelcomeScreen'),
    'InStorePayWelcomeScreen',
  ),
  [RouteNames.ADD_DEBIT_CARD_ERROR]: lazyScreen(
    () => import('@/domains/debit-card/AddDebitCardErrorScreen'),
    'AddDebitCardErrorScreen',
  ),
  [RouteNames.ADD_DEBIT_CARD_SUCCESS]: lazyScreen(
    () => import('@/domains/debit-card/AddDebitCardSuccessScreen'),
    'AddDebitCardSuccessScreen',
  ),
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
  [RouteNames.OPEN_BANKING_CONNECT_ACCOUNT]: lazyScreen(
    () => import('@/domains/open-banking/connect/OpenBankingConnectAccountScreen'),
    'OpenBankingConnectAccountScreen',
  ),
  [RouteNames.OPEN_BANKING_SELECT_BANK]: lazyScreen(
    () => import('@/domains/open-banking/connect/OpenBankingSelectBankScreen'),
    'OpenBankingSelectBankScreen',
  ),
  [RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY]: lazyScreen(
    () => import('@/domains/open-banking/connect/OpenBankingAccountRequestSummaryScreen'),
    'OpenBankingAccountRequestSummaryScreen',
  ),
  [RouteNames.OPEN_BANKING_CONNECTED]: lazyScreen(
    () => import('@/domains/open-banking/connected/OpenBankingConnectedScreen'),
    'OpenBankingConnectedScreen',
  ),
  [RouteNames.OPEN_BANKING_CREDIT_INCREASED]: lazyScreen(
    () => import('@/domains/open-banking/outcome/OpenBankingCreditIncreasedScreen'),
    'OpenBankingCreditIncreasedScreen',
  ),
  [RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED]: lazyScreen(
    () => import('@/domains/open-banking/outcome/OpenBankingCreditNotIncreasedScreen'),
    'OpenBankingCreditNotIncreasedScreen',
  ),
  [RouteNames.OPEN_BANKING_ERROR]: lazyScreen(
    () => import('@/domains/open-banking/connected/OpenBankingErrorScreen'),
    'OpenBankingErrorScreen',
  ),
  [RouteNames.OPEN_BANKING_CONNECTED_ACCOUNTS]: lazyScreen(
    () => import('@/domains/open-banking/accounts/OpenBankingConnectedAccountsScreen'),
    'OpenBankingConnectedAccountsScreen',
  ),
  [RouteNames.OPEN_BANKING_CONNECTED_ACCOUNT]: lazyScreen(
    () => import('@/domains/open-banking/accounts/OpenBankingConnectedAccountScreen'),
    'OpenBankingConnectedAccountScreen',
  ),
  [RouteNames.PLAID_START]: lazyScreen(
    () => import('@/domains/open-banking/us/PlaidStartScreen'),
    'PlaidStartScreen',
  ),
  [RouteNames.PLAID_SUCCESS]: lazyScreen(
    () => import('@/domains/open-banking/us/PlaidSuccessScreen'),
    'PlaidSuccessScreen',
  ),

  // Account and help
  [RouteNames.ACCOUNT_HOME]: lazyScreen(
    () => import('@/domains/account/home/SettingsScreen'),
    'SettingsScreen',
  ),
  [RouteNames.PROFILE]: lazyScreen(() => import('@/domains/account/profile/ProfileScreen'), 'ProfileScreen'),
  [RouteNames.EDIT_PREFERRED_NAME]: lazyScreen(
    () => import('@/domains/account/profile/name/EditPreferredNameScreen'),
    'EditPreferredNameScreen',
  ),
  [RouteNames.EDIT_MOBILE_NUMBER]: lazyScreen(
    () => import('@/domains/onboarding/mobileNumber/EditMobileNumberScreen'),
    'EditMobileNumberScreen',
  ),
  [RouteNames.EDIT_MOBILE_NUMBER_OTP]: lazyScreen(
    () => import('@/domains/onboarding/mobileNumber/EditMobileNumberOtpScreen'),
    'EditMobileNumberOtpScreen',
  ),
  [RouteNames.EDIT_ADDRESS_PREVIEW]: lazyScreen(
    () => import('@/domains/account/profile/address/EditAddressPreviewScreen'),
    'EditAddressPreviewScreen',
  ),
  [RouteNames.PERSONAL_DETAILS_UPDATED]: lazyScreen(
    () => import('@/domains/account/profile/PersonalDetailsUpdatedScreen'),
    'PersonalDetailsUpdatedScreen',
  ),
  [RouteNames.PRIVACY_SETTINGS]: lazyScreen(
    () => import('@/domains/account/privacy/PrivacySettingsScreen'),
    'PrivacySettingsScreen',
  ),
  [RouteNames.DEFAULT_PURCHASE_SETTINGS]: lazyScreen(
    () => import('@/domains/account/defaults/DefaultPurchaseSettings'),
    'DefaultPurchaseSettings',
  ),
  [RouteNames.SUBSCRIPTION_DETAILS]: lazyScreen(
    () => import('@/domains/account/plan/SubscriptionDetailsScreen'),
    'SubscriptionDetailsScreen',
  ),
  [RouteNames.ANNUAL_STATEMENT]: lazyScreen(
    () => import('@/domains/account/statements/AnnualStatementsScreen'),
    'AnnualStatementsScreen',
  ),
  [RouteNames.BOOST]: lazyScreen(() => import('@/domains/credit-limit/boost/BoostScreen'), 'BoostScreen'),
  [RouteNames.CREDIT_LIMIT]: lazyScreen(
    () => import('@/domains/credit-limit/CreditLimitScreen'),
    'CreditLimitScreen',
  ),
  [RouteNames.CHANGE_APP_ICON]: lazyScreen(
    () => import('@/domains/account/appIcon/ChangeAppIcon'),
    'ChangeAppIcon',
  ),
  [RouteNames.REFER_A_FRIEND]: lazyScreen(
    () => import('@/domains/account/refer/ReferAFriendScreen'),
    'ReferAFriendScreen',
  ),
  [RouteNames.DEACTIVATE_ACCOUNT_FIRST_PAGE]: lazyScreen(
    () => import('@/domains/account/deactivate/DeactivateAccountFirstPage'),
    'DeactivateAccountFirstPage',
  ),
  [RouteNames.DEACTIVATE_ACCOUNT_SECOND_PAGE]: lazyScreen(
    () => import('@/domains/account/deactivate/DeactivateAccountSecondPage'),
    'DeactivateAccountSecondPage',
  ),
  [RouteNames.HELP]: lazyScreen(() => import('@/domains/help/home/HelpScreen'), 'HelpScreen'),
  [RouteNames.HELP_SEARCH]: lazyScreen(
    () => import('@/domains/help/search/SearchHelpScreen'),
    'SearchHelpScreen',
  ),
  [RouteNames.FULL_SCREEN_VIDEO]: lazyScreen(() => import('@/domains/video/VideoScreen'), 'VideoScreen'),
};
