import type { Transaction } from '@/shared/domain/customerRecords';
import { PurchaseType } from '@/shared/domain/purchase';
import { getTransactionProductName, TransactionProduct } from '@/shared/domain/transactionState';
import { PaymentProgressIconLine, PaymentProgressRow } from './entryBoxes';
import { PaymentProgressIcon } from './PaymentProgressIcon';

/** One icon for each instalment. A purchase that was paid at once has a single icon. */
export function PaymentProgress({ transaction }: { transaction: Transaction }) {
  const { purchaseType, paymentSchedule } = transaction;
  const payments = purchaseType === PurchaseType.VARBO_NOW ? paymentSchedule.slice(0, 1) : paymentSchedule;
  const isLong = getTransactionProductName(transaction) === TransactionProduct.PAY_OVER_3_MONTHS;
  return (
    <PaymentProgressRow style={{ gap: isLong ? 22 : 8 }}>
      {payments.length > 1 && <PaymentProgressIconLine />}
      {payments.map((payment) => (
        <PaymentProgressIcon key={payment.scheduleNumber} payment={payment} />
      ))}
    </PaymentProgressRow>
  );
}
