import { createReducer, isAnyOf, original } from '@reduxjs/toolkit';
import { postOpenBankingCallback, postOpenBankingToken } from '@/state/openBanking/actions';
import { contentInto, payloadInto } from '@/state/payloadInto';
import {
  clearDebitCardDetails,
  clearHelpCenterSearch,
  deactivateAccount,
  fetchCustomerDetails,
  fetchCustomerPlan,
  fetchCustomerSpend,
  fetchDebitCardDetails,
  fetchDebitCardRelinkRequired,
  fetchLimitBuilderInfo,
  fetchReferredFriends,
  fetchRegenerateCard,
  fetchSetCustomerTags,
  fetchTransactionDetail,
  fetchTransactionHistory,
  fetchUnmatchedRefunds,
  fetchUpcomingTransaction,
  fetchVirtualCard,
  postVerifyToken,
  resetStorefront,
  searchHelpCenter,
  setBoostEnabled,
  setCustomerSpendUnlock,
  setIdvRequired,
  setLinkNewCardDrawerDismissed,
  setRetailerFilters,
  setRetailerRewards,
  setSavedDetails,
  setSelectedVideo,
  setStorefrontStore,
  setVarboAnywhereRewards,
  updateRetailerFilterLabels,
} from './actions';
import { forgetOtherList, listOf, withHistoryPage } from './purchaseHistory';
import { type CustomerState, type HistoryList, LegacyRetailerFiltersEnum, StoresEnum } from './types';

const initialState: CustomerState = {
  debitCardRelinkRequired: false,
  linkNewCardDrawerDismissed: false,
  historyRequests: {},
  referredFriends: { data: [], pageInfo: { hasMore: null, currentPage: null, limit: 0, totalPages: 0 } },
  retailerRewardsActive: false,
  varboAnywhereRewardsActive: false,
  storefrontStore: StoresEnum.ONLINE,
  retailerFilters: [
    { value: LegacyRetailerFiltersEnum.VOUCHER_CODES, checked: false },
    { value: LegacyRetailerFiltersEnum.HIGH_REWARDS, checked: false },
    { value: LegacyRetailerFiltersEnum.LOW_FEES, checked: false },
  ],
  selectedVideo: null,
  helpCenterSearchResult: [],
};

