import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { payNow3dsChallengeResultSelector } from '@/state/spend/payNow/selectors';
import type { PaymentSubject } from '@/state/spend/payNow/types';

/** The payment that the sheet of `subject` shows: it is under way, or the customer hasn't seen its outcome yet. */
export const usePaymentOf = (subject: PaymentSubject) =>
  useSelector((state: RootState) => payNow3dsChallengeResultSelector(state, subject));
