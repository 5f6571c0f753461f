import { defineMessages } from '@/i18n/defineMessages';
import { DeclineReason } from '@/shared/domain/purchase';

/** Why a card purchase was declined, in a few words. */
export const declineMessages = defineMessages({
  [DeclineReason.INVALID_CUSTOMER]: {
    id: 'components.declinePurchaseEntry.INVALID_CUSTOMER',
    defaultMessage: 'Declined due to inactive account.',
  },
  [DeclineReason.INVALID_AMOUNT]: {
    id: 'components.declinePurchaseEntry.INVALID_AMOUNT',
    defaultMessage: 'Declined.',
  },
  [DeclineReason.PURCHASE_CARD_NOT_LINKED]: {
    id: 'components.declinePurchaseEntry.PURCHASE_CARD_NOT_LINKED',
    defaultMessage: 'Declined due to invalid debit card.',
  },
  [DeclineReason.TRANSACTION_LIMIT_EXCEEDED]: {
    id: 'components.declinePurchaseEntry.TRANSACTION_LIMIT_EXCEEDED',
    defaultMessage: 'Declined.',
  },
  [DeclineReason.INSUFFICIENT_FUNDS]: {
    id: 'components.declinePurchaseEntry.INSUFFICIENT_FUNDS',
    defaultMessage: 'Declined as over credit limit.',
  },
  [DeclineReason.MINIMUM_PURCHASE_VALUE_NOT_REACHED]: {
    id: 'components.declinePurchaseEntry.MINIMUM_PURCHASE_VALUE_NOT_REACHED',
    defaultMessage: 'Declined as below minimum spend.',
  },
  [DeclineReason.CARD_STOLEN]: {
    id: 'components.declinePurchaseEntry.CARD_STOLEN',
    defaultMessage: 'Declined due to stolen card.',
  },
  [DeclineReason.NOT_UNLOCKED_FOR_RETAILER]: {
    id: 'components.declinePurchaseEntry.NOT_UNLOCKED_FOR_RETAILER',
    defaultMessage: 'Declined as card not enabled.',
  },
  [DeclineReason.BLOCKED_MERCHANT]: {
    id: 'components.declinePurchaseEntry.BLOCKED_MERCHANT',
    defaultMessage: 'Declined due to blocked store.',
  },
  [DeclineReason.UNLOCK_FOR_WRONG_RETAILER]: {
    id: 'components.declinePurchaseEntry.UNLOCK_FOR_WRONG_RETAILER',
    defaultMessage: 'Declined as wrong store enabled.',
  },
  [DeclineReason.DEBIT_INSUFFICIENT_FUNDS]: {
    id: 'components.declinePurchaseEntry.DEBIT_INSUFFICIENT_FUNDS',
    defaultMessage: 'Declined due to insufficient funds.',
  },
  [DeclineReason.DEBIT_DECLINED]: {
    id: 'components.declinePurchaseEntry.DEBIT_DECLINED',
    defaultMessage: 'Declined by bank.',
  },
  [DeclineReason.DEBIT_LOST_STOLEN]: {
    id: 'components.declinePurchaseEntry.DEBIT_LOST_STOLEN',
    defaultMessage: 'Declined due to lost/stolen card.',
  },
  [DeclineReason.CARD_NOT_ACTIVE]: {
    id: 'components.declinePurchaseEntry.CARD_NOT_ACTIVE',
    defaultMessage: 'Declined.',
  },
  [DeclineReason.COLLECTION]: {
    id: 'components.declinePurchaseEntry.COLLECTION',
    defaultMessage: 'Declined due to overdue instalments.',
  },
  [DeclineReason.INSTALMENT_OVERDUE]: {
    id: 'components.declinePurchaseEntry.INSTALMENT_OVERDUE',
    defaultMessage: 'Declined due to overdue instalments.',
  },
  [DeclineReason.CLEAR_SETTLE]: {
    id: 'components.declinePurchaseEntry.CLEAR_SETTLE',
    defaultMessage: 'Declined due to overdue instalments.',
  },
  [DeclineReason.OVERDUE_CHURNED]: {
    id: 'components.declinePurchaseEntry.OVERDUE_CHURNED',
    defaultMessage: 'Declined due to overdue instalments.',
  },
  [DeclineReason.DEBT_RESOLUTION_AGENCY]: {
    id: 'components.declinePurchaseEntry.DEBT_RESOLUTION_AGENCY',
    defaultMessage: 'Declined due to overdue instalments.',
  },
  [DeclineReason.COLLECTION_VC]: {
    id: 'components.declinePurchaseEntry.COLLECTION_VC',
    defaultMessage: 'Declined due to overdue instalments.',
  },
  [DeclineReason.IDV_REQUIRED]: {
    id: 'components.declinePurchaseEntry.IDV_REQUIRED',
    defaultMessage: 'Declined due to account set-up.',
  },
  [DeclineReason.FINANCIAL_DISTRESS]: {
    id: 'components.declinePurchaseEntry.FINANCIAL_DISTRESS',
    defaultMessage: 'Declined due to inactive account.',
  },
  [DeclineReason.INSOLVENCY]: {
    id: 'components.declinePurchaseEntry.INSOLVENCY',
    defaultMessage: 'Declined due to inactive account.',
  },
  [DeclineReason.RCA_REJECTED]: {
    id: 'components.declinePurchaseEntry.RCA_REJECTED',
    defaultMessage: 'Declined.',
  },
  [DeclineReason.PURCHASE_DISPUTE]: {
    id: 'components.declinePurchaseEntry.PURCHASE_DISPUTE',
    defaultMessage: 'Declined.',
  },
  [DeclineReason.UPDATE_PROFILE]: {
    id: 'components.declinePurchaseEntry.UPDATE_PROFILE',
    defaultMessage: 'Declined as account needs updating.',
  },
  [DeclineReason.ONBOARDING_BLOCK]: {
    id: 'components.declinePurchaseEntry.ONBOARDING_BLOCK',
    defaultMessage: 'Declined due to account set-up.',
  },
  [DeclineReason.CUSTOMER_ACCOUNT_SETUP_ONGOING]: {
    id: 'components.declinePurchaseEntry.CUSTOMER_ACCOUNT_SETUP_ONGOING',
    defaultMessage: 'Declined due to account set-up.',
  },
  [DeclineReason.FINANCIAL_DISTRESS_VC]: {
    id: 'components.declinePurchaseEntry.FINANCIAL_DISTRESS_VC',
    defaultMessage: 'Declined due to inactive account.',
  },
  [DeclineReason.CARD_BLOCKED]: {
    id: 'components.declinePurchaseEntry.CARD_BLOCKED',
    defaultMessage: 'Declined due to inactive card.',
  },
  [DeclineReason.GENERIC_1]: { id: 'components.declinePurchaseEntry.GENERIC_1', defaultMessage: 'Declined.' },
  [DeclineReason.GENERIC_2]: { id: 'components.declinePurchaseEntry.GENERIC_2', defaultMessage: 'Declined.' },
});
