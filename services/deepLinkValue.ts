/** Where an attribution link leads. Invite links are made with `SIGNUP` and the customer's invite code. */
export const DeepLinkValue = {
  RETAILER: 'retailer_id',
  VARBO_ANYWHERE: 'varbo_anywhere',
  PURCHASES: 'transactions',
  SIGNUP: 'registration',
  REFER_A_FRIEND: 'refer_a_friend',
  DASHBOARD: 'dashboard',
  ONFIDO: 'onfido',
  OPEN_BANKING: 'open_banking',
  STOREFRONT_CATEGORIES: 'storefront_categories',
  UPDATE_CARD: 'update_card',
  HELP: 'help',
  VARBO_CARD: 'varbo_card',
  OPEN_BANKING_CREDIT_INCREASED: 'open_banking_credit_increased',
  OPEN_BANKING_CREDIT_NOT_INCREASED: 'open_banking_credit_not_increased',
  CREDIT_LIMIT_BUILDER: 'credit_limit_builder',
} as const;
export type DeepLinkValue = (typeof DeepLinkValue)[keyof typeof DeepLinkValue];
