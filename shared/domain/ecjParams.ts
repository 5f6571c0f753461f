import type { StoreType } from './purchase';
import type { Retailer } from './retailerRecords';

/** What the purchase screens are told about the shop that the customer tapped, or about Varbo Anywhere. */
export interface ECJParams {
  /** Missing for Varbo Anywhere. */
  retailerId?: number;
  departmentId?: number;
  isVarboAnywhere?: boolean;
  /** The storefront tab that the customer comes from. */
  storefront?: Exclude<StoreType, 'both'>;
  retailerLogo?: string;
  retailerName?: string;
  dynamicRewards?: Retailer['dynamicRewards'];
  retailerStoreType?: StoreType;
  /** The shop has a voucher. */
  voucher?: boolean;
  /** The customer comes back from the credit agreement. */
  fromRCA?: boolean;
  /** The customer's rewards are spent on this purchase. Known once the customer has chosen how to pay. */
  rewardsEnabled?: boolean;
}

/** What the screen that enables the card is given. */
export interface EnableCardRouteParams extends ECJParams {
  /** The customer has just chosen how to pay. Missing where the card is enabled already. */
  fromPurchaseSelection?: boolean;
}

/** Picks from a shop's record what the purchase screens are told. */
export const toECJParams = (retailer: Retailer): ECJParams => ({
  retailerId: retailer.id,
  departmentId: retailer.departmentId,
  retailerLogo: retailer.logos?.main,
  retailerName: retailer.companyName,
  dynamicRewards: retailer.dynamicRewards,
  retailerStoreType: retailer.storeType,
  voucher: Boolean(retailer.voucher?.value || retailer.vouchers?.length),
});
