import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { contentInto, payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import { fetchRetailer, setRefreshRetailer, setRetailer } from './actions';
import type { RetailerState } from './types';

export const retailerState: RetailerState = {
  refreshRetailer: false,
};

export function addRetailerCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(setRetailer, payloadInto('retailer'))
    .addCase(fetchRetailer.start, (state, { payload }) => {
      if (state.retailer?.id !== payload.retailerId) state.retailer = null;
    })
    .addCase(fetchRetailer.success, contentInto('retailer'))
    .addCase(setRefreshRetailer, payloadInto('refreshRetailer'));
}
