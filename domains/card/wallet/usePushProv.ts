import { useCallback, useEffect, useEffectEvent } from 'react';
import { useSelector, useStore } from 'react-redux';
import { renewing } from '@/api/renewing';
import { generatePushableCard, generatePushableCardInfo } from '@/sagas/settings/pushProvisioning';
import { isOpenFor, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchVirtualCard } from '@/state/customer/actions';
import {
  customerDetailsSelector,
  customerIdSelector,
  customerSpendSelector,
  customerVirtualCardSelector,
} from '@/state/customer/selectors';
import { mockCardPushStatusSelector } from '@/state/mock/selectors';
import type { RootState } from '@/state/rootState';
import { setCardPushStatus } from '@/state/settings/actions';
import { useCardPushStatus } from '@/state/settings/useCardPushStatus';
import { setInstoreWelcomeShown } from '@/state/spend/unlock/actions';
import { instoreWelcomeShownSelector } from '@/state/spend/unlock/selectors';

interface PushProv {
  /** False while something else is in front of the customer. The welcome then waits. */
  mayWelcome?: boolean;
}

/**
 * Gets the Varbo card ready for the phone's wallet. It also opens the welcome to paying in stores: once on each phone,
 * and only if a wallet can take the card.
 */
export function usePushProv({ mayWelcome = true }: PushProv = {}) {
  const store = useStore<RootState>();
  const { dispatch, getState } = store;
  const details = useSelector(customerDetailsSelector);
  const card = useSelector(customerVirtualCardSelector);
  const spend = useSelector(customerSpendSelector);
  const mockStatus = useSelector(mockCardPushStatusSelector);
  const activeWallet = useCardPushStatus()?.activeWallet;
  const isWelcomed = useSelector(instoreWelcomeShownSelector);
  const isEmailVerified = details?.emailVerificationRequired === false;

  const getPushableCard = () => renewing(store, () => generatePushableCard(details, card, spend));

  // A new function whenever one of the records changes, so that the effect below tries to open the welcome again.
  const getPushableCardInfo = useCallback(async () => {
    if (!card) {
      dispatch(fetchVirtualCard.start());
      return;
    }
    const status = await renewing(store, () => generatePushableCardInfo(details, card, spend, mockStatus));
    const isSignedIn = customerIdSelector(getState()) === details?.customerId;
    if (isSignedIn) dispatch(setCardPushStatus(status));
    return status;
  }, [store, dispatch, getState, details, card, spend, mockStatus]);

  const isInTheWay = useEffectEvent(() => !mayWelcome);

  useEffect(() => {
    if (!activeWallet || isWelcomed || !isEmailVerified || !mayWelcome) return;
    const welcome = async () => {
      const status = await getPushableCardInfo();
      // Another component may have opened the welcome meanwhile, and the customer may be elsewhere by now.
      const isLate =
        isInTheWay() || instoreWelcomeShownSelector(getState()) || !isOpenFor(RouteNames.INSTORE_PAY_WELCOME);
      if (!status?.canPushCard || isLate) return;
      navigate(RouteNames.INSTORE_PAY_WELCOME, { variant: activeWallet });
      dispatch(setInstoreWelcomeShown(true));
    };
    welcome().catch(() => {});
  }, [dispatch, getState, activeWallet, isWelcomed, isEmailVerified, mayWelcome, getPushableCardInfo]);

  return { getPushableCard, getPushableCardInfo };
}
