import { StoreType } from '@/shared/domain/purchase';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import type { RootState } from '@/state/rootState';

export const retailerSelector = (state: RootState) => state.spend.retailer;

export const retailerVouchersSelector = (state: RootState) => state.spend.retailer?.vouchers;

export const retailerNameSelector = (state: RootState) => state.spend.retailer?.companyName;

export const retailerLogoSelector = (state: RootState) =>
  state.spend.retailer?.logos?.main || state.spend.retailer?.companyLogo;

export const retailerBestOfferSelector = (state: RootState) => state.spend.retailer?.bestOffer;

export const retailerRefreshRetailerSelector = (state: RootState) => state.spend.refreshRetailer;

export const currentRetailerSelector = (state: RootState) => state.spendPersist.currentRetailer;

/** A retailer that sells both ways is used as the storefront's tab says. */
function storeOf(retailer: { storeType?: StoreType } | null | undefined, tab: StoresEnum): StoresEnum {
  if (retailer?.storeType === StoreType.BOTH) return tab;
  return retailer?.storeType ?? StoresEnum.ONLINE;
}

export const currentStoreTypeSelector = (state: RootState) =>
  storeOf(retailerSelector(state), storefrontCurrentStoreSelector(state));

export const currentStoreTypeForNewEcjSelector = (state: RootState) =>
  storeOf(currentRetailerSelector(state), storefrontCurrentStoreSelector(state));
