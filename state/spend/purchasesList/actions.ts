import { createAction } from '@reduxjs/toolkit';
import { createApiAction } from '@/shared/store/apiAction';
import type { DeclinedPurchase, PurchaseFilter } from './types';

export const setTransactionHistoryPage = createAction<number>('@SPEND/SET_TRANSACTION_HISTORY_PAGE');

export const setPurchasesFilter = createAction<PurchaseFilter>('@SPEND/SET_PURCHASES_FILTER');

export const setPurchasesBannerDeleted = createAction<boolean>('@SPEND/SET_PURCHASES_BANNER_DELETED');

export const fetchDeclines = createApiAction<void, DeclinedPurchase[]>('@SPEND/FETCH_DECLINES');
