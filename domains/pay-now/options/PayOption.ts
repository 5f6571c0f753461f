import type { MessageDescriptor } from 'react-intl';
import type { PaymentOptions, PaymentOptionsMultiple } from '@/shared/domain/payment';

export type PayOptionName = PaymentOptions | PaymentOptionsMultiple;

/** A way to pay that the customer has. */
export interface PayOption {
  option: PayOptionName;
  text: MessageDescriptor;
  /** The sum that it pays. Missing for a partial payment, where the customer types it. */
  amount?: number;
  testID: string;
}
