import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { Transaction } from '@/shared/domain/customerRecords';
import { instalmentsTotalDueNumberSelector } from '@/state/customer/purchaseSelectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { automaticOption, multipleOptions } from './multipleOptions';
import { singleOptions } from './singleOptions';

/** The ways to pay one purchase, or several, and the way that is preselected. */
export function useOfferedOptions(transaction: Transaction | undefined) {
  const canPayInPart = Boolean(useLDFlag(BooleanFlag.CUSTOM_PAYMENTS));
  const totals = useSelector(instalmentsTotalDueNumberSelector);
  return transaction
    ? { options: singleOptions(transaction, canPayInPart) }
    : { options: multipleOptions(totals), automatic: automaticOption(totals) };
}
