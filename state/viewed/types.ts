/** Banners that don't come back once dismissed, and screens that are marked as new until they are opened. */
export const VIEWED_ITEM = {
  OPEN_BANKING_BANNER: 'OPEN_BANKING_BANNER',
  DEBIT_CARD_SOON_WILL_EXPIRE_BANNER: 'DEBIT_CARD_SOON_WILL_EXPIRE_BANNER',
  REFER_A_FRIEND_BANNER: 'REFER_A_FRIEND_BANNER',
  REFER_A_FRIEND_SCREEN: 'REFER_A_FRIEND_SCREEN',
  ANNUAL_STATEMENT_SCREEN: 'ANNUAL_STATEMENT_SCREEN',
  CREDIT_LIMIT_SCREEN: 'CREDIT_LIMIT_SCREEN',
} as const;
export type VIEWED_ITEM = (typeof VIEWED_ITEM)[keyof typeof VIEWED_ITEM];

/** True: seen. An absent item is not seen yet. */
export type ViewedState = Partial<Record<VIEWED_ITEM, boolean>>;
