import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/app/services/analytics';
import { ProductCode, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import {
  OptionCategory,
  SingleOptionsType,
  TrackingContext,
  TrackingEventType,
  TrackingScreenName,
} from '@/shared/domain/tracking';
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

  const chooseUsual = useEffectEvent(() => {
    const usual = { NONE: undefined, NOW: payNow, BNPL: over6Weeks }[usualMethod];
    if (usual?.status.allowed && !chosen && !error) choose(usual);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: tried again once the error has gone.
  useEffect(() => chooseUsual(), [error]);

  const onTabPress = (product: PurchaseProduct) => {
    choose(product);
    mixpanelTrack(TrackingContext.ECJ_PAYMENT_SCHEDULE_SELECTION, {
      event_type: TrackingEventType.OPTION_SELECT,
      option_category: OptionCategory.SINGLE,
      option_ui_type: SingleOptionsType.RADIO_BUTTON,
      values_selected: wordFor(product.code),
      screen_name: TrackingScreenName.SELECT_PAYMENT_TERMS,
      ...purchase,
    });
  };

  /** For analytics. */
  const wordFor = (code: ProductCode) => {
    if (code === over6Weeks?.code) return 'payin4';
    return code === over3Months?.code ? 'po3' : 'payin1';
  };

  return { payNow, over6Weeks, over3Months, chosenCode: chosen?.code ?? '', onTabPress };
}
