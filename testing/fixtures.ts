import { Currency } from '@/shared/domain/country';
import type { CustomerDetails, Instalment, Transaction } from '@/shared/domain/customerRecords';
import { PaymentStatusID, PaymentType } from '@/shared/domain/payment';
import { PurchaseType, TransactionStatus } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { AddressSource, type AddressToVerify, type RegistrationAddress } from '@/state/signUp/types';

/** An open instalment that hasn't been missed. */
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

/** An open purchase that is paid in instalments. */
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

/** The home address that a new customer has typed in. */
export const typedHome: RegistrationAddress = {
  addressLine1: '4 Lanternmaker Row',
  addressLine2: null,
  city: 'Bristol',
  state: null,
  country: { id: '826' },
  postalCode: 'BS1 9ZZ',
  registrationStageId: 3,
  addressJson: null,
  label: null,
  street: null,
  buildingName: null,
  buildingNumber: null,
  subBuilding: null,
  source: AddressSource.MANUAL,
  addressQualityIndex: null,
  addressVerificationCode: null,
  geoAccuracy: null,
};

/** The same address in the form in which the back end checks it. */
export const typedAddress: AddressToVerify = {
  addressLine1: '4',
  addressLine2: 'Lanternmaker Row',
  city: 'Bristol',
  state: '',
  postalCode: 'BS1 9ZZ',
  countryIso3: 'GBR',
};
