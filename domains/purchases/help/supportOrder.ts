import { SupportButtonOrderCases, SupportButtonTypes } from '@/shared/domain/liveChat';

const { OVERDUE, REFUND, PAY_IN_4, PAY_IN_1 } = SupportButtonOrderCases;
const {
  CANT_AFFORD,
  EXPECTING_REFUND,
  NEED_REFUND,
  ISSUE_WITH_REFUND,
  DISPUTE,
  FRAUD,
  GENERAL_TRANSACTION_HELP,
} = SupportButtonTypes;

/** The situation that decides which help is offered, in which order. An overdue payment counts before a refund. */
export function calculateSupportButtonPriority(
  hasOverdue: boolean,
  isRefunded: boolean,
  isPaidInFull: boolean,
): SupportButtonOrderCases {
  if (hasOverdue) return OVERDUE;
  if (isRefunded) return REFUND;
  return isPaidInFull ? PAY_IN_1 : PAY_IN_4;
}

/** The kinds of help that are offered for a purchase. */
export type SupportOptionType = Exclude<SupportButtonTypes, typeof SupportButtonTypes.REFUND_HELP>;

type Orders = Record<SupportButtonOrderCases, SupportOptionType[]>;

const INSTALMENTS_UK = [CANT_AFFORD, EXPECTING_REFUND, NEED_REFUND, DISPUTE, FRAUD];

const UK: Orders = {
  [OVERDUE]: INSTALMENTS_UK,
  [PAY_IN_4]: INSTALMENTS_UK,
  [REFUND]: [ISSUE_WITH_REFUND, CANT_AFFORD, DISPUTE, FRAUD],
  [PAY_IN_1]: [EXPECTING_REFUND, NEED_REFUND, DISPUTE, FRAUD],
};

const US: Orders = {
  [OVERDUE]: [EXPECTING_REFUND, GENERAL_TRANSACTION_HELP],
  [PAY_IN_4]: [EXPECTING_REFUND, GENERAL_TRANSACTION_HELP],
  [REFUND]: [GENERAL_TRANSACTION_HELP],
  [PAY_IN_1]: [GENERAL_TRANSACTION_HELP],
};

/** Serves Ireland too. */
export const calculateSupportButtonOrderUK = (situation: SupportButtonOrderCases) => UK[situation];

export const calculateSupportButtonOrderUS = (situation: SupportButtonOrderCases) => US[situation];
