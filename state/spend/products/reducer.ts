import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { clearPurchaseUnlockProduct, fetchPurchaseProducts, setPurchaseUnlockProduct } from './actions';
import { findOffer } from './selectors';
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
      if (!payload) return;
      const { products } = payload;
      state.purchaseProducts = products;
      const chosen = state.purchaseUnlockProduct;
      if (!products || !chosen) return;
      // The chosen product stays chosen, on the terms that have just been fetched.
      state.purchaseUnlockProduct = findOffer([...products.debits, ...products.loans], chosen.code) ?? chosen;
    });
}
