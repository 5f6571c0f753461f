import { createAction } from '@reduxjs/toolkit';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { createApiAction } from '@/shared/store/apiAction';
import type { CurrentRetailer } from './types';

export const fetchRetailer = createApiAction<
  { retailerId: Retailer['id']; departmentId?: Retailer['departmentId'] },
  Retailer | undefined
>('@SPEND/FETCH_RETAILER');

export const setRetailer = createAction<Retailer | null>('@SPEND/SET_RETAILER');

export const setCurrentRetailer = createAction<CurrentRetailer>('@SPEND/SET_CURRENT_RETAILER');

export const setRefreshRetailer = createAction<boolean>('@SPEND/SET_REFRESH_RETAILER');
