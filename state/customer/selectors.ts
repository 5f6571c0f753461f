import { createSelector } from '@reduxjs/toolkit';
import { ddWarn } from '@/services/logging';
import { COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY, type Currency } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import {
  mapPurchaseUnlockMethodToPurchaseType,
  PurchaseType,
  type PurchaseUnlockChannel,
  type PurchaseUnlockMethod,
} from '@/shared/domain/purchase';
import { transformCardNumberForIntercom } from '@/shared/domain/text';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import type { RootState } from '@/state/rootState';
import { getSelectedRetailerFiltersParams } from '@/state/spend/retailerFilterParams';
import {
  NON_AFFILIATE_REWARDS_PERCENTAGE_FALLBACK_RATE,
  REWARDS_PERCENTAGE_FALLBACK_RATE,
} from '@/state/spend/rewardRates';
import {
  customerHasOpenTransactionsSelector,
  customerLastClosedPurchaseSelector,
  customerLastOpenPurchaseSelector,
  customerNextTransactionPaymentSelector,
} from './purchaseSelectors';
import { OUTSTANDING_TASK } from './types';

/** For a plan without a product: the fee in the customer's currency, the down payment in percent. */
const DEFAULT_PURCHASE_FEE = 2.5;
const DEFAULT_DOWN_PAYMENT = 25;

const NO_TAGS: string[] = [];

// What may be spent

export const customerSpendSelector = (state: RootState) => state.customer.customerSpend;
/** The shop that `customerSpend` was last fetched for; none if it was fetched for buying anywhere. */
export const customerSpendRetailerIdSelector = (state: RootState) => state.customer.customerSpendRetailerId;
export const customerSpendResponseHashSelector = (state: RootState) =>
  state.customer.customerSpend?.responseHash;
export const activePurchaseUnlockSelector = (state: RootState) =>
  state.customer.customerSpend?.activePurchaseUnlock;
export const customerHasLinkedCardSelector = (state: RootState) =>
  state.customer.customerSpend?.hasActivePaymentCard;
export const varboNowAvailableSelector = (state: RootState) =>
  state.customer.customerSpend?.varboNowAvailable;
export const isCardDelinkedDueToStolenOrBlacklistedSelector = (state: RootState) =>
  state.customer.customerSpend?.isCardDelinkedDueToStolenOrBlacklisted;
export const customerAvailableToSpendSelector = (state: RootState) =>
  state.customer.customerSpend?.availableToSpend;
export const customerShowAvailableToSpendOnStorefrontSelector = (state: RootState) =>
  state.customer.customerSpend?.showAvailableToSpendOnStorefront;
/** The currency of the customer's spend record or, until that is known, the usual one in their country. */
export const customerCurrencySelector = (state: RootState): Currency =>
  state.customer.customerSpend?.currency ??
  COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY[appSafeCountrySelector(state)];
export const customerInStoreAvailableSelector = (state: RootState) =>
  state.customer.customerSpend?.inStoreAvailable;
export const customerUnlockCurrentlyActiveSelector = (state: RootState) =>
  state.customer.customerSpend?.unlock;
export const customerIgnoreTransactionFeeSelector = (state: RootState) =>
  state.customer.customerSpend?.ignoreTransactionFee;
export const customerSpendIdvRequiredSelector = (state: RootState) =>
  state.customer.customerSpend?.idvRequired;

/** The ways to pay in one list of the spend record, such as "allowed". Without any lists, its other fields decide. */
export const customerAvailablePurchaseTypesSelector = createSelector(
  [customerSpendSelector, (_: RootState, listName: string) => listName],
  (spend, listName): PurchaseType[] => {
    if (!spend) return [];
    if (spend.purchaseTypes) return (spend.purchaseTypes[listName] ?? []).map(({ type }) => type);
    return [
      ...(spend.varboNowAvailable ? [PurchaseType.PAY_IN_1] : []),
      ...((spend.availableToSpend ?? 0) > 0 ? [PurchaseType.PAY_IN_4] : []),
    ];
  },
);

