import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchCustomerDetails, postResendEmailVerification } from '@/state/customer/actions';
import { customerEmailVerificationRequiredSelector } from '@/state/customer/selectors';
import { useWhen } from '@/ui/hooks/useWhen';

/** The time between an answer and the next request, in milliseconds. */
const PAUSE_BETWEEN_LOOKS = 5000;

/** Sends the mail, then asks every few seconds whether the customer has followed its link, on whatever device. */
export function useEmailVerification() {
  const dispatch = useDispatch();
  const isRequired = useSelector(customerEmailVerificationRequiredSelector) === true;
  const isLooking = useLoading(fetchCustomerDetails.loadingKey);

  useWhen(isRequired, () => dispatch(postResendEmailVerification.start()));

  useEffect(() => {
    if (!isRequired || isLooking) return;
    const timer = setTimeout(() => dispatch(fetchCustomerDetails.start()), PAUSE_BETWEEN_LOOKS);
    return () => clearTimeout(timer);
  }, [dispatch, isRequired, isLooking]);

  return { resend: () => dispatch(postResendEmailVerification.start()) };
}
