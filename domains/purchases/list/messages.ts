import { defineMessages } from '@/i18n/defineMessages';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';

export const bannerMessages = defineMessages({
  title: { id: 'purchases.screen.banner.title', defaultMessage: "Can't see your purchase?" },
  description: {
    id: 'purchases.screen.banner.description',
    defaultMessage: 'Hang tight - It can take a few hours to process transactions',
  },
  dismiss: { id: 'purchases.screen.banner.dismiss', defaultMessage: 'Dismiss' },
  unlockSnooze: { id: 'purchases.screen.banner.unlockSnooze', defaultMessage: 'Unlock Snooze' },
  extendPaymentDates: {
    id: 'purchases.screen.banner.extendPaymentDates',
    defaultMessage: 'Extend your payment dates by 4 days.',
  },
});

export const filterMessages = defineMessages({
  [PurchaseFilter.ALL]: { id: 'purchases.filters.all', defaultMessage: 'All purchases' },
  [PurchaseFilter.OPEN]: { id: 'purchases.filters.open', defaultMessage: 'Open' },
  [PurchaseFilter.REFUNDS]: { id: 'purchases.filters.refunds', defaultMessage: 'Refunds' },
  [PurchaseFilter.PAY_IN_6_WEEKS]: {
    id: 'purchases.filters.payIn6Weeks',
    defaultMessage: 'Pay over 6 weeks',
  },
  [PurchaseFilter.PAY_OVER_3_MONTHS]: {
    id: 'purchases.filters.payIn4Over3Months',
    defaultMessage: 'Pay over 3 months',
  },
  [PurchaseFilter.CLOSED]: { id: 'purchases.filters.closed', defaultMessage: 'Closed' },
});

export const emptyMessages = defineMessages({
  title: { id: 'purchases.components.empty.title', defaultMessage: "You haven't made a purchase yet" },
  titleFilter: {
    id: 'purchases.components.empty.titleFilter',
    defaultMessage:
      'You do not have any {filter, select, OPEN {open transactions} REFUNDED {refunds} CLOSED {closed transactions} PAY_IN_4 {pay over 6 weeks transactions} PAY_IN_4_OVER_3_MONTHS {pay over 3 months transactions} other {transactions}}',
  },
  descriptionFilter: {
    id: 'purchases.components.empty.descriptionFilter',
    defaultMessage: 'Please try another tab',
  },
});

export const approvalMessages = defineMessages({
  pending: { id: 'components.pendingPurchaseEntry.pending', defaultMessage: 'Pending' },
  confirm: { id: 'components.pendingPurchaseEntry.confirm', defaultMessage: 'Confirm' },
});