export function calculateTransactionFee(
  fees: CustomerSpend['fees'],
  purchaseType: PurchaseType | null,
  channel: PurchaseUnlockChannel,
): number {
  const fee = fees?.find(
    (each) => each.applicable && each.purchaseType === purchaseType && each.purchaseUnlockChannel === channel,
  );
  return fee?.amount ?? 0;
}

/** The fee of a purchase. Channel and method default to those of the unlock being prepared. */
export const generateTransactionFeeSelector =
  ({
    purchaseUnlockChannel,
    purchaseUnlockMethod,
  }: {
    purchaseUnlockChannel?: PurchaseUnlockChannel;
    purchaseUnlockMethod?: PurchaseUnlockMethod;
  } = {}) =>
  ({ customer, spend }: RootState): number =>
    calculateTransactionFee(
      customer.customerSpend?.fees,
      mapPurchaseUnlockMethodToPurchaseType(purchaseUnlockMethod ?? spend.purchaseUnlockMethod),
      purchaseUnlockChannel ?? spend.purchaseUnlockChannel,
    );

// Rewards

export function customerRewardsEnabledSelector(state: RootState): boolean {
  const unlock = state.customer.customerSpend?.unlock;
  return Boolean(unlock?.currentlyActive && unlock.withRewards);
}
export const customerRewardsPercentageEarnRateSelector = (state: RootState) =>
  state.customer.customerSpend?.rewardsPercentageEarnRate ?? REWARDS_PERCENTAGE_FALLBACK_RATE;
export const nonAffiliateRewardEarnRate = (state: RootState) =>
  state.customer.customerSpend?.rewardsEarnRate?.rewardsPercentEarnRateNonAffiliate ??
  NON_AFFILIATE_REWARDS_PERCENTAGE_FALLBACK_RATE;
export const onlineAffiliateRewardsEarnRate = (state: RootState) =>
  state.customer.customerSpend?.rewardsEarnRate?.rewardsPercentEarnRateAffiliateOnline ??
  REWARDS_PERCENTAGE_FALLBACK_RATE;
export const instoreAffiliateRewardsEarnRate = (state: RootState) =>
  state.customer.customerSpend?.rewardsEarnRate?.rewardsPercentEarnRateAffiliateInStore ??
  REWARDS_PERCENTAGE_FALLBACK_RATE;
export const customerVarboAnywhereRewardsActiveSelector = (state: RootState) =>
  state.customer.varboAnywhereRewardsActive;
export const customerRetailerRewardsSelector = (state: RootState) => state.customer.retailerRewardsActive;
export const customerRewardsSelector = (state: RootState) => state.customer.customerPlan?.rewards;
export const customerRewardsTotalConvertedSelector = (state: RootState) =>
  state.customer.customerPlan?.rewards?.totalConverted;
export const currentRewardsAmountSelector = (state: RootState) =>
  customerRewardsTotalConvertedSelector(state) ?? 0;

// Cards and refunds

export const customerVirtualCardSelector = (state: RootState) => state.customer.virtualCard;
export const customerDebitCardSelector = (state: RootState) => state.customer.debitCard;
export const customerDebitCardRelinkRequiredSelector = (state: RootState) =>
  state.customer.debitCardRelinkRequired;
export const linkNewCardDrawerDismissedSelector = (state: RootState) =>
  state.customer.linkNewCardDrawerDismissed;
/** Whether the customer is still to be asked for a new debit card, because theirs is stolen or blocked. */
export const newDebitCardDueSelector = (state: RootState) =>
  isCardDelinkedDueToStolenOrBlacklistedSelector(state) === true &&
  !linkNewCardDrawerDismissedSelector(state);
export const customerUnmatchedRefundsSelector = (state: RootState) => state.customer.unmatchedRefunds;

// Storefront, help and referrals

export const storefrontCurrentStoreSelector = (state: RootState) => state.customer.storefrontStore;
export const resetStorefrontSelector = (state: RootState) => state.customer.resetStorefront;
export const retailerFiltersSelector = (state: RootState) => state.customer.retailerFilters;
export const retailerSelectedFiltersSelector = createSelector([retailerFiltersSelector], (filters) => ({
  selectedFilters: filters.filter(({ checked }) => checked),
  selectedParams: getSelectedRetailerFiltersParams(filters),
}));
export const selectedVideoSelector = (state: RootState) => state.customer.selectedVideo;
export const helpCenterSearchResultSelector = (state: RootState) => state.customer.helpCenterSearchResult;
export const customerMayBeClosedSelector = (state: RootState) => state.customer.mayBeClosed ?? false;
export const referredFriendsSelector = (state: RootState) => state.customer.referredFriends;

