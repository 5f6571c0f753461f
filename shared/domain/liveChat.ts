/** The kinds of support that customers can ask for, as the live chat names them in its custom attributes. */
export const SupportButtonTypes = {
  CANT_AFFORD: 'cant_afford_support_requested',
  EXPECTING_REFUND: 'expecting_refund_support_requested',
  NEED_REFUND: 'need_refund_support_requested',
  ISSUE_WITH_REFUND: 'issue_with_refund_support_requested',
  DISPUTE: 'dispute_support_requested',
  FRAUD: 'fraud_support_requested',
  GENERAL_TRANSACTION_HELP: 'general_transaction_help_requested',
  REFUND_HELP: 'refund_help_requested',
} as const;
export type SupportButtonTypes = (typeof SupportButtonTypes)[keyof typeof SupportButtonTypes];

/** The situations of a purchase that decide which support buttons the customer sees. */
export const SupportButtonOrderCases = {
  OVERDUE: 'overdue',
  PAY_IN_4: 'pay_in_4',
  REFUND: 'refund',
  PAY_IN_1: 'pay_in_1',
} as const;
export type SupportButtonOrderCases = (typeof SupportButtonOrderCases)[keyof typeof SupportButtonOrderCases];

/** Attributes that take the customer out of every support queue of the live chat. */
export const allIntercomQueuesDisabled = {
  debit_card_support_requested: null,
  issue_selected: null,
  [SupportButtonTypes.CANT_AFFORD]: false,
  [SupportButtonTypes.ISSUE_WITH_REFUND]: false,
  [SupportButtonTypes.DISPUTE]: false,
  [SupportButtonTypes.FRAUD]: false,
  [SupportButtonTypes.GENERAL_TRANSACTION_HELP]: false,
};
