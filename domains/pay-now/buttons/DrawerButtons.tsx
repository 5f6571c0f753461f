import type { EarlyPayment } from '@/state/spend/payNow/types';
import { EndButton } from './EndButton';
import { PaymentButtons, type PaymentButtonsProps } from './PaymentButtons';

interface DrawerButtonsProps extends PaymentButtonsProps {
  /** The payment that the sheet shows: it is under way, or has ended. */
  payment?: EarlyPayment;
  onClose: () => void;
}

/** The buttons at the foot of the payment sheet: those that lead to a payment, or the one after its outcome. */
export const DrawerButtons = ({ payment, onClose, ...buttons }: DrawerButtonsProps) =>
  payment?.outcome ? (
    <EndButton {...payment} outcome={payment.outcome} transaction={buttons.transaction} onClose={onClose} />
  ) : (
    <PaymentButtons {...buttons} />
  );
