import type { Transaction } from '@/shared/domain/customerRecords';
import { sumAmounts } from '@/shared/domain/money';

export const LEAST_PARTIAL_PAYMENT = 1;

/** Whether this amount is allowed as a partial payment of the purchase. */
export const isAllowedInPart = (amount: number, transaction: Transaction | undefined) =>
  amount >= LEAST_PARTIAL_PAYMENT && amount <= sumAmounts([transaction?.owingAmount ?? 0]);
