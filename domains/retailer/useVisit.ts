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
import { useWhen } from '@/ui/hooks/useWhen';
import { type Place, usePurchaseData } from './usePurchaseData';
import { useUnlockState } from './useUnlockState';
import { visitBegins, visitEnds } from './visitActions';

export interface VisitProps extends Place {
  /** Called when this purchase is over, so that the next one begins anew. */
  onOver: () => void;
}

/** Loads what the purchase needs, and clears the choices in the store when the visit begins and when it ends. */
export function useVisit({ onOver, ...place }: VisitProps) {
  const { isVarboAnywhere, retailerId, departmentId } = place;
  const { dispatch, getState } = useStore<RootState>();
  const isFocused = useIsFocused();
  const [hasBegun, setBegun] = useState(false);
  const { isSpendHere, unlockActive, hasEnded } = useUnlockState(retailerId);
  const { load, ...data } = usePurchaseData(place, unlockActive);

  // While the store holds this very object, no other page has begun a purchase.
  const [purchase] = useState({ id: retailerId, departmentId });
  const isCurrent = useSelector(currentRetailerSelector) === purchase;

  const begin = useEffectEvent(() => {
    for (const action of visitBegins) dispatch(action);
    dispatch(setCurrentRetailer(purchase));
    load();
    setBegun(true);
  });
  useEffect(() => {
    // After the frame: these actions also redraw screens behind the page, which would delay it.
    const callOff = afterFrame(() => begin());
    return () => {
      callOff();
      // Another page may have begun its own purchase by now: then the choices in the store belong to it.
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
    // The card works for one purchase, which may have been made meanwhile: then it isn't enabled any more.
    onReturn: () => {
      if (unlockActive && isFocused) dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));
    },
  });

  const isRefreshDue = useSelector(retailerRefreshRetailerSelector) && hasBegun;
  useWhen(isRefreshDue, () => {
    load();
    dispatch(setRefreshRetailer(false));
  });

  const isInStore = useSelector(inStoreSelector);
  const followsShop = hasBegun && !isVarboAnywhere && !unlockActive;
  useEffect(() => {
    if (!followsShop) return;
    dispatch(setPurchaseUnlockChannel(PurchaseUnlockChannel[isInStore ? 'INSTORE' : 'ONLINE']));
  }, [dispatch, followsShop, isInStore]);

  return { ...data, load, hasBegun, unlockActive };
}
