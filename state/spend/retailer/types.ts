import type { Retailer } from '@/shared/domain/retailerRecords';

/** The retailer of the current purchase journey. Without an id the card is unlocked for any retailer. */
export type CurrentRetailer = Partial<
  Pick<Retailer, 'id' | 'departmentId' | 'companyName' | 'storeType' | 'dynamicRewards'>
>;

export interface RetailerState {
  retailer?: Retailer | null;
  /** The retailer screen must fetch its retailer and the customer's spend again. */
  refreshRetailer: boolean;
}
