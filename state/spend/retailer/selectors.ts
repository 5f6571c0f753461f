import { StoreType } from '@/shared/domain/purchase';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import type { RootState } from '@/state/rootState';

export const currentRetailerSelector = (state: RootState) => state.spendPersist.currentRetailer;

/** The record of the shop that was looked at last. */
export const lastRetailerSelector = (state: RootState) => state.spend.retailer;

/** The record of the shop that the customer buys from; undefined while only another shop's record is there. */
export function retailerSelector(state: RootState) {
  const retailer = lastRetailerSelector(state);
  return retailer?.id === currentRetailerSelector(state)?.id ? retailer : undefined;
}

export const retailerVouchersSelector = (state: RootState) => retailerSelector(state)?.vouchers;

export const retailerNameSelector = (state: RootState) => retailerSelector(state)?.companyName;

export const retailerLogoSelector = (state: RootState) =>
  retailerSelector(state)?.logos?.main || retailerSelector(state)?.companyLogo;

export const retailerHasBasketBannerSelector = (state: RootState) =>
  retailerSelector(state)?.tags?.split(',').includes('basket-banner') === true;

export const retailerBestOfferSelector = (state: RootState) => retailerSelector(state)?.bestOffer;

export const retailerRefreshRetailerSelector = (state: RootState) => state.spend.refreshRetailer;

/** Where a retailer sells. If it sells online and in store, `currentStore` decides. */
export function calculateStoreType(storeType: StoreType | undefined, currentStore: StoresEnum): StoresEnum {
  return storeType === StoreType.BOTH ? currentStore : (storeType ?? StoresEnum.ONLINE);
}

export const currentStoreTypeSelector = (state: RootState) =>
  calculateStoreType(retailerSelector(state)?.storeType, storefrontCurrentStoreSelector(state));

export const currentStoreTypeForNewEcjSelector = (state: RootState) =>
  calculateStoreType(currentRetailerSelector(state)?.storeType, storefrontCurrentStoreSelector(state));
