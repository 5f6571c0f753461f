import { StoreType } from '@/shared/domain/purchase';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import type { RootState } from '@/state/rootState';

export const retailerSelector = (state: RootState) => state.spend.retailer;

export const retailerVouchersSelector = (state: RootState) => state.spend.retailer?.vouchers;

export const retailerNameSelector = (state: RootState) => state.spend.retailer?.companyName;

export const retailerLogoSelector = (state: RootState) =>
  state.spend.retailer?.logos?.main || state.spend.retailer?.companyLogo;

export const retailerHasBasketBannerSelector = (state: RootState) =>
  state.spend.retailer?.tags?.split(',').includes('basket-banner') === true;

export const retailerBestOfferSelector = (state: RootState) => state.spend.retailer?.bestOffer;

export const retailerRefreshRetailerSelector = (state: RootState) => state.spend.refreshRetailer;

export const currentRetailerSelector = (state: RootState) => state.spendPersist.currentRetailer;

/** The fetched record of the shop that the customer buys from. That of another shop says nothing about it. */
export function fetchedCurrentRetailerSelector(state: RootState) {
  const retailer = retailerSelector(state);
  return retailer?.id === currentRetailerSelector(state)?.id ? retailer : undefined;
}

/** A retailer that sells both ways is used as the storefront's tab says. */
export function calculateStoreType(storeType: StoreType | undefined, currentStore: StoresEnum): StoresEnum {
  return storeType === StoreType.BOTH ? currentStore : (storeType ?? StoresEnum.ONLINE);
}

export const currentStoreTypeSelector = (state: RootState) =>
  calculateStoreType(retailerSelector(state)?.storeType, storefrontCurrentStoreSelector(state));

export const currentStoreTypeForNewEcjSelector = (state: RootState) =>
  calculateStoreType(currentRetailerSelector(state)?.storeType, storefrontCurrentStoreSelector(state));