// Plan

export const customerPlanSelector = (state: RootState) => state.customer.customerPlan;
export const customerIdvRequiredSelector = (state: RootState) => state.customer.customerPlan?.idvRequired;
export const customerFirstInstalmentFractionSelector = (state: RootState) =>
  state.customer.customerPlan?.firstInstalmentFraction;
export const customerDownPaymentSelector = createSelector([customerPlanSelector], (plan) => ({
  firstInstalmentFraction: plan?.firstInstalmentFraction,
  exampleAmount: plan?.exampleAmount,
}));
export const customerPlanProductSelector = (state: RootState) => state.customer.customerPlan?.product ?? null;

export const customerPlanDefaultPurchaseFeeSelector = createSelector(
  [customerPlanProductSelector],
  (product) => {
    if (!product) return DEFAULT_PURCHASE_FEE;
    const fee = product.productFees?.defaultPurchaseFee;
    if (!fee) {
      ddWarn(
        "customerPlanDefaultPurchaseFeeSelector: defaultPurchaseFee is not defined in customer plan's product",
      );
    }
    return fee;
  },
);

/** The down payment for paying in four over six weeks, in percent. */
export function customerDefaultBNPLDownPaymentSelector(state: RootState): number | undefined {
  const product = customerPlanProductSelector(state);
  if (!product) return DEFAULT_DOWN_PAYMENT;
  return product.loanProducts?.find(({ code }) => code?.includes('payIn4Over6w'))?.downpaymentPercent;
}

// Profile

export const customerDetailsSelector = (state: RootState) => state.customer.customerDetails;
export const customerInviteCodeSelector = (state: RootState) => state.customer.customerDetails?.inviteCode;
export const customerIdSelector = (state: RootState) => state.customer.customerDetails?.customerId;
export const customerEmailIdSelector = (state: RootState) => state.customer.customerDetails?.emailId;
export const customerTagsSelector = (state: RootState) => state.customer.customerDetails?.tags ?? NO_TAGS;
export const customerOpenBankingAccountAccessExpiringSelector = (state: RootState) =>
  state.customer.customerDetails?.openBankingAccountAccessExpiring;
export const customerOpenBankingAllowedSelector = (state: RootState) =>
  state.customer.customerDetails?.openBankingAllowed;
export const customerOpenBankingConnectedSelector = (state: RootState) =>
  state.customer.customerDetails?.openBankingConnected;
export const customerEmailVerificationRequiredSelector = (state: RootState) =>
  state.customer.customerDetails?.emailVerificationRequired;

export const customerNameSelector = createSelector([customerDetailsSelector], (details) => {
  const { firstName, lastName, preferredName } = details ?? {};
  const fullName = [firstName, lastName].filter(Boolean).join(' ');
  return { firstName, lastName, preferredName, defaultSignature: preferredName || fullName, fullName };
});

export const customerAddressSelector = (state: RootState) => state.customer.customerDetails?.address?.[0];
export function customerFormattedAddressSelector(state: RootState): string {
  const address = customerAddressSelector(state);
  if (!address) return '';
  const { addressLine1, addressLine2, city, postalCode, country } = address;
  return [addressLine1, addressLine2, city?.toUpperCase(), postalCode, country?.name?.toUpperCase()].join(
    '\n',
  );
}

// Account tasks

/** Whether each task is still to be done. An unknown task counts as done. */
export const customerOutstandingTasksSelector = createSelector(
  [customerHasLinkedCardSelector, customerIdvRequiredSelector, customerEmailVerificationRequiredSelector],
  (hasLinkedCard, idvRequired, emailVerificationRequired) => ({
    [OUTSTANDING_TASK.IdvRequired]: idvRequired === true,
    [OUTSTANDING_TASK.DebitCardRequired]: hasLinkedCard === false,
    [OUTSTANDING_TASK.EmailVerificationRequired]: emailVerificationRequired === true,
  }),
);
/** Whether all tasks are known. Until then no customer is told that nothing is left to do. */
export const customerTasksKnownSelector = ({ customer }: RootState) =>
  Boolean(customer.customerSpend && customer.customerPlan && customer.customerDetails);
