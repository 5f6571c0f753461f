import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useShoppingTrip } from '@/domains/enable-card/enable/useShoppingTrip';
import { afterFrame } from '@/shared/device/afterFrame';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { fetchCustomerSpend } from '@/state/customer/actions';
import type { RootState } from '@/state/rootState';
import { setCurrentRetailer, setRefreshRetailer } from '@/state/spend/retailer/actions';
import { currentRetailerSelector, retailerRefreshRetailerSelector } from '@/state/spend/retailer/selectors';
import { setPurchaseUnlockChannel } from '@/state/spend/unlock/actions';
import { inStoreSelector } from '@/state/spend/unlock/selectors';
import { type Place, usePurchaseData } from './usePurchaseData';
import { useUnlockState } from './useUnlockState';
import { visitBegins, visitEnds } from './visitActions';

export interface VisitProps extends Place {
  /** The next purchase begins anew. */
  onOver: () => void;
}

/** Keeps the choices in the store those of this visit, and of no other. */
export function useVisit({ onOver, ...place }: VisitProps) {
  const { isVarboAnywhere, retailerId, departmentId } = place;
  const { dispatch, getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const [hasBegun, setBegun] = useState(false);
  const { isSpendHere, unlockActive, hasEnded } = useUnlockState(retailerId);
  const { load, ...data } = usePurchaseData(place, unlockActive);

  // As long as this very record is the current one, nobody has begun to buy elsewhere.
  const [purchase] = useState({ id: retailerId, departmentId });
  const isCurrent = useSelector(currentRetailerSelector) === purchase;

  const begin = useEffectEvent(() => {
    for (const action of visitBegins) dispatch(action);
    dispatch(setCurrentRetailer(purchase));
    load();
    setBegun(true);
  });
  useEffect(() => {
    // All of the app behind the page hears of what begins here.
    const callOff = afterFrame(() => begin());
    return () => {
      callOff();
      // A page that opens over this one may have begun already.
      if (currentRetailerSelector(getState()) !== purchase) return;
      for (const action of visitEnds) dispatch(action);
    };
  }, [dispatch, getState, purchase]);

  const isOver = hasBegun && isFocused && (hasEnded || !isCurrent);
  const isSpendMissing = hasBegun && isFocused && !isSpendHere;
  const startOver = useEffectEvent(onOver);
  useEffect(() => {
    if (isOver) startOver();
    else if (isSpendMissing) dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));
  }, [isOver, isSpendMissing, dispatch, retailerId, departmentId]);

  useShoppingTrip({
    // The card works for one purchase, and that may have been made.
    onReturn: () => {
      if (unlockActive && isFocused) dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));
    },
  });

  const isRefreshDue = useSelector(retailerRefreshRetailerSelector) && hasBegun;
  const refresh = useEffectEvent(() => {
    load();
    dispatch(setRefreshRetailer(false));
  });
  useEffect(() => {
    if (isRefreshDue) refresh();
  }, [isRefreshDue]);

  const isInStore = useSelector(inStoreSelector);
  const followsShop = hasBegun && !isVarboAnywhere && !unlockActive;
  useEffect(() => {
    if (!followsShop) return;
    dispatch(setPurchaseUnlockChannel(PurchaseUnlockChannel[isInStore ? 'INSTORE' : 'ONLINE']));
  }, [dispatch, followsShop, isInStore]);

  return { ...data, load, hasBegun, unlockActive };
}
