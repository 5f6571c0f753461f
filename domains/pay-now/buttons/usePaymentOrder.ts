import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { Transaction } from '@/shared/domain/customerRecords';
import { PaymentOptions, type PaymentOptionsMultiple, PaymentSourceType } from '@/shared/domain/payment';
import { openTransactionsSelector } from '@/state/customer/purchaseSelectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { RootState } from '@/state/rootState';
import { generateInstalmentsLedgerMultiPaySelector } from '@/state/spend/payNow/selectors';
import { type BrowserInfo, type PaymentOrder, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import type { PayOptionName } from '../options/PayOption';

export interface PaymentChoice {
  /** The purchase that is paid. Without it, instalments of several purchases are paid. */
  transaction?: Transaction;
  selectedPayOption?: PayOptionName;
  /** The sum of the chosen option, or the one that the customer has typed. 0 as long as nothing can be paid. */
  amountToPay: number;
  /** The customer's bank asks for it in 3-D Secure. */
  browserInfo?: BrowserInfo;
}

/** The payment to start, for exactly the sum that the customer was shown. Missing until everything for it is there. */
export function usePaymentOrder(choice: PaymentChoice): Omit<PaymentOrder, 'by'> | undefined {
  const { transaction, selectedPayOption, amountToPay: amount, browserInfo } = choice;
  const has3ds = useLDFlag(BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE);
  const [firstOwed] = useSelector(openTransactionsSelector);
  const customerLedgers = useSelector((state: RootState) =>
    generateInstalmentsLedgerMultiPaySelector(state, selectedPayOption as PaymentOptionsMultiple),
  );
  const paymentAmount = amount.toFixed(2);

  if (amount === 0 || (has3ds && !browserInfo)) return undefined;
  if (transaction) {
    const { gpsTransactionId: subject, customerLedgerId, currency, displayName: retailer } = transaction;
    const source = selectedPayOption === PaymentOptions.CustomPayment ? PaymentSourceType.CUSTOM : null;
    const request = {
      customerLedgerId,
      paymentAmount,
      source,
      browserInfo: has3ds ? browserInfo : undefined,
    };
    return { subject, amount, currency, retailer, request };
  }
  if (!browserInfo || !customerLedgers || !firstOwed) return undefined;
  const request = { paymentAmount, customerLedgers, browserInfo };
  return { subject: SEVERAL_PURCHASES, amount, currency: firstOwed.currency, request };
}
