import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ProductCode, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { setPurchaseUnlockProduct } from '@/state/spend/products/actions';
import {
  customerAvailablePurchaseProductsSelector,
  getPurchaseProduct,
  retailerPurchaseUnlockProductSelector,
} from '@/state/spend/products/selectors';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { setPurchaseUnlockMethod } from '@/state/spend/unlock/actions';
import { preSelectedPurchaseMethod } from '@/state/spend/unlock/selectors';

const { PAY_IN_1, PAY_IN_1_LEGACY } = ProductCode;

/** Which products stand for which way to pay. The first that is offered counts. */
const PAY_NOW = [PAY_IN_1, PAY_IN_1_LEGACY];
const OVER_6_WEEKS = [
  ProductCode.PAY_IN_4_OVER_6_WEEKS_25_DOWN,
  ProductCode.PAY_IN_4_OVER_6_WEEKS_50_DOWN,
  ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY,
];
const OVER_3_MONTHS = [ProductCode.PAY_IN_4_OVER_3_MONTHS_25_DOWN];

/** What is offered and what is chosen. At first that is the customer's usual way to pay, if there is one. */
export function useProductChoice(error: boolean) {
  const dispatch = useDispatch();
  const products = useSelector(customerAvailablePurchaseProductsSelector);
  const chosen = useSelector(retailerPurchaseUnlockProductSelector);
  const usualMethod = useSelector(preSelectedPurchaseMethod);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);

  const firstOf = (codes: ProductCode[]) =>
    codes.map((code) => getPurchaseProduct(products, code)).find((product) => product !== null);
  const payNow = firstOf(PAY_NOW);
  const over6Weeks = firstOf(OVER_6_WEEKS);
  const over3Months = firstOf(OVER_3_MONTHS);

  const choose = (product: PurchaseProduct) => {
    dispatch(setPurchaseUnlockProduct(product));
    const isPaidNow = PAY_NOW.some((code) => code === product.code);
    dispatch(setPurchaseUnlockMethod(isPaidNow ? PurchaseUnlockMethod.NOW : PurchaseUnlockMethod.BNPL));
  };

  const usual = { NONE: undefined, NOW: payNow, BNPL: over6Weeks }[usualMethod];
  const isUsualDue = usual?.status.allowed === true && !chosen && !error;
  const chooseUsual = useEffectEvent(() => {
    if (usual) choose(usual);
  });
  useEffect(() => {
    if (isUsualDue) chooseUsual();
  }, [isUsualDue]);

  /** For analytics. */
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
    chosenCode: chosen?.code ?? '',
    /** The usual way to pay is chosen in a moment. */
    isUsualDue,
    choose,
    describeChoice,
  };
}
