import { type NavigatorScreenParams, useRoute } from '@react-navigation/native';
import type { WalletService } from '@/platform/deviceWalletTypes';
import type { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import type { UserSettingType } from '@/shared/domain/account';
import type { DECLINE_NOTIFICATION_TYPES } from '@/shared/domain/declineNotificationTypes';
import type { ECJParams, EnableCardRouteParams } from '@/shared/domain/ecjParams';
import type { PurchaseType } from '@/shared/domain/purchase';
import type { RegistrationCode } from '@/shared/domain/registrationCode';
import type { Voucher } from '@/shared/domain/retailerRecords';
import type { NavigatorName, RouteIn } from './navigatorRoutes';
import type { RouteName, RouteNames } from './routeNames';

/** The properties by which analytics sorts the views and events of a screen. */
interface Place {
  domain?: string;
  feature?: string;
  sub_feature?: string;
  variant?: string | { wallet?: WalletService | null; payin_1_payin4: string };
}

/** Where a code was sent to. */
interface SentCode {
  /** As it was typed. */
  mobileNumber: string;
  /** Without a plus sign. */
  countryCallingCode: string;
}

interface CheckedDocument {
  docType?: OnfidoDocumentType;
}

interface AddressStackParams extends Place {
  /** Another header stays above these screens, so they show their titles themselves. */
  headerInsideScreen?: boolean;
  /** Called once there is an address, in place of going back. */
  redirect?: () => void;
}

/**
 * The parameters of each screen. A screen that isn't listed takes none. The id of a shop is always a number, that of a
 * purchase always a text.
 */
interface ScreenParams {
  // The lock, the session and onboarding
  [RouteNames.VERIFY_DEVICE_OTP]: { email: string; registrationStageId?: RegistrationCode };
  [RouteNames.PASSCODE_SUCCESS]: {
    /** The passcode was chosen on the way into the app, not in the settings. */
    fromLogin: boolean;
  };
  [RouteNames.OTP]: SentCode;
  [RouteNames.EDIT_MOBILE_NUMBER_OTP]: SentCode;
  [RouteNames.SIGN_UP]: Place & { screen_name?: string; inviteCode?: string };
  [RouteNames.VERIFY_EMAIL]: { token: string };
  [RouteNames.PRODUCT_ASSIGNMENT]: Place & { tracking_product_line?: string };
  [RouteNames.AGREEMENT_SIGNATURE]: Place & { tracking_product_line?: string; RCA_Version?: string };
  [RouteNames.ADDRESS]: AddressStackParams & {
    /** The screen to begin with. */
    screen?: RouteIn<typeof RouteNames.ADDRESS>;
  };
  [RouteNames.ADDRESS_SEARCH]: AddressStackParams;
  [RouteNames.ADDRESS_MANUAL]: AddressStackParams;
  [RouteNames.ONFIDO_UPLOAD]: {
    /** The document to photograph. */
    docType?: OnfidoDocumentType;
  };
  [RouteNames.ONFIDO_HOLDING]: CheckedDocument;
  [RouteNames.ONFIDO_SUCCESS]: CheckedDocument;
  [RouteNames.ONFIDO_ERROR]: {
    /** The document that was refused. Missing if the check ended without a result. */
    docType?: OnfidoDocumentType;
  };

  // Shop and purchase journey
  [RouteNames.DASHBOARD]: {
    openBanking?: boolean;
    isSnoozeUnlocked?: boolean;
    newAvailableSpend?: number;
    hideOutstandingTasks?: boolean;
    /** The row of the storefront that a link names. */
    groupName?: string;
  };
  [RouteNames.SEARCH_RETAILERS]: {
    /** Where the storefront's search box stood. */
    searchFieldPosY?: number;
  };
  [RouteNames.RETAILER_RESULTS]: {
    title?: string;
    categoryName?: string;
    /** The path of the link that asked for the list. */
    deeplink?: string;
    storefront?: ECJParams['storefront'];
    /** The filters, by their names. */
    [filter: string]: unknown;
  };
  [RouteNames.RETAILER_ANYWHERE]: {
    /** Missing where the customer may buy anywhere. */
    retailerId?: number;
    departmentId?: number;
    isVarboAnywhere?: boolean;
    /** The step to return to. It counts only if a way to pay is chosen. */
    initialScreen?: number;
    storefront?: ECJParams['storefront'];
    navigatedFrom?: RouteName;
  };
  [RouteNames.RETAILER_INTERSTITIAL]: {
    /** The voucher that the customer takes along to the shop, if any. */
    voucher: Voucher | null;
  };
  [RouteNames.ECJ_ENABLE_CARD]: EnableCardRouteParams;
  [RouteNames.AUTO_BILLING_TERMS]: { logo?: boolean; isVarboAnywhere?: boolean };
  [RouteNames.LOAN_AGREEMENT_TERMS]: { navigatedFrom: RouteName };
  [RouteNames.RCA_AGREEMENT_TERMS]: Place & {
    /** Where the customer comes from. */
    screen_name?: string;
    logo?: boolean;
    runWhenDone?: (isSigned: boolean) => void;
  };

  // Card, purchases and payments
  [RouteNames.PUSH_PROVISIONING_SUCCESS]: Place & { walletService: WalletService };
  [RouteNames.INSTORE_PAY_WELCOME]: Place;
  [RouteNames.ADD_DEBIT_CARD]: Place & {
    /** The route on which the card was needed. `PaymentDetails` stands for every payment, wherever it was begun. */
    navigatedFrom?: string;
    /** Hides the back button. */
    left?: 'none';
  };
  [RouteNames.ADD_DEBIT_CARD_ERROR]: { errorCode?: string };
  [RouteNames.ADD_DEBIT_CARD_SUCCESS]: {
    /** The customer had a debit card before this one. */
    customerHasLinkedCard?: boolean;
    navigatedFrom?: string;
  };
  [RouteNames.PAYMENT_DETAILS]: {
    transactionId: string;
    type?: string;
    purchase_date?: string;
    retailer_name?: string;
  };
  [RouteNames.PAYMENT_HELP]: { transactionId: string };
  [RouteNames.DECLINE_NOTIFICATION]: {
    declineType: DECLINE_NOTIFICATION_TYPES;
    overdueInstalmentsCount?: number;
  };
  [RouteNames.VARBO_EXPRESS_PURCHASE_APPROVAL]: {
    secure3DActionId: string;
    merchantName?: string;
    /** In major units. */
    transactionAmount?: number;
    transactionCurrency?: string;
  };

  // Open banking
  [RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY]: { bankName: string };
  [RouteNames.OPEN_BANKING_CONNECTED]: Place & {
    consent?: string;
    'user-uuid'?: string;
    institution?: string;
  };
  /** The account's place in the list. */
  [RouteNames.OPEN_BANKING_CONNECTED_ACCOUNT]: { key: number };
  [RouteNames.OPEN_BANKING_CREDIT_INCREASED]: { newAvailableSpend?: number };
  [RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED]: { newAvailableSpend?: number; shouldTryAgain?: boolean };

  // Account and help
  [RouteNames.VARBO_UNLOCKED]: Place;
  [RouteNames.UNLOCKED_CONFIRMATION]: Place & {
    changeToPurchaseType: PurchaseType;
    /** The settings that change. */
    settingNames: UserSettingType[];
    navigatedFrom: RouteName;
  };
  [RouteNames.HELP]: {
    /** A keyword that stands for an article. */
    openIntercomArticle?: string;
    openVideo?: string;
  };
}

type ParamsOf<Name extends RouteName> = Name extends keyof ScreenParams
  ? // biome-ignore lint/complexity/noBannedTypes: tells whether the screen can open without params.
    {} extends ScreenParams[Name]
    ? ScreenParams[Name] | undefined
    : ScreenParams[Name]
  : Name extends NavigatorName
    ? NavigatorScreenParams<Pick<RouteParams, RouteIn<Name>>> | undefined
    : undefined;

/** The parameters of each route. Those of a navigator name one of its screens, and hold that screen's parameters. */
export type RouteParams = { [Name in RouteName]: ParamsOf<Name> };

/** A route that opens without being given anything. */
export type PlainRoute = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

/** A route with its parameters, as all functions that navigate take them. */
export type Target<Name extends RouteName = RouteName> =
  [route: Extract<Name, PlainRoute>] | { [Route in Name]: [route: Route, params: RouteParams[Route]] }[Name];

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}

/** The parameters of the screen that calls this: `useRouteParams<'PaymentDetails'>()` */
export function useRouteParams<Name extends keyof ScreenParams>(): ScreenParams[Name] {
  const { params = {} } = useRoute();
  return params as ScreenParams[Name];
}
