import type { Transaction } from '@/shared/domain/customerRecords';
import type { CustomerLedgerToPay } from '@/shared/domain/instalments';
import type { PaymentOptions, PaymentOptionsMultiple, PaymentSourceType } from '@/shared/domain/payment';

/** What the browser-information page finds out. */
export interface CollectedBrowserInfo {
  ScreenWidth: number | '';
  ScreenHeight: number | '';
  ColorDepth: number | '';
  UserAgent: string;
  /** Minutes of UTC minus local time. */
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

/** What the app's web views post while a card is authenticated. */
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
  title?: string;
  message?: string;
  saleReference?: string;
  /** Why a card was rejected. */
  code?: string;
  threeDs?: ThreeDsPage;
}

/** The 3-D Secure page to load: a challenge that the customer sees, or a hidden check of the device. */
export interface ThreeDsChallenge {
  html?: string;
  url?: string;
  visible: boolean;
}

/** How a payment with a challenge ended. */
export interface PayNow3dsOutcome {
  title?: string;
  message?: string;
  status?: string;
}

export interface PayNow3dsResult extends PayNow3dsOutcome {
  challengeFinished: boolean;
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

/** What the request map keeps of a payment with 3-D Secure. */
export interface PayNow3dsAdditionalData extends Record<string, unknown> {
  displayTitle?: string;
  displayMessage?: string;
  status3ds?: string | number;
}

export interface PayNow3dsSuccess extends ThreeDsResponse {
  additionalData: PayNow3dsAdditionalData;
}

export interface PayNowState {
  isLoadingPayNow: boolean;
  payNow3dsChallenge: ThreeDsChallenge;
  payNow3dsResult: PayNow3dsResult;
  /** The pay-now sheet opens again once a card has been added. */
  payNowModalOpened: boolean;
  /** Chosen before the customer left to add a card. */
  payNowOptionSelected?: PaymentOptions | PaymentOptionsMultiple;
  payNowLatestAmount: number;
}
