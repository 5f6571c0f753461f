import { createAction } from '@reduxjs/toolkit';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { createApiAction } from '@/shared/store/apiAction';
import type { PurchaseProduct, PurchaseProducts } from './types';

export const setPurchaseUnlockProduct = createAction<PurchaseProduct | null>(
  '@SPEND/SET_PURCHASE_UNLOCK_PRODUCT',
);

export const clearPurchaseUnlockProduct = createAction('@SPEND/CLEAR_PURCHASE_UNLOCK_PRODUCT');

/** Fetches the ways to pay at a shop or, without a `retailerId`, those for buying anywhere. */
export const fetchPurchaseProducts = createApiAction<
  { retailerId?: Retailer['id'] } | undefined,
  { products?: PurchaseProducts } | undefined
>('@SPEND/FETCH_PURCHASE_PRODUCTS');
