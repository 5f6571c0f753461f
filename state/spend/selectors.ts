import { createSelector } from '@reduxjs/toolkit';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { UserSettingType } from '@/shared/domain/account';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { getInstalmentsCustomerLedgersForPayNowMulti } from '@/shared/domain/instalments';
import { PaymentOptionsMultiple, Status3ds } from '@/shared/domain/payment';
import {
  ProductCode,
  PurchaseType,
  PurchaseUnlockChannel,
  PurchaseUnlockMethod,
  PurchaseUnlockType,
  StoreType,
} from '@/shared/domain/purchase';
import {
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import {
  instalmentsForSelectedPeriodSelector,
  openInstallmentsSelector,
  overdueInstallmentsSelector,
} from '@/state/customer/purchaseSelectors';
import {
  calculateTransactionFee,
  customerFirstInstalmentFractionSelector,
  customerRetailerRewardsSelector,
  customerSpendSelector,
  customerVarboAnywhereRewardsActiveSelector,
  storefrontCurrentStoreSelector,
} from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import type { RootState } from '@/state/rootState';
import { settingSelector, settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import type { AgreementVersion, PurchaseProduct } from './types';

// The unlock that is being prepared

export const currentPurchaseUnlockChannelSelector = (state: RootState) => state.spend.purchaseUnlockChannel;
export const retailerPurchaseUnlockChannelSelector = currentPurchaseUnlockChannelSelector;
export const retailerPurchaseUnlockTypeSelector = (state: RootState) => state.spend.purchaseUnlockType;
export const retailerPurchaseUnlockMethodSelector = (state: RootState) => state.spend.purchaseUnlockMethod;
export const retailerVarboNowSelector = (state: RootState) =>
  state.spend.purchaseUnlockMethod === PurchaseUnlockMethod.NOW;
export const retailerUnlockRetailPurchaseSelector = (state: RootState) => state.spend.unlockRetailPurchase;
export const retailerUnlockErrorSelector = (state: RootState) => state.spend.unlockError;
export const copyPurchaseVarboCardSelector = (state: RootState) => state.spend.copyPurchaseVarboCardDetails;
export const selectAutoBillingToggleEnabled = (state: RootState) => state.spend.autoBillingToggleEnabled;

/** An unlock is open, whether or not it is still active. */
export const unlockActiveSelector = (state: RootState) => Boolean(customerSpendSelector(state)?.unlock);

const isAnywhereSelector = (state: RootState) =>
  state.spend.purchaseUnlockType === PurchaseUnlockType.ANYWHERE;

export const rewardEnabledSelector = (state: RootState) =>
  isAnywhereSelector(state)
    ? customerVarboAnywhereRewardsActiveSelector(state)
    : customerRetailerRewardsSelector(state);

/** The way to pay that the customer has set for the channel. */
export function preSelectedPurchaseMethod(state: RootState): PurchaseUnlockMethod {
  if (!generateFlagSelector(BooleanFlag.VARBO_EXPRESS_ENABLED)(state)) return PurchaseUnlockMethod.NONE;
  const settingName =
    currentPurchaseUnlockChannelSelector(state) === PurchaseUnlockChannel.INSTORE
      ? UserSettingType.IN_STORE_PURCHASE_TYPE_DEFAULT
      : UserSettingType.ONLINE_PURCHASE_TYPE_DEFAULT;
  const purchaseType = settingSelector(settingName)(state)?.value;
  return purchaseType === PurchaseType.VARBO_NOW ? PurchaseUnlockMethod.NOW : PurchaseUnlockMethod.BNPL;
}

// Products and fees

/** What the customer may pay with. Until products were fetched, two are made of the spend record. */
export const customerAvailablePurchaseProductsSelector = createSelector(
  [
    (state: RootState) => state.spend.purchaseProducts,
    customerSpendSelector,
    customerFirstInstalmentFractionSelector,
  ],
  (products, customerSpend, firstInstalmentFraction): PurchaseProduct[] => {
    if (!customerSpend) return [];
    return products
      ? [...products.debits, ...products.loans]
      : legacyProducts(customerSpend, firstInstalmentFraction);
  },
);

function legacyProducts(
  { fees, varboNowAvailable, availableToSpend = 0 }: CustomerSpend,
  downPayment: CustomerPlan['firstInstalmentFraction'],
): PurchaseProduct[] {
  const feesOf = (type: PurchaseType) => ({
    instore: calculateTransactionFee(fees, type, PurchaseUnlockChannel.INSTORE),
    online: calculateTransactionFee(fees, type, PurchaseUnlockChannel.ONLINE),
  });
  return [
    {
      code: ProductCode.PAY_IN_1_LEGACY,
      name: 'Pay now',
      fees: feesOf(PurchaseType.VARBO_NOW),
      status: { allowed: Boolean(varboNowAvailable) },
    },
    {
      code: ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY,
      name: 'Pay in 4',
      fees: feesOf(PurchaseType.BNPL),
      status: { allowed: availableToSpend > 0 },
      downPayment,
    },
  ];
}

export function getPurchaseProduct(products: PurchaseProduct[], code: ProductCode): PurchaseProduct | null {
  return products.findLast((product) => product.code === code) ?? null;
}

/** The product of the open unlock. */
export function unlockedProductSelector(state: RootState): PurchaseProduct | null {
  const unlock = customerSpendSelector(state)?.unlock;
  if (!unlock) return null;
  const legacyCode = unlock.withVarboNow
    ? ProductCode.PAY_IN_1_LEGACY
    : ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY;
  return getPurchaseProduct(
    customerAvailablePurchaseProductsSelector(state),
    unlock.loanProductCode || legacyCode,
  );
}

export const retailerPurchaseUnlockProductSelector = (state: RootState) =>
  unlockedProductSelector(state) ?? state.spend.purchaseUnlockProduct;

export function productTransactionFeeSelector(state: RootState, product?: PurchaseProduct | null): number {
  if (!product?.fees) return 0;
  const isInStore = currentPurchaseUnlockChannelSelector(state) === PurchaseUnlockChannel.INSTORE;
  return isInStore ? product.fees.instore : product.fees.online;
}

// The retailer, and where the purchase happens

export const retailerSelector = (state: RootState) => state.spend.retailer;
export const retailerVouchersSelector = (state: RootState) => state.spend.retailer?.vouchers;
export const retailerNameSelector = (state: RootState) => state.spend.retailer?.companyName;
export const retailerLogoSelector = (state: RootState) =>
  state.spend.retailer?.logos?.main || state.spend.retailer?.companyLogo;
export const retailerBestOfferSelector = (state: RootState) => state.spend.retailer?.bestOffer;
export const retailerRefreshRetailerSelector = (state: RootState) => state.spend.refreshRetailer;
export const currentRetailerSelector = (state: RootState) => state.spendPersist.currentRetailer;

/** A retailer that sells both ways is used as the storefront's tab says. */
function storeOf(retailer: { storeType?: StoreType } | null | undefined, tab: StoresEnum): StoresEnum {
  if (retailer?.storeType === StoreType.BOTH) return tab;
  return retailer?.storeType ?? StoresEnum.ONLINE;
}

export const currentStoreTypeSelector = (state: RootState) =>
  storeOf(retailerSelector(state), storefrontCurrentStoreSelector(state));
export const currentStoreTypeForNewEcjSelector = (state: RootState) =>
  storeOf(currentRetailerSelector(state), storefrontCurrentStoreSelector(state));

const isInStoreWith = (storeSelector: (state: RootState) => StoresEnum) => (state: RootState) =>
  isAnywhereSelector(state)
    ? currentPurchaseUnlockChannelSelector(state) === PurchaseUnlockChannel.INSTORE
    : storeSelector(state) === StoresEnum.INSTORE;

export const inStoreSelector = isInStoreWith(currentStoreTypeSelector);
export const inStoreNewEcjSelector = isInStoreWith(currentStoreTypeForNewEcjSelector);

// Agreements

export const rcaAgreementSelector = (state: RootState) => state.spend.rcaAgreement;
export const usLoanAgreementSelector = (state: RootState) => state.spend.usLoanAgreement;
export const hasSignedAnyRcaSelector = (state: RootState) => state.spend.customerHasSignedAnyRCA;
export const selectLoanAgreementAccepted = (state: RootState) => state.spend.loanAgreementAccepted;
export const selectRCAAgreementLatestVersion = (state: RootState) =>
  versionText(state.spend.latestRCAAgreement);
export const selectLoanAgreementLatestVersion = (state: RootState) =>
  versionText(state.spend.latestLoanAgreement);

function versionText(version: AgreementVersion | null): string | undefined {
  return version ? `${version.majorVersion}.${version.minorVersion}.${version.patchVersion}` : undefined;
}

// Snooze

export const snoozePriorConfigSelector = (state: RootState) => state.spend.snoozePriorConfig;
export const isSnoozeEnabledSelector = (state: RootState) => state.spend.snoozePriorConfig?.snoozeEnabled;
export const snoozeFeeSelector = (state: RootState) => state.spend.snoozePriorConfig?.fee ?? 0;
export const isSnoozeRCASignedSelector = (state: RootState) => state.spend.snoozePriorConfig?.rcaSigned;
export const snoozeAllowedTransactionsSelector = (state: RootState) => state.spend.snoozeAllowedTransactions;
export const isTransactionSnoozeAllowedSelector = (state: RootState) => state.spend.transactionSnoozeAllowed;
export const snoozeUnlockedModalVisibleSelector = (state: RootState) =>
  state.spend.snoozeUnlockedModalVisible;

// Purchases and their details

export const transactionDetailsSelector = (state: RootState) => state.spend.transactionDetails;
export const transactionPaymentDetailsSelector = (state: RootState) =>
  state.spend.transactionDetails?.transaction;
export const currentTransactionIdSelector = (state: RootState) =>
  state.spend.transactionDetails?.transaction.gpsTransactionId;
export const purchasesFilterSelector = (state: RootState) => state.spend.purchasesFilter;
export const transactionHistoryPageSelector = (state: RootState) => state.spend.transactionHistoryPage;
export const pending3DSPurchaseChallengesSelector = (state: RootState) => state.spend.purchaseChallenges;
export const annualStatementsSelector = (state: RootState) => state.spend.annualStatements;
export const forceCloseModalsSelector = (state: RootState) => state.spend.forceCloseModals;
export const purchaseDefaultSettingOriginSelector = (state: RootState) =>
  state.spend.purchaseDefaultSettingOrigin;

// What outlives a restart

export const purchasesBannerDeletedSelector = (state: RootState) => state.spendPersist.purchasesBannerDeleted;
export const instoreWelcomeShownSelector = (state: RootState) => state.spendPersist.instoreWelcomeShown;
export const snoozeUnlockedModalShownSelector = (state: RootState) =>
  state.spendPersist.snoozeUnlockedModalShown;
export const shownRewardsAmountSelector = (state: RootState) => state.spendPersist.shownRewardsAmount;
export const activeUnlockRewardsOnSelector = (state: RootState) => state.spendPersist.activeUnlockRewardsOn;
export const mostRecentRetailerUnlockSelector = (state: RootState) =>
  state.spendPersist.mostRecentRetailerUnlockSettings;
export const mostRecentAnywhereUnlockSelector = (state: RootState) =>
  state.spendPersist.mostRecentAnywhereUnlockSettings;

// Pay now

export const payNowLoadingSelector = (state: RootState) => state.spend.isLoadingPayNow;
export const payNow3dsChallengeSelector = (state: RootState) => state.spend.payNow3dsChallenge;
export const payNow3dsChallengeResultSelector = createSelector(
  [(state: RootState) => state.spend.payNow3dsResult],
  ({ title, message, status, challengeFinished }) => ({
    title,
    message,
    isSuccess: status === Status3ds.CREATED,
    challengeFinished,
  }),
);
export const payNowModalOpenedSelector = (state: RootState) => state.spend.payNowModalOpened;
export const payNowOptionSelectedSelector = (state: RootState) => state.spend.payNowOptionSelected;
export const payNowLatestAmountSelector = (state: RootState) => state.spend.payNowLatestAmount;

/** How many instalments of which purchases an option pays. */
export const generateInstalmentsLedgerMultiPaySelector = createSelector(
  [
    openInstallmentsSelector,
    overdueInstallmentsSelector,
    instalmentsForSelectedPeriodSelector,
    (_: RootState, option?: PaymentOptionsMultiple) => option,
  ],
  (open, overdue, ofPeriod, option) => {
    if (option === PaymentOptionsMultiple.PayOverdue)
      return getInstalmentsCustomerLedgersForPayNowMulti(overdue);
    if (option === PaymentOptionsMultiple.PaySelectedPeriod) {
      // The period holds no overdue instalment, so none is counted twice.
      return getInstalmentsCustomerLedgersForPayNowMulti([...ofPeriod, ...overdue]);
    }
    return getInstalmentsCustomerLedgersForPayNowMulti(open);
  },
);

// Analytics

const purchaseTracking = { domain: TrackingDomain.SPEND, feature: TrackingFeature.PURCHASE };

export const commonPurchaseTrackingPropertiesSelector = createSelector(
  [
    retailerPurchaseUnlockTypeSelector,
    currentRetailerSelector,
    storefrontCurrentStoreSelector,
    settingsCardPushActiveWalletSelector,
    generateFlagSelector(BooleanFlag.NEW_ECJ_FLOW_ENABLED),
  ],
  (unlockType, retailer, storefront, variant, isNewJourney) => {
    const purchase = {
      [PurchaseUnlockType.NONE]: { sub_feature: '', retailer: '' },
      [PurchaseUnlockType.ANYWHERE]: {
        sub_feature: isNewJourney ? 'new_ecj_varbo_anywhere' : 'ecj_varbo_anywhere',
        retailer: 'varbo_anywhere',
      },
      [PurchaseUnlockType.RETAILER]: {
        sub_feature: isNewJourney ? 'new_ecj_varbo_merchant' : 'ecj_varbo_merchant',
        retailer: retailer?.companyName,
        retailer_id: retailer?.id,
        storeType: retailer?.storeType,
      },
    };
    return { ...purchaseTracking, ...purchase[unlockType], storefront, variant };
  },
);

export const commonPurchaseButtonTapPropertiesSelector = createSelector(
  [commonPurchaseTrackingPropertiesSelector],
  (properties) => ({ event_type: TrackingEventType.BUTTON_TAP, ...properties }),
);

export const commonVarboExpressTrackingPropertiesSelector = createSelector(
  [settingsCardPushActiveWalletSelector],
  (variant) => ({ ...purchaseTracking, sub_feature: TrackingSubFeature.VARBO_EXPRESS, variant }),
);

export const common3DSTrackingPropertiesSelector = createSelector(
  [settingsCardPushActiveWalletSelector],
  (variant) => ({ ...purchaseTracking, sub_feature: TrackingFeature.THREE_DS, variant }),
);
