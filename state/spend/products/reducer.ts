import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { clearPurchaseUnlockProduct, fetchPurchaseProducts, setPurchaseUnlockProduct } from './actions';
import type { ProductsState } from './types';

export const productsState: ProductsState = {
  purchaseUnlockProduct: null,
  purchaseProducts: null,
};

export function addProductsCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(setPurchaseUnlockProduct, payloadInto('purchaseUnlockProduct'))
    .addCase(clearPurchaseUnlockProduct, (state) => {
      state.purchaseUnlockProduct = null;
    })
    .addCase(fetchPurchaseProducts.start, (state, { payload }) => {
      if (state.purchaseProductsRetailerId === payload?.retailerId) return;
      Object.assign(state, productsState, { purchaseProductsRetailerId: payload?.retailerId });
    })
    .addCase(fetchPurchaseProducts.success, (state, { payload }) => {
      if (payload) state.purchaseProducts = payload.products;
    });
}
