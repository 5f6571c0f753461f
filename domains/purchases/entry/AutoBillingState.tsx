import type { Transaction } from '@/shared/domain/customerRecords';
import { getTransactionState } from '@/shared/domain/transactionState';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { entryMessages as messages } from './messages';

/** Whether the instalments are collected automatically. Empty for a purchase that was paid at once. */
export function AutoBillingState({ transaction }: { transaction: Transaction }) {
  const { isPaidInFullWithVarboNow, autoBillingDisabled } = getTransactionState(transaction);
  if (isPaidInFullWithVarboNow) return null;
  return (
    <FormattedMessage
      {...messages.autoBillingState}
      values={{ state: autoBillingDisabled ? 'disabled' : 'enabled' }}
      type="Caption"
      color="darkGrey"
      testID="auto-billing-block"
    />
  );
}