export const customerHasOutstandingTasksSelector = (state: RootState) =>
  Object.values(customerOutstandingTasksSelector(state)).includes(true);

/** A customer who is in the app with a card linked has seen the all-done screen already. */
export const shouldNavigateToAllDoneScreenSelector = (state: RootState) =>
  !customerIdvRequiredSelector(state) &&
  !customerEmailVerificationRequiredSelector(state) &&
  !(customerHasLinkedCardSelector(state) && authActiveRouterSelector(state) === ActiveRouter.APP);

// Credit limit

export const customerLimitBuilderSelector = (state: RootState) => state.customer.limitBuilder;
export const customerLimitBuilderLimitsSelector = (state: RootState) => state.customer.limitBuilder?.limits;
export const customerLimitBuilderSummarySelector = (state: RootState) => state.customer.limitBuilder?.summary;
export const customerLimitBuilderTasksSelector = (state: RootState) => state.customer.limitBuilder?.tasks;
export function customerLimitBuilderHasReachedMaxLimitSelector(state: RootState): boolean {
  const limits = customerLimitBuilderLimitsSelector(state);
  return limits !== undefined && limits.current === limits.max;
}
export const customerLimitBuilderSeparatedTasksSelector = createSelector(
  [customerLimitBuilderTasksSelector],
  (tasks) =>
    tasks && {
      completeTasks: tasks.filter(({ completed }) => completed),
      incompleteTasks: tasks.filter(({ completed }) => !completed),
    },
);
export const customerLimitBuilderHasAllCompletedTasksSelector = (state: RootState) =>
  customerLimitBuilderSeparatedTasksSelector(state)?.incompleteTasks.length === 0;

// Live chat

/** What support sees of the customer. Card numbers are masked. */
export function customerSupportChatAttributesSelector(state: RootState) {
  const { customerDetails: details, customerPlan: plan, debitCard, virtualCard } = state.customer;
  const lastPurchase = customerLastOpenPurchaseSelector(state) ?? customerLastClosedPurchaseSelector(state);
  const nextPayment = customerNextTransactionPaymentSelector(state);
  return {
    address: customerFormattedAddressSelector(state),
    preferred_name: details?.preferredName,
    date_of_birth: details?.dob,
    idv_required: details?.idvRequired,
    available_spend: customerAvailableToSpendSelector(state),
    account_setup_ongoing: plan?.accountSetupOngoing,
    allowed_balance: plan?.allowedBalance,
    instalments_overdue: plan?.instalmentsOverdue,
    snooze_allowed: plan?.snoozeAllowed,
    open_transaction_limit: plan?.openTransactionLimit,
    rewards: plan?.rewards?.totalAmount,
    last_purchase_retailer_name: lastPurchase?.displayName,
    last_purchase_amount: lastPurchase?.amount,
    last_purchase_date: lastPurchase?.transactionDate,
    total_number_of_transactions: state.customer.transactionHistory?.allTransactions?.length,
    next_payment_retailer_name: nextPayment?.displayName,
    next_payment_amount: nextPayment?.nextDueAmount,
    next_payment_date: nextPayment?.dueDate,
    has_open_transactions: customerHasOpenTransactionsSelector(state),
    card_exp_date: debitCard?.cardExpDate,
    card_number: transformCardNumberForIntercom(debitCard?.cardNumber) ?? undefined,
    card_type: debitCard?.cardType,
    name_on_card: debitCard?.nameOnCard,
    card_details_postal_code: debitCard?.postalCode,
    virtual_card_valid: virtualCard?.cardValid,
    virtual_card_blocked_reason: virtualCard?.blockedReason,
    virtual_card_exp_date: virtualCard?.cardExpDate,
    virtual_card_blocked_by: virtualCard?.blockedBy,
    virtual_card_PAN: transformCardNumberForIntercom(virtualCard?.PAN) ?? undefined,
  };
}
