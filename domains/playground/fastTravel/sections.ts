import { WalletService } from '@/platform/deviceWalletTypes';
import { DECLINE_NOTIFICATION_TYPES } from '@/shared/domain/declineNotificationTypes';
import { PurchaseType } from '@/shared/domain/purchase';
import type { RouteIn } from '@/shared/navigation/navigatorRoutes';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { RouteParams, Target } from '@/shared/navigation/routeParams';
import { navigateTo, navigateToTab } from './navigateTo';

/** What each row opens, by its label; null if that can't be opened from here. */
type Rows = Record<string, (() => void) | null>;

interface Section {
  title?: string;
  subtitle?: string;
  rows: Rows;
}

type Onboarding = typeof RouteNames.ONBOARDING_STACK;

const onboard = <Screen extends RouteIn<Onboarding>>(...[screen, params]: Target<Screen>) =>
  navigateTo(RouteNames.ONBOARDING_STACK, { screen, params } as RouteParams[Onboarding]);

const decline = (declineType: DECLINE_NOTIFICATION_TYPES, overdueInstalmentsCount = 0) =>
  navigateTo(RouteNames.DECLINE_NOTIFICATION, { declineType, overdueInstalmentsCount });

const voucher = {
  id: 222,
  code: '50OFF',
  value: '50% off',
  description: 'Half the price of every eBook',
  terms: 'eBook only',
  endDate: '2022-02-09',
};
const applePay = { walletService: WalletService.Apple, variant: WalletService.Apple };

