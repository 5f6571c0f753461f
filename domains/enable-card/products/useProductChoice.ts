import { useDispatch, useSelector } from 'react-redux';
import { type ProductCode, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { setPurchaseUnlockProduct } from '@/state/spend/products/actions';
import {
  customerAvailablePurchaseProductsSelector,
  findWaysToPay,
  retailerPurchaseUnlockProductSelector,
} from '@/state/spend/products/selectors';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { setPurchaseUnlockMethod } from '@/state/spend/unlock/actions';
import { preSelectedPurchaseMethod, unlockActiveSelector } from '@/state/spend/unlock/selectors';
import { useWhen } from '@/ui/hooks/useWhen';

/** The ways to pay, and which one is chosen. The customer's usual way, if there is one, is chosen at first. */
export function useProductChoice(error: boolean) {
  const dispatch = useDispatch();
  const products = useSelector(customerAvailablePurchaseProductsSelector);
  const chosen = useSelector(retailerPurchaseUnlockProductSelector);
  const isUnlocked = useSelector(unlockActiveSelector);
  const usualMethod = useSelector(preSelectedPurchaseMethod);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);

  const { payNow, over6Weeks, over3Months } = findWaysToPay(products);

  const choose = (product: PurchaseProduct) => {
    if (isUnlocked) return;
    dispatch(setPurchaseUnlockProduct(product));
    const isPaidNow = product.code === payNow?.code;
    dispatch(setPurchaseUnlockMethod(isPaidNow ? PurchaseUnlockMethod.NOW : PurchaseUnlockMethod.BNPL));
  };

  const usual = { NONE: undefined, NOW: payNow, BNPL: over6Weeks }[usualMethod];
  const isUsualDue = usual?.status.allowed === true && !chosen && !error;
  useWhen(isUsualDue, () => {
    if (usual) choose(usual);
  });

  /** What analytics calls this way to pay. */
  const wordFor = (code: ProductCode) => {
    if (code === over6Weeks?.code) return 'payin4';
    return code === over3Months?.code ? 'po3' : 'payin1';
  };
  const describeChoice = ({ code }: PurchaseProduct) => ({
    values_selected: wordFor(code),
    screen_name: TrackingScreenName.SELECT_PAYMENT_TERMS,
    ...purchase,
  });

  return {
    payNow,
    over6Weeks,
    over3Months,
    /** What the customer has chosen. It is none of the three above if it isn't offered any more. */
    chosen,
    /** The customer's usual way to pay is about to be chosen for them. */
    isUsualDue,
    choose,
    describeChoice,
  };
}
