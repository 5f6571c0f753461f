import { useCallback, useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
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
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { setInstoreWelcomeShown } from '@/state/spend/unlock/actions';
import { instoreWelcomeShownSelector } from '@/state/spend/unlock/selectors';

/**
 * The Varbo card for the phone's wallet. Where this is used first, the customer is welcomed to paying in stores: once on
 * a phone, and only when a wallet can take the card.
 */
export function usePushProv() {
  const { dispatch, getState } = useStore<RootState>();
  const details = useSelector(customerDetailsSelector);
  const card = useSelector(customerVirtualCardSelector);
  const spend = useSelector(customerSpendSelector);
  const mockStatus = useSelector(mockCardPushStatusSelector);
  const activeWallet = useSelector(settingsCardPushActiveWalletSelector);
  const isWelcomed = useSelector(instoreWelcomeShownSelector);
  const isEmailVerified = details?.emailVerificationRequired === false;

  const getPushableCard = () => generatePushableCard(details, card, spend);

  // With each change of a record it is another one, and the welcome has a new chance.
  const getPushableCardInfo = useCallback(async () => {
    if (!card) {
      dispatch(fetchVirtualCard.start());
      return;
    }
    const status = await generatePushableCardInfo(details, card, spend, mockStatus);
    const isSignedIn = customerIdSelector(getState()) === details?.customerId;
    if (isSignedIn) dispatch(setCardPushStatus(status));
    return status;
  }, [dispatch, getState, details, card, spend, mockStatus]);

  useEffect(() => {
    if (!activeWallet || isWelcomed || !isEmailVerified) return;
    const welcome = async () => {
      const status = await getPushableCardInfo();
      // Others ask at the same time, and the customer may be elsewhere by now.
      const isLate = instoreWelcomeShownSelector(getState()) || !isOpenFor(RouteNames.INSTORE_PAY_WELCOME);
      if (!status?.canPushCard || isLate) return;
      navigate(RouteNames.INSTORE_PAY_WELCOME, { variant: activeWallet });
      dispatch(setInstoreWelcomeShown(true));
    };
    welcome().catch(() => {});
  }, [dispatch, getState, activeWallet, isWelcomed, isEmailVerified, getPushableCardInfo]);

  return { getPushableCard, getPushableCardInfo };
}
