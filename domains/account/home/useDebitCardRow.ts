import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { customerHasLinkedCardSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';

/** Leads to the customer's debit card, or to where the first one is linked. */
export function useDebitCardRow() {
  const hasNone = useSelector(customerHasLinkedCardSelector) === false;
  const isSeparate = useLDFlag(BooleanFlag.SEPARATE_LINKED_CARDS_SCREEN);
  const isJourneyOn = useLDFlag(BooleanFlag.ONBOARDING_DEBIT_CARD_JOURNEY);

  if (hasNone) {
    const firstStep = isSeparate ? RouteNames.DEBIT_CARD_EDUCATION : RouteNames.ADD_DEBIT_CARD;
    return {
      labelMessageId: 'addDebitCard',
      route: isJourneyOn ? firstStep : RouteNames.UPDATE_CARD,
    } as const;
  }
  return {
    labelMessageId: isSeparate ? 'debitCard' : 'paymentCards',
    route: RouteNames.LINKED_CARD,
  } as const;
}
