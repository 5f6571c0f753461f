import { z } from 'zod';

/** Where a notification can lead. */
export const NotificationActionId = {
  OPEN_PURCHASE_PAGE: 'open-purchase-page',
  OPEN_MY_PURCHASES_PAGE: 'open-my-purchases-page',
  OPEN_ANYWHERE_PAGE: 'open-anywhere-page',
  OPEN_RETAILER_PAGE: 'open-retailer-page',
  OPEN_STOREFRONT_PAGE: 'open-storefront-page',
  OPEN_REFER_PAGE: 'open-refer-page',
  HANDLE_IDV_SUCCESS: 'handle-idv-success',
  OPEN_IDV_PAGE: 'open-idv-page',
  HANDLE_UPGRADE_ACCOUNT: 'handle-upgrade-account',
  HANDLE_NO_SPEND_INCREASE: 'handle-no-spend-increase',
  OPEN_OPEN_BANKING_MODAL: 'open-open-banking-modal',
  OPEN_PAYMENT_CARD_PAGE: 'open-payment-card-page',
  OPEN_VARBO_CARD_PAGE: 'open-varbo-card-page',
  HANDLE_CARD_EXPIRE: 'handle-card-expire',
  HANDLE_IDV_PURCHASE_DECLINE: 'handle-idv-purchase-decline',
  HANDLE_OVERDUE_PURCHASE_DECLINE: 'handle-overdue-purchase-decline',
  OPEN_DEBIT_CARD_ADDING_PAGE: 'open-debit-card-adding-page',
  OPEN_HELP_CENTRE: 'open-help-centre',
  OPEN_PURCHASE_APPROVAL_PAGE: 'open-purchase-approval-page',
} as const;
export type NotificationActionId = (typeof NotificationActionId)[keyof typeof NotificationActionId];

export const actionSchema = z.object({
  id: z.string().min(1),
  params: z.record(z.string(), z.union([z.string(), z.boolean(), z.number()])).nullish(),
});

/** What a notification asks for. Its parameters are as the sender wrote them. */
export type ActionPayload = z.infer<typeof actionSchema>;