export const customerReducer = createReducer(initialState, (builder) => {
  builder
    // What the customer may spend, and on which terms
    .addCase(fetchCustomerSpend.start, (state, { payload }) => {
      if (state.customerSpendRetailerId === payload?.retailerId) return;
      state.customerSpendRetailerId = payload?.retailerId;
      // Fees and unlock are the previous shop's. The hash is removed as well: otherwise an answer that equals the last
      // one wouldn't be stored, and both would stay missing.
      if (state.customerSpend) {
        Object.assign(state.customerSpend, { fees: null, unlock: null, responseHash: undefined });
      }
    })
    .addCase(fetchCustomerSpend.success, contentInto('customerSpend'))
    .addCase(setCustomerSpendUnlock, ({ customerSpend }, { payload }) => {
      if (customerSpend) customerSpend.unlock = payload;
    })
    .addCase(setBoostEnabled, ({ customerSpend }, { payload }) => {
      if (customerSpend) customerSpend.boostEnabled = payload;
    })
    .addCase(fetchCustomerPlan.success, contentInto('customerPlan'))
    .addCase(setIdvRequired, ({ customerPlan }, { payload }) => {
      if (customerPlan) customerPlan.idvRequired = payload;
    })
    .addCase(setRetailerRewards, payloadInto('retailerRewardsActive'))
    .addCase(setVarboAnywhereRewards, payloadInto('varboAnywhereRewardsActive'))
    .addCase(fetchLimitBuilderInfo.success, payloadInto('limitBuilder'))

    // Profile
    .addCase(fetchCustomerDetails.success, contentInto('customerDetails'))
    .addCase(setSavedDetails, ({ customerDetails }, { payload: { address, ...texts } }) => {
      if (!customerDetails) return;
      Object.assign(customerDetails, texts);
      // Saved addresses have the country in another form than the profile. As nobody can change it, the old one stays.
      if (address) customerDetails.address = [{ ...address, country: customerDetails.address?.[0]?.country }];
    })
    .addCase(fetchSetCustomerTags.success, ({ customerDetails }, { payload }) => {
      if (customerDetails) customerDetails.tags = payload;
    })
    .addCase(postVerifyToken.success, ({ customerDetails }) => {
      if (customerDetails) customerDetails.emailVerificationRequired = false;
    })
    .addCase(deactivateAccount.error, (state, { payload }) => {
      state.mayBeClosed = payload?.additionalData?.mayBeClosed === true;
    })
    .addCase(fetchReferredFriends.success, ({ referredFriends }, { payload }) => {
      if (!payload) return;
      const { data = [], pageInfo } = payload;
      const { hasMore, currentPage } = pageInfo;
      const heldPage = referredFriends.pageInfo.currentPage;
      // The screen starts at the first page again each time it opens.
      const startsOver = heldPage === null || currentPage <= heldPage;
      referredFriends.data = startsOver ? data : [...referredFriends.data, ...data];
      Object.assign(referredFriends.pageInfo, { hasMore, currentPage });
    })

    // Cards
    .addCase(fetchVirtualCard.success, contentInto('virtualCard'))
    .addCase(fetchRegenerateCard.success, contentInto('regenerateCard'))
    .addCase(fetchDebitCardDetails.success, payloadInto('debitCard'))
    .addCase(clearDebitCardDetails, (state) => {
      delete state.debitCard;
    })
    .addCase(fetchDebitCardRelinkRequired.success, (state, { payload }) => {
      state.debitCardRelinkRequired = payload?.enrolled !== true;
    })
    .addCase(fetchDebitCardRelinkRequired.error, (state) => {
      state.debitCardRelinkRequired = true;
    })
    .addCase(setLinkNewCardDrawerDismissed, (state, { payload }) => {
      state.linkNewCardDrawerDismissed = payload.isDismissed;
    })

    // Purchases and refunds
    .addCase(fetchTransactionHistory.start, (state, { payload }) => {
      forgetOtherList(state, payload);
      state.historyRequests[listOf(payload)] = 'loading';
    })
    .addCase(fetchTransactionHistory.success, (state, { payload }) => {
      const { data } = payload;
      if (data) Object.assign(state, withHistoryPage(original(state) ?? state, { ...payload, data }));
      delete state.historyRequests[listOf(payload)];
    })
    .addCase(fetchTransactionHistory.error, (state, { payload }) => {
      const list = payload?.additionalData?.list as HistoryList | undefined;
      if (list) state.historyRequests[list] = 'failed';
    })
    .addCase(fetchTransactionDetail.success, contentInto('transactionDetail'))
    .addCase(fetchUpcomingTransaction.success, payloadInto('upcomingTransactions'))
    .addCase(fetchUnmatchedRefunds.success, payloadInto('unmatchedRefunds'))

    // Storefront
    .addCase(setStorefrontStore, payloadInto('storefrontStore'))
    .addCase(resetStorefront, payloadInto('resetStorefront'))
    .addCase(setRetailerFilters, payloadInto('retailerFilters'))
    .addCase(updateRetailerFilterLabels, ({ retailerFilters }, { payload }) => {
      for (const filter of retailerFilters) {
        if (filter.value === payload) filter.checked = false;
      }
    })

    // Help
    .addCase(searchHelpCenter.start, (state) => {
      state.helpCenterSearchResult = [];
    })
    .addCase(searchHelpCenter.success, payloadInto('helpCenterSearchResult'))
    .addCase(clearHelpCenterSearch, (state) => {
      state.helpCenterSearchResult = [];
    })
    .addCase(setSelectedVideo, payloadInto('selectedVideo'))

    // A bank account is linked, in the US or in the UK
    .addMatcher(
      isAnyOf(postOpenBankingToken.success, postOpenBankingCallback.success),
      ({ customerDetails }) => {
        if (customerDetails) customerDetails.openBankingConnected = true;
      },
    );
});
