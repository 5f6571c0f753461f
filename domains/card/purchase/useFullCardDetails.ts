import { useSelector } from 'react-redux';
import { customerNameSelector } from '@/state/customer/selectors';
import { fullDetails } from '../cardDetails';
import { useCardReveal } from '../reveal/useCardReveal';

/** The unmasked details of the card, once they are fetched. */
export function useFullCardDetails() {
  const { fullName } = useSelector(customerNameSelector);
  const { fullCard, isChecking, isFetching, isAllowed, reveal, drop } = useCardReveal();
  return {
    fullCardDetails: fullCard && fullDetails(fullCard, fullName),
    isCardLoading: Boolean(isChecking || isFetching),
    isAllowed,
    /** Unless the customer has asked for the details, the device's biometric check is never shown. */
    fetchCardDetails: ({ userInitiated }: { userInitiated: boolean }) => reveal({ isAsked: userInitiated }),
    clearCardDetails: drop,
  };
}
