import type { MessageDescriptor } from 'react-intl';
import type { PaymentOptions, PaymentOptionsMultiple } from '@/shared/domain/payment';

export type PayOptionName = PaymentOptions | PaymentOptionsMultiple;

/** A way to pay that the customer has. */
export interface PayOption {
  option: PayOptionName;
  text: MessageDescriptor;
  /** What it pays. Missing where the customer says how much. */
  amount?: number;
  testID: string;
}
