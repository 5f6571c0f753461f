import type { Transaction } from '@/shared/domain/customerRecords';
import { Status3ds } from '@/shared/domain/payment';
import { TrackingContext } from '@/shared/domain/tracking';
import type { EarlyPayment } from '@/state/spend/payNow/types';
import { Button } from '@/ui/controls/Button';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { useOpenChat } from '@/ui/hooks/useOpenChat';
import { trackingPropsOf } from '../trackingProps';
import { buttonMessages as messages } from './messages';
import { useOutcomeSeen } from './useOutcomeSeen';

interface EndButtonProps extends Required<Pick<EarlyPayment, 'subject' | 'outcome'>> {
  transaction?: Transaction;
  onClose: () => void;
}

/** Closes the sheet after a payment. A customer who can't pay early can ask for the reason in the live chat. */
export function EndButton({ subject, outcome, transaction, onClose }: EndButtonProps) {
  const openChat = useOpenChat();
  const noteSeen = useOutcomeSeen(subject);
  const isSettled = useIsSettled(outcome, true);
  const leave = () => {
    noteSeen();
    onClose();
  };
  if (outcome.cantPayEarly) {
    const ask = () => {
      leave();
      openChat({ origin: 'pay-now-modal', screen: 'payment-details' });
    };
    return (
      <Button
        title={messages.findOutMore}
        onPress={ask}
        settling={!isSettled}
        testID="find-out-more-button"
      />
    );
  }
  const { PAY_NOW, PAYMENT_UNSUCCESSFUL, DONE } = TrackingContext;
  const isPaid = outcome.status === Status3ds.CREATED;
  const place = trackingPropsOf(transaction);
  const event = isPaid ? `${PAY_NOW}_successful` : PAYMENT_UNSUCCESSFUL;
  return (
    <Button
      title={messages.done}
      onPress={leave}
      settling={!isSettled}
      trackingProperties={{ event_name: `${place.screen_name}_${event}_${DONE}`, ...place }}
      testID="done-button"
    />
  );
}
