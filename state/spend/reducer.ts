import { createReducer } from '@reduxjs/toolkit';
import { format } from 'date-fns';
import { CALENDAR_DATE_FORMAT } from '@/shared/domain/calendarDates';
import { CalendarViewType } from '@/shared/domain/payment';
import { PurchaseUnlockChannel, PurchaseUnlockMethod, PurchaseUnlockType } from '@/shared/domain/purchase';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { clearAppStorage } from '@/state/app/actions';
import { contentInto, payloadInto } from '@/state/payloadInto';
import * as spend from './actions';
import { PurchaseFilter, type SpendState } from './types';

const today = format(new Date(), CALENDAR_DATE_FORMAT);

const noPayNowChallenge: Pick<SpendState, 'payNow3dsChallenge' | 'payNow3dsResult'> = {
  payNow3dsChallenge: { html: '', url: '', visible: false },
  payNow3dsResult: { title: '', message: '', status: '', challengeFinished: false },
};

const initialState: SpendState = {
  purchaseUnlockChannel: PurchaseUnlockChannel.NONE,
  purchaseUnlockType: PurchaseUnlockType.NONE,
  purchaseUnlockMethod: PurchaseUnlockMethod.NONE,
  purchaseUnlockProduct: null,
  refreshRetailer: false,
  purchaseProducts: null,
  copyPurchaseVarboCardDetails: false,
  autoBillingToggleEnabled: false,

  latestRCAAgreement: null,
  rcaAgreement: null,
  latestLoanAgreement: null,
  usLoanAgreement: null,
  loanAgreementAccepted: false,
  customerHasSignedAnyRCA: false,

  transactionSnoozeAllowed: false,
  snoozeAllowedTransactions: {},
  snoozeUnlockedModalVisible: false,

  transactionDetails: null,
  purchasesFilter: PurchaseFilter.ALL,
  transactionHistoryPage: 1,
  purchaseChallenges: [],
  declinedTransactions: [],
  forceCloseModals: false,
  purchaseDefaultSettingOrigin: null,

  isLoadingPayNow: false,
  ...noPayNowChallenge,
  payNowModalOpened: false,
  payNowLatestAmount: 0,

  calendarViewType: CalendarViewType.ALL,
  allViewSelectedDate: today,
  dailyViewSelectedDate: today,
  weeklyViewSelectedDate: today,
  monthlyViewSelectedDate: today,
  visibleMonth: today,
  selectedPeriodStartDate: today,
  selectedPeriodEndDate: today,
  customPeriodSelected: false,
  calendarOpen: false,
};

