import type { ReactNode, RefObject } from 'react';
import { useDispatch } from 'react-redux';
import { setClearPayNowChallenge } from '@/state/spend/payNow/actions';
import type { PaymentSubject } from '@/state/spend/payNow/types';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { PaymentFrame } from './PaymentFrame';

export interface PayNowSheetProps {
  ref: RefObject<BottomSheetHandle | null>;
  /** Presents it: for who comes back to a payment that they had begun. */
  onOpen: () => void;
  onClose: () => void;
}

interface Props extends Pick<PayNowSheetProps, 'ref' | 'onClose'> {
  subject: PaymentSubject;
  children: ReactNode;
}

/** The sheet in which one subject is paid. What isn't the bank's page in it comes from `children`, anew each time. */
export function PayNowSheet({ ref, subject, onClose, children }: Props) {
  const dispatch = useDispatch();
  const closed = () => {
    dispatch(setClearPayNowChallenge());
    onClose();
  };
  return (
    <BottomSheetModal
      // Another purchase closes it.
      key={subject}
      ref={ref}
      onDismiss={closed}
      // The bank's page is scrolled by the same drag. What changed with that page would begin it anew.
      enableContentPanningGesture={false}
    >
      <PaymentFrame subject={subject}>{children}</PaymentFrame>
    </BottomSheetModal>
  );
}