export const sections: Section[] = [
  {
    title: 'Onboarding',
    rows: {
      'Welcome To Varbo': () => onboard(RouteNames.WELCOME_TO_VARBO),
      'Sign In': () => onboard(RouteNames.SIGN_IN),
      'Passcode Create': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.PASSCODE_CREATE),
      // The lock shows only at the next start of the app.
      'Passcode Enter': null,
      'Device Trust': () => navigateTo(RouteNames.VERIFY_DEVICE_OTP, { email: 'someone@varbo.example' }),
      'Forgot Password': () => navigateTo(RouteNames.FORGOT_PASSWORD),
      'Sign Up': () => onboard(RouteNames.SIGN_UP),
      'Get Started': () => onboard(RouteNames.GET_STARTED),
      'Mobile Number': () => onboard(RouteNames.MOBILE_NUMBER),
      OTP: () => onboard(RouteNames.OTP, { mobileNumber: '0000000000', countryCallingCode: '44' }),
      'Personal Details': () => onboard(RouteNames.PERSONAL_DETAILS),
      'Social Security': () => onboard(RouteNames.SOCIAL_SECURITY),
      'Account Setup *': () => onboard(RouteNames.ACCOUNT_SETUP),
      'Credit Success *': () => onboard(RouteNames.CREDIT_SUCCESS),
      'Product Assignment *': () => onboard(RouteNames.PRODUCT_ASSIGNMENT),
      'How To Shop *': () => onboard(RouteNames.HOW_TO_SHOP),
      'Whats Left': () => onboard(RouteNames.WHATS_LEFT),
      'Outstanding Tasks': () => onboard(RouteNames.OUTSTANDING_TASKS),
      'Send email verification': () => onboard(RouteNames.SEND_EMAIL_VERIFICATION),
      'Debit Card Education': () => onboard(RouteNames.DEBIT_CARD_EDUCATION),
      'Add Debit Card': () => onboard(RouteNames.ADD_DEBIT_CARD),
      'Add Debit Card Success': null,
      'Add Debit Card Error': null,
      'All Done': () => onboard(RouteNames.ALL_DONE),
      Waitlist: () => navigateTo(RouteNames.WAITLIST),
      Accepted: () => navigateTo(RouteNames.ACCEPTED),
      Ineligible: () => navigateTo(RouteNames.INELIGIBLE),
    },
  },
  {
    subtitle: 'Address',
    rows: {
      'Address Search': () => navigateTo(RouteNames.ADDRESS, { screen: RouteNames.ADDRESS_SEARCH }),
      'Address Manual': () => navigateTo(RouteNames.ADDRESS, { screen: RouteNames.ADDRESS_MANUAL }),
    },
  },
  {
    title: 'Tabs',
    subtitle: 'Shop',
    rows: {
      'Credit Limit': () => navigateTo(RouteNames.CREDIT_LIMIT),
      Storefront: () => navigateToTab(RouteNames.SHOP_STACK, RouteNames.DASHBOARD),
    },
  },
  {
    subtitle: 'Purchases',
    rows: {
      Purchases: () => navigateToTab(RouteNames.PURCHASES_STACK, RouteNames.PURCHASES_TABS),
      'Payment Details': null,
    },
  },
  {
    subtitle: 'Account',
    rows: {
      'My Account': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.ACCOUNT_HOME),
      'Personal Details': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.PROFILE),
      'Varbo Card Settings': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.VARBO_CARD),
      'Wallet Default': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.VARBO_UNLOCKED),
      Boost: () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.BOOST),
      'Debit Card': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.LINKED_CARD),
      'Update Debit Card': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.ADD_DEBIT_CARD),
      'Privacy Settings': () => navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.PRIVACY_SETTINGS),
      'Open Banking Connect Account': () => navigateTo(RouteNames.OPEN_BANKING_CONNECT_ACCOUNT),
      'Open Banking Request Summary': () =>
        navigateTo(RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY, { bankName: 'Sample Bank' }),
      'Open Banking Connected': () => navigateTo(RouteNames.OPEN_BANKING_CONNECTED),
      'Open Banking Error': () => navigateTo(RouteNames.OPEN_BANKING_ERROR),
      'Open Banking Credit Increased': () => navigateTo(RouteNames.OPEN_BANKING_CREDIT_INCREASED),
      'Open Banking Credit Not Increased': () => navigateTo(RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED),
      'Open Banking Credit Not Increased - Try Again': () =>
        navigateTo(RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED, { shouldTryAgain: true }),
      'Open Banking Connected Accounts': () =>
        navigateToTab(RouteNames.ACCOUNT_STACK, RouteNames.OPEN_BANKING_CONNECTED_ACCOUNTS),
    },
  },
  { subtitle: 'Help', rows: { Help: () => navigateToTab(RouteNames.HELP_STACK, RouteNames.HELP) } },
  {
    title: 'Retailer',
    rows: { 'Retailer Interstitial': () => navigateTo(RouteNames.RETAILER_INTERSTITIAL, { voucher }) },
  },
  {
    title: 'Purchase Declines',
    rows: {
      'Declined Not Unlocked Retailer': () => decline(DECLINE_NOTIFICATION_TYPES.NOT_UNLOCKED_RETAILER),
      'Declined Insufficient Funds': () => decline(DECLINE_NOTIFICATION_TYPES.INSUFFICIENT_FUNDS),
      'Declined Wrong Retailer Unlocked': () => decline(DECLINE_NOTIFICATION_TYPES.WRONG_RETAILER_UNLOCKED),
      'Declined Blocked Merchant': () => decline(DECLINE_NOTIFICATION_TYPES.BLOCKED_MERCHANT),
      'Declined Overdue Instalment': () => decline(DECLINE_NOTIFICATION_TYPES.OVERDUE_INSTALMENT, 1),
      'Declined Complete IDV': () => decline(DECLINE_NOTIFICATION_TYPES.COMPLETE_IDV),
      'Declined Acquirer': () => decline(DECLINE_NOTIFICATION_TYPES.ACQUIRER_DECLINED),
      'Declined Monthly Limit': () => decline(DECLINE_NOTIFICATION_TYPES.LIMIT_MONTHLY),
      'Declined Daily Limit': () => decline(DECLINE_NOTIFICATION_TYPES.LIMIT_DAILY),
      'Declined Transaction Limit': () => decline(DECLINE_NOTIFICATION_TYPES.LIMIT_TRANSACTION),
      'Declined Split Limit': () => decline(DECLINE_NOTIFICATION_TYPES.LIMIT_SPLIT),
    },
  },
  {
    title: 'Other',
    rows: {
      'Push Provisioning Welcome': () => navigateTo(RouteNames.INSTORE_PAY_WELCOME),
      'Push Provisioning Success': () => navigateTo(RouteNames.PUSH_PROVISIONING_SUCCESS, applePay),
      'Push Provisioning Success - ECJ Version': () =>
        navigateTo(RouteNames.PUSH_PROVISIONING_SUCCESS, applePay),
      'Unlocked Confirmation': () =>
        navigateTo(RouteNames.UNLOCKED_CONFIRMATION, {
          changeToPurchaseType: PurchaseType.VARBO_NOW,
          settingNames: [],
          navigatedFrom: RouteNames.PLAYGROUND_FAST_TRAVEL,
        }),
      'Plaid Start': () => navigateTo(RouteNames.PLAID_START),
      'Plaid Success': () => navigateTo(RouteNames.PLAID_SUCCESS),
      'Deactivate Account Page 1': () =>
        navigateTo(RouteNames.DEACTIVATE_ACCOUNT, { screen: RouteNames.DEACTIVATE_ACCOUNT_FIRST_PAGE }),
      'Deactivate Account Page 2 *': () =>
        navigateTo(RouteNames.DEACTIVATE_ACCOUNT, { screen: RouteNames.DEACTIVATE_ACCOUNT_SECOND_PAGE }),
    },
  },
];