export const spendReducer = createReducer(initialState, (builder) => {
  builder
    // The unlock that is being prepared, and its answers
    .addCase(spend.setPurchaseUnlockChannel, payloadInto('purchaseUnlockChannel'))
    .addCase(spend.setPurchaseUnlockType, payloadInto('purchaseUnlockType'))
    .addCase(spend.setPurchaseUnlockMethod, payloadInto('purchaseUnlockMethod'))
    .addCase(spend.setPurchaseUnlockProduct, payloadInto('purchaseUnlockProduct'))
    .addCase(spend.clearPurchaseUnlockProduct, (state) => {
      state.purchaseUnlockProduct = null;
    })
    .addCase(spend.setRetailer, payloadInto('retailer'))
    .addCase(spend.fetchRetailer.success, contentInto('retailer'))
    .addCase(spend.setRefreshRetailer, payloadInto('refreshRetailer'))
    .addCase(spend.fetchPurchaseProducts.success, (state, { payload }) => {
      if (payload) state.purchaseProducts = payload.products;
    })
    .addCase(spend.postUnlockRetailer.success, contentInto('unlockRetailPurchase'))
    .addCase(spend.postUnlockVarboAnywhere.success, contentInto('unlockVarboAnywhere'))
    .addCase(spend.postUnlockRetailer.error, storeUnlockError)
    .addCase(spend.postUnlockVarboAnywhere.error, storeUnlockError)
    .addCase(spend.clearUnlockStoreData, (state) => {
      state.unlockRetailPurchase = {};
      state.unlockVarboAnywhere = {};
      delete state.unlockError;
    })
    .addCase(spend.setCopyPurchaseVarboCardDetails, payloadInto('copyPurchaseVarboCardDetails'))
    .addCase(spend.setAutoBillingToggleEnabled, payloadInto('autoBillingToggleEnabled'))

    // Agreements
    .addCase(spend.fetchHasSignedAnyRca.success, (state, { payload }) => {
      if (payload) state.customerHasSignedAnyRCA = payload.signed;
    })
    .addCase(spend.sendCustomerSignatureDetails.success, (state) => {
      state.customerHasSignedAnyRCA = true;
    })
    // A document that is being fetched is not the one that was shown before.
    .addCase(spend.fetchRCAAgreement.start, (state) => {
      state.rcaAgreement = null;
    })
    .addCase(spend.fetchAgreement.start, (state) => {
      state.rcaAgreement = null;
    })
    .addCase(spend.fetchUSLoanAgreement.start, (state) => {
      state.usLoanAgreement = null;
    })
    .addCase(spend.fetchRCAAgreement.success, contentInto('rcaAgreement'))
    .addCase(spend.fetchAgreement.success, contentInto('rcaAgreement'))
    .addCase(spend.fetchLatestRCAAgreementVersion.success, contentInto('latestRCAAgreement'))
    .addCase(spend.fetchUSLoanAgreement.success, contentInto('usLoanAgreement'))
    .addCase(spend.fetchLatestLoanAgreementVersion.success, contentInto('latestLoanAgreement'))
    .addCase(spend.setLoanAgreementAccepted, payloadInto('loanAgreementAccepted'))

    // Snooze
    .addCase(spend.fetchPriorSnoozeConfig.success, contentInto('snoozePriorConfig'))
    .addCase(spend.fetchTransactionSnoozeAllowed.success, payloadInto('transactionSnoozeAllowed'))
    .addCase(spend.fetchTransactionSnoozeAllowed.error, (state) => {
      state.transactionSnoozeAllowed = false;
    })
    .addCase(spend.setSnoozeAllowedTransactions, payloadInto('snoozeAllowedTransactions'))
    .addCase(spend.fetchSnoozeAllowedMultipleTransactions.success, (state, { payload }) => {
      if (!payload?.purchases) return;
      state.snoozeAllowedTransactions = Object.fromEntries(
        payload.purchases.map(({ purchaseId, snoozeAllowed }) => [purchaseId, snoozeAllowed]),
      );
    })
    .addCase(spend.setSnoozeUnlockedModalVisible, payloadInto('snoozeUnlockedModalVisible'))

    // Purchases, their details, declines and statements
    .addCase(spend.fetchTransactionDetails.success, payloadInto('transactionDetails'))
    .addCase(spend.clearTransactionDetails, (state) => {
      state.transactionDetails = null;
    })
    .addCase(spend.setPurchasesFilter, (state, { payload }) => {
      if (state.purchasesFilter === payload) return;
      state.purchasesFilter = payload;
      state.transactionHistoryPage = 1;
    })
    .addCase(spend.setTransactionHistoryPage, payloadInto('transactionHistoryPage'))
    .addCase(spend.fetchPendingPurchaseChallenges.success, payloadInto('purchaseChallenges'))
    .addCase(spend.fetchDeclines.success, payloadInto('declinedTransactions'))
    .addCase(spend.fetchAnnualStatements.success, (state, { payload }) => {
      state.annualStatements = [...payload].sort((a, b) => b.startDate.localeCompare(a.startDate));
    })
    .addCase(spend.setForceCloseModals, payloadInto('forceCloseModals'))
    .addCase(spend.setPurchaseDefaultSettingOrigin, payloadInto('purchaseDefaultSettingOrigin'))

    // Pay now
    .addCase(spend.setPayNowLoading, payloadInto('isLoadingPayNow'))
    .addCase(spend.setPayNow3dsChallenge, payloadInto('payNow3dsChallenge'))
    .addCase(spend.setPayNow3dsChallengeResult, (state, { payload }) => {
      state.payNow3dsResult = { ...payload, challengeFinished: true };
    })
    .addCase(spend.setClearPayNowChallenge, (state) => {
      Object.assign(state, noPayNowChallenge);
    })
    .addCase(spend.setPayNowModalOpened, payloadInto('payNowModalOpened'))
    .addCase(spend.setPayNowOptionSelected, payloadInto('payNowOptionSelected'))
    .addCase(spend.setPayNowLatestAmount, payloadInto('payNowLatestAmount'))

    // Calendar of upcoming payments
    .addCase(spend.setCalendarViewType, payloadInto('calendarViewType'))
    .addCase(spend.setAllViewDate, payloadInto('allViewSelectedDate'))
    .addCase(spend.setDailyViewDate, payloadInto('dailyViewSelectedDate'))
    .addCase(spend.setWeeklyViewDate, payloadInto('weeklyViewSelectedDate'))
    .addCase(spend.setMonthlyViewDate, payloadInto('monthlyViewSelectedDate'))
    .addCase(spend.setVisibleMonth, payloadInto('visibleMonth'))
    .addCase(spend.setSelectedPeriodStartDate, payloadInto('selectedPeriodStartDate'))
    .addCase(spend.setSelectedPeriodEndDate, payloadInto('selectedPeriodEndDate'))
    .addCase(spend.setCustomPeriodSelected, payloadInto('customPeriodSelected'))
    .addCase(spend.setCalendarOpen, payloadInto('calendarOpen'))

    .addCase(clearAppStorage, () => initialState);
});

function storeUnlockError(state: SpendState, { payload }: { payload?: ApiErrorPayload }) {
  if (payload) state.unlockError = payload.errorCode;
}
