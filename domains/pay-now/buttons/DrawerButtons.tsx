import type { EarlyPayment } from '@/state/spend/payNow/types';
import { EndButton } from './EndButton';
import { PaymentButtons, type PaymentButtonsProps } from './PaymentButtons';

interface DrawerButtonsProps extends PaymentButtonsProps {
  /** What the sheet tells: the payment that is under way, or has ended. */
  payment?: EarlyPayment;
  onClose: () => void;
}

/** The foot of the payment sheet: what leads to a payment, and away from its outcome. */
export const DrawerButtons = ({ payment, onClose, ...buttons }: DrawerButtonsProps) =>
  payment?.outcome ? (
    <EndButton {...payment} outcome={payment.outcome} transaction={buttons.transaction} onClose={onClose} />
  ) : (
    <PaymentButtons {...buttons} />
  );
