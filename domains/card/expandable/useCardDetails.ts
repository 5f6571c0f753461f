import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchVirtualCard } from '@/state/customer/actions';
import { customerNameSelector } from '@/state/customer/selectors';
import { fullDetails, maskedDetails } from '../cardDetails';
import { useCardReveal } from '../reveal/useCardReveal';
import { useVirtualCard } from '../useVirtualCard';

/** The card's details: in full as soon as they may be shown, until then masked. */
export function useCardDetails(showFullDetails: boolean) {
  const dispatch = useDispatch();
  const virtualCard = useVirtualCard();
  const fetched = useRequestState(fetchVirtualCard.loadingKey);
  const { fullName } = useSelector(customerNameSelector);
  const { fullCard, isFetching = false, hasFailed = false, isAllowed, reveal, drop } = useCardReveal();
  const isWanted = showFullDetails && isAllowed;
  const isMissing = !virtualCard && fetched.error;

  const update = useEffectEvent(() => {
    if (isWanted) reveal();
    else drop();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each card is revealed anew.
  useEffect(() => update(), [isWanted, virtualCard]);

  const masked = virtualCard && maskedDetails(virtualCard, fullName);
  return {
    cardDetails: fullCard ? fullDetails(fullCard, fullName) : masked,
    fullCardDetailsAvailable: fullCard !== undefined,
    isCardLoading: isFetching || !virtualCard,
    cardFetchError: hasFailed || isMissing,
    /** Reveals the card after the device's biometric check. If its record is still missing, that is fetched first. */
    fetchFullCardDetails() {
      if (virtualCard) reveal();
      else dispatch(fetchVirtualCard.start());
    },
  };
}
