import type { CustomerDetails } from '@/shared/domain/customerRecords';
import type { RouteName } from '@/shared/navigation/routeNames';

/** The top-level router that the app shows. */
export const ActiveRouter = {
  GUEST: 'GUEST',
  APP: 'APP',
  /** The lock screen. */
  AWAITING_REAUTH: 'AWAITING_REAUTH',
} as const;
export type ActiveRouter = (typeof ActiveRouter)[keyof typeof ActiveRouter];

/** How far the back end says a registration has come. */
export const RegistrationCode = {
  /** Finished: the customer may enter the app. */
  DASHBOARD: 0,
  WAITLIST_WELCOME: 1,
  WELCOME: 2,
  PHONE: 3,
  PERSONAL_DETAIL: 4,
  CARD_DETAIL: 5,
  BLOCKED: 6,
  INTRODUCTION: 7,
  NOT_ELIGIBLE: 8,
  REVIEW: 9,
  EMAIL_VERIFICATION: 10,
  REQUIRES_SIGNATURE: 11,
} as const;
export type RegistrationCode = (typeof RegistrationCode)[keyof typeof RegistrationCode];

export interface TokenInfo {
  accessToken: string;
  /** ISO date and time. */
  expiresAt: string;
}

/** The renewed session. */
export interface RenewTokenResponse {
  accessToken: string;
  /** Seconds. */
  expiresIn: number;
  refreshToken?: string;
}

/** The customer as the session knows them. */
export interface SessionCustomer {
  customerId: CustomerDetails['customerId'];
  emailId: string;
  /** The debt has been passed to the collection agency. */
  dra?: boolean;
}

export interface CustomerDetailAnswer {
  customer: SessionCustomer;
  formattedCustomerId?: string;
  tracking?: { vid?: string };
  /** The back end's signatures that prove the customer to the push service. */
  pushNotificationSignedCustomerId?: string;
  pushNotificationSignedCustomerEmailId?: string;
}

/** Where the code for a new device goes. */
export interface ContactInfo {
  /** The last digits of the phone number. */
  lastFour: string;
  /** The calling code, without a plus sign. */
  countryCode: string;
}

export interface AuthState {
  /** The session's last step has ended, however it went. */
  isAppReady: boolean;
  isBiometricsFailed: boolean;
  isPasscodeMatch: boolean;
  /** Unix seconds of the last start-up or refresh that succeeded; 0 is never. */
  lastStartupTimestamp: number;
  activeRouter?: ActiveRouter;
  /** The route that the dashboard opens once. */
  initialRoute?: RouteName;
  customer?: SessionCustomer;
  /** The customer's id as it is shown and sent to analytics. */
  formattedCustomerId?: string;
  token?: TokenInfo;
  /** Of a device that is not trusted yet. */
  deviceGuid?: string;
  contactInfo?: ContactInfo;
}
