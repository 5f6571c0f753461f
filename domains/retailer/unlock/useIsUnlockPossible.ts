import { useSelector } from 'react-redux';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchRegenerateCard, fetchVirtualCard } from '@/state/customer/actions';
import {
  customerAvailableToSpendSelector,
  customerVirtualCardSelector,
  varboNowAvailableSelector,
} from '@/state/customer/selectors';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { copyPurchaseVarboCardSelector } from '@/state/spend/unlock/selectors';

/** Whether there is something to spend, and a card to pay with. */
export function useIsUnlockPossible({ isInStore }: { isInStore: boolean }): boolean {
  const availableToSpend = useSelector(customerAvailableToSpendSelector);
  const isPayNowAvailable = useSelector(varboNowAvailableSelector);
  const isInWallet = useSelector(settingsCardPushStatusSelector)?.isCardPushed;
  const isCardKnown = useSelector(customerVirtualCardSelector) !== undefined;
  const isCardAwaited = useLoading(fetchVirtualCard.loadingKey) && !isCardKnown;
  const isCardBeingReplaced = useLoading(fetchRegenerateCard.loadingKey);
  const isOnTheWay = useSelector(copyPurchaseVarboCardSelector);
  return Boolean(
    (availableToSpend || isPayNowAvailable) &&
      (!isInStore || isInWallet) &&
      !isCardAwaited &&
      !isCardBeingReplaced &&
      !isOnTheWay,
  );
}
