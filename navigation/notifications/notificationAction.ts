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

/** What a notification asks for. Its parameters are as the sender wrote them. */
export interface ActionPayload {
  id: string;
  params?: Record<string, string | boolean | number> | null;
}

const VALUE_TYPES = ['string', 'number', 'boolean'];

/** Says what is wrong with an action from outside. */
export function findActionError({ id, params }: { id?: unknown; params?: unknown }): TypeError | undefined {
  if (typeof id !== 'string' || !id) return new TypeError('The id is no text');
  if (typeof (params ?? {}) !== 'object') return new TypeError('The params are no record');
  const wrong = Object.entries(params ?? {}).find(([, value]) => !VALUE_TYPES.includes(typeof value));
  return wrong && new TypeError(`The value of ${wrong[0]} is neither a text nor a number nor a boolean`);
}
