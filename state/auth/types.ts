import type { CustomerDetails } from '@/shared/domain/customerRecords';
import type { PlainRoute } from '@/shared/navigation/routeParams';

/** The top-level router that the app shows. */
export const ActiveRouter = {
  GUEST: 'GUEST',
  APP: 'APP',
  /** The lock screen. */
  AWAITING_REAUTH: 'AWAITING_REAUTH',
} as const;
export type ActiveRouter = (typeof ActiveRouter)[keyof typeof ActiveRouter];

/** What a customer who comes back has to show before the app opens. */
export const Lock = {
  PASSCODE: 'PASSCODE',
  /** The device's biometrics, for a customer without a passcode. */
  BIOMETRICS: 'BIOMETRICS',
  NONE: 'NONE',
} as const;
export type Lock = (typeof Lock)[keyof typeof Lock];

export interface TokenInfo {
  accessToken: string;
  /** ISO date and time. */
  expiresAt: string;
}

/** The renewed session. */
export interface RenewTokenResponse {
  accessToken: string;
  /** Seconds. */
  expiresIn?: number;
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

/** The phone number to which the code for a new device is sent. */
export interface ContactInfo {
  /** The last digits of the phone number. */
  lastFour: string;
  /** The calling code, without a plus sign. */
  countryCode: string;
}

export interface AuthState {
  /** Signing in or restoring the session has ended, however it went. This takes the loading overlay away. */
  isAppReady: boolean;
  isBiometricsFailed: boolean;
  isPasscodeMatch: boolean;
  lock: Lock;
  /** What the customer reads if the stored session couldn't be restored at the last try. */
  restoreError?: string;
  /** Unix seconds of the last start-up or refresh that succeeded; 0 is never. */
  lastStartupTimestamp: number;
  activeRouter?: ActiveRouter;
  /** The route that the dashboard opens once. */
  initialRoute?: PlainRoute;
  customer?: SessionCustomer;
  /** The customer's id as it stands in logs and analytics. */
  formattedCustomerId?: string;
  /** A sign-up has just been finished: its session counts, though nothing else is known of the customer yet. */
  isSignedUp?: boolean;
  token?: TokenInfo;
  /** The id of the check of a device that isn't trusted yet. */
  deviceGuid?: string;
  contactInfo?: ContactInfo;
}
