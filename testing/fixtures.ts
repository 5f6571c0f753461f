import { Currency, PaymentStatusID, PaymentType, PurchaseType, TransactionStatus } from '@/shared';
import type { CustomerDetails, Instalment, Transaction } from '@/shared/domain/customerRecords';
import type { Retailer } from '@/shared/domain/retailerRecords';

/** Open, not overdue. */
export const makeInstalment = (fields: Partial<Instalment> = {}): Instalment => ({
  paymentScheduleId: 'instalment-1',
  scheduleNumber: 1,
  paymentStatusId: PaymentStatusID.OPEN,
  scheduleAmount: 25,
  paymentDate: '2026-03-02',
  currency: Currency.GBP,
  customerLedgerId: 'ledger-1',
  ...fields,
});

/** Open, paid in instalments. */
export const makeTransaction = (fields: Partial<Transaction> = {}): Transaction => ({
  gpsTransactionId: 'purchase-1',
  customerLedgerId: 'ledger-1',
  displayName: 'Corner Shop',
  amount: 100,
  currency: Currency.GBP,
  status: TransactionStatus.OPEN,
  purchaseType: PurchaseType.BNPL,
  paymentType: PaymentType.ON_GOING,
  owingAmount: 100,
  transactionDate: '2026-03-02T12:00:00',
  paymentSchedule: [],
  ...fields,
});

export const makeCustomerDetails = (fields: Partial<CustomerDetails> = {}): CustomerDetails => ({
  customerId: 1,
  firstName: 'Samuel',
  lastName: 'Jones',
  emailId: 'sam@example.com',
  ...fields,
});

export const makeRetailer = (fields: Partial<Retailer> = {}): Retailer => ({
  id: 1,
  companyName: 'Corner Shop',
  ...fields,
});
