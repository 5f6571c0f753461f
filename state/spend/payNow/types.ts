import type { Transaction } from '@/shared/domain/customerRecords';
import type { CustomerLedgerToPay } from '@/shared/domain/instalments';
import type { PaymentOptions, PaymentOptionsMultiple, PaymentSourceType } from '@/shared/domain/payment';

/** The facts that the browser-information page collects for 3-D Secure. */
export interface CollectedBrowserInfo {
  ScreenWidth: number | '';
  ScreenHeight: number | '';
  ColorDepth: number | '';
  UserAgent: string;
  /** UTC minus local time, in minutes. */
  TimeZoneOffset: number;
  TimeZone: number;
  Language: string;
  JavaEnabled: boolean;
  JavascriptEnabled: boolean;
  AcceptHeader: string;
}

/** The browser information of a 3-D Secure request. */
export interface BrowserInfo extends Partial<CollectedBrowserInfo> {
  IP: string;
}

/** The messages that the app's web views post while a card is authenticated. */
export type ThreeDsWebViewMessage =
  | { process: 'browserInfo'; status: number; browserInfo: CollectedBrowserInfo }
  | { process: 'on3DSVerifyCallback'; status?: string; title?: string; message?: string };

export interface ThreeDsPage {
  pageType: 'HTML' | 'HTML_HIDDEN' | 'URL';
  htmlData?: string;
  redirectUrl?: string;
  /** The reference that the device verification sends back. */
  token?: string;
}

/** The back end's answer to every payment and card save with 3-D Secure. */
export interface ThreeDsResponse {
  /** A `Status3ds` when paying; 201 for a saved card. */
  status: string | number;
  /** Only if the back end has refused the request, or failed. Then `status` doesn't say that it succeeded. */
  httpStatus?: number;
  title?: string;
  message?: string;
  saleReference?: string;
  /** Why a card was refused. */
  code?: string;
  threeDs?: ThreeDsPage;
}

/** The 3-D Secure page to load: a challenge that the customer sees, or a hidden check of the device. */
export interface ThreeDsChallenge {
  html?: string;
  url?: string;
  visible: boolean;
}

/** What an early payment is for: one purchase, by its `gpsTransactionId`, or instalments of several. */
export type PaymentSubject = Transaction['gpsTransactionId'] | typeof SEVERAL_PURCHASES;
export const SEVERAL_PURCHASES = 'several';

/** How a payment ended. Only the status `CREATED` means that it is paid. */
export interface PayNow3dsOutcome {
  /** The back end's own texts about the outcome. */
  title?: string;
  message?: string;
  status?: string;
  /** Why the payment was refused: a `PaymentFailedErrorCode`, or a code that the app doesn't know. */
  errorCode?: string;
  cantPayEarly?: boolean;
  /** The device wallet failed before anything was sent. */
  walletError?: boolean;
  /** Nobody knows whether the money was taken. */
  isUnknown?: boolean;
}

export interface EarlyPayment {
  subject: PaymentSubject;
  amount: number;
  currency: string;
  /** The purchases that the payment is for. If they are missing, it may have paid any purchase. */
  customerLedgerIds?: Transaction['customerLedgerId'][];
  /** Missing as long as the payment is under way. */
  outcome?: PayNow3dsOutcome;
}

/** The field of a request into which the vault puts the security code of the linked card. */
export const CODE_FIELD = 'cvvToken';

/** What pays: the linked card, the linked card with its security code, or the device wallet. */
export type PaymentMeans = 'card' | 'card with code' | 'wallet';

/** What a customer asks for when they press a pay button. */
export interface PaymentOrder extends Omit<EarlyPayment, 'customerLedgerIds' | 'outcome'> {
  by: PaymentMeans;
  request: PayNowRequest | PayNowMultiRequest;
  /** The shop, for analytics. Missing if several purchases are paid. */
  retailer?: string;
}

export interface EWalletDto {
  ewallet: true;
  ewalletType: 'applepay';
  /** The device wallet's answer, with its payment data parsed. */
  ewalletPaymentObj: { token: { paymentData: unknown; transactionIdentifier?: string } };
}

export interface PayNowRequest {
  customerLedgerId: Transaction['customerLedgerId'];
  /** With two decimals. */
  paymentAmount: string;
  source: PaymentSourceType | null;
  /** Only where the payment runs with 3-D Secure. */
  browserInfo?: BrowserInfo;
  eWalletDto?: EWalletDto;
}

export interface PayNowMultiRequest {
  /** With two decimals. */
  paymentAmount: string;
  customerLedgers: CustomerLedgerToPay[];
  browserInfo: BrowserInfo;
  eWalletDto?: EWalletDto;
}

export interface PayNowState {
  /** The last payment for each subject, until the customer has seen how it ended. Only one can be under way. */
  payNowPayments: Record<PaymentSubject, EarlyPayment>;
  /** The subject whose payment sheet is open. */
  payNowSheet?: PaymentSubject;
  /** The subject for which the customer has seen how its payment ended. */
  payNowTold?: PaymentSubject;
  /** The bank's page for the payment under way: a question to the customer, or a hidden check of the device. */
  payNow3dsChallenge: ThreeDsChallenge;
  /** The vault has refused the security code: nothing was sent. */
  isPayNowCodeRefused: boolean;
  /** The subject whose payment sheet opens by itself once its screen is in front. */
  payNowModalOpened?: PaymentSubject;
  /** The option that is chosen when a payment sheet opens by itself. */
  payNowOptionSelected?: PaymentOptions | PaymentOptionsMultiple;
}
