import type {
  ProductCode,
  PurchaseUnlockChannel,
  PurchaseUnlockMethod,
  PurchaseUnlockType,
} from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { RouteName } from '@/shared/navigation/routeNames';
import type { AgreementSignature } from '../agreements/types';

interface UnlockRequest {
  /** The customer's rewards are spent on this purchase. */
  rewardEnabled: boolean;
  /** A random text, new for each attempt. */
  reference: string;
  varboNow: boolean;
  purchaseUnlockChannel: PurchaseUnlockChannel;
  loanProductCode?: ProductCode;
  signatures: AgreementSignature[];
}

export interface RetailerUnlockRequest extends UnlockRequest {
  retailerId: Retailer['id'];
  departmentId?: Retailer['departmentId'];
  retailerName: string;
}

export interface AnywhereUnlockRequest extends UnlockRequest {
  unlockAnywhere: true;
  unlockType: PurchaseUnlockChannel;
}

export type PurchaseUnlockRequest = RetailerUnlockRequest | AnywhereUnlockRequest;

/** What the app itself needs to know about an unlock. It isn't sent to the back end. */
export interface UnlockOrigin {
  /** From the newer purchase flow. If the customer leaves the app to pay, the spend is fetched when they come back. */
  isNewECJ?: boolean;
}

export interface PurchaseUnlockResult {
  /** The retailer's page to open after an online unlock. */
  redirectUrl?: string;
}

export interface UnlockState {
  purchaseUnlockChannel: PurchaseUnlockChannel;
  purchaseUnlockType: PurchaseUnlockType;
  purchaseUnlockMethod: PurchaseUnlockMethod;
  unlockRetailPurchase?: PurchaseUnlockResult;
  /** The shop that `unlockRetailPurchase` is for. */
  unlockRetailerId?: Retailer['id'];
  unlockVarboAnywhere?: PurchaseUnlockResult;
  /** The back end's code of the last failed unlock. */
  unlockError?: string;
  /** The card's number is being copied for the shop's checkout. Meanwhile the card can't be enabled again. */
  copyPurchaseVarboCardDetails: boolean;
  autoBillingToggleEnabled: boolean;
  /** Another screen asks the card settings screen to close its sheet. */
  forceCloseModals: boolean;
  /** The route from which the default way to pay is being set. */
  purchaseDefaultSettingOrigin: RouteName | null;
}
