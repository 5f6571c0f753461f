import type { ReactNode, RefObject } from 'react';
import { useDispatch } from 'react-redux';
import { setClearPayNowChallenge } from '@/state/spend/payNow/actions';
import type { PaymentSubject } from '@/state/spend/payNow/types';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { PaymentFrame } from './PaymentFrame';

export interface PayNowSheetProps {
  ref: RefObject<BottomSheetHandle | null>;
  /** Called when the sheet has to open by itself, as `useReopening` decides. */
  onOpen: () => void;
  onClose: () => void;
}

interface Props extends Pick<PayNowSheetProps, 'ref' | 'onClose'> {
  subject: PaymentSubject;
  children: ReactNode;
}

/** The sheet in which `subject` is paid. `children` show before and after the payment, and start afresh each time. */
export function PayNowSheet({ ref, subject, onClose, children }: Props) {
  const dispatch = useDispatch();
  const closed = () => {
    dispatch(setClearPayNowChallenge());
    onClose();
  };
  return (
    <BottomSheetModal
      // The sheet closes when its screen turns to another purchase.
      key={subject}
      ref={ref}
      onDismiss={closed}
      // Always off: a drag has to scroll the bank's page, and switching this while the page is open would load it anew.
      enableContentPanningGesture={false}
    >
      <PaymentFrame subject={subject}>{children}</PaymentFrame>
    </BottomSheetModal>
  );
}
