import { createReducer } from '@reduxjs/toolkit';
import { addAgreementsCases, agreementsState } from './agreements/reducer';
import { addApprovalsCases, approvalsState } from './approvals/reducer';
import { addCalendarCases, calendarState } from './calendar/reducer';
import { addPayNowCases, payNowState } from './payNow/reducer';
import { addProductsCases, productsState } from './products/reducer';
import { addPurchaseDetailsCases, purchaseDetailsState } from './purchaseDetails/reducer';
import { addPurchasesListCases, purchasesListState } from './purchasesList/reducer';
import { addRetailerCases, retailerState } from './retailer/reducer';
import { addSnoozeCases, snoozeState } from './snooze/reducer';
import { addStatementsCases, statementsState } from './statements/reducer';
import type { SpendState } from './types';
import { addUnlockCases, unlockState } from './unlock/reducer';

const initialState: SpendState = {
  ...unlockState,
  ...productsState,
  ...retailerState,
  ...agreementsState,
  ...snoozeState,
  ...purchaseDetailsState,
  ...purchasesListState,
  ...approvalsState,
  ...statementsState,
  ...payNowState,
  ...calendarState,
};

/** One slice for several subjects, such as unlock and snooze. The cases of each stand in its own folder. */
export const spendReducer = createReducer(initialState, (builder) => {
  addUnlockCases(builder);
  addProductsCases(builder);
  addRetailerCases(builder);
  addAgreementsCases(builder);
  addSnoozeCases(builder);
  addPurchaseDetailsCases(builder);
  addPurchasesListCases(builder);
  addApprovalsCases(builder);
  addStatementsCases(builder);
  addPayNowCases(builder);
  addCalendarCases(builder);
});
