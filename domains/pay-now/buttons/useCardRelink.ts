import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddInfo } from '@/services/logging';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchDebitCardRelinkRequired } from '@/state/customer/actions';
import { customerDebitCardRelinkRequiredSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { setPayNowModalOpened, setPayNowOptionSelected } from '@/state/spend/payNow/actions';
import type { PaymentSubject } from '@/state/spend/payNow/types';
import type { PayOptionName } from '../options/PayOption';

/** Whether the debit card has to be linked again before it can pay, because it isn't enrolled for 3-D Secure. */
export function useCardRelink() {
  const dispatch = useDispatch();
  const has3ds = useLDFlag(BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE);
  const isRequired = useSelector(customerDebitCardRelinkRequiredSelector);
  const isLoading = useLoading(fetchDebitCardRelinkRequired.loadingKey);

  // Must stay the same function: it is a dependency of the effect that asks the back end.
  const refreshRelinkCardCheck = useCallback(() => {
    if (has3ds) dispatch(fetchDebitCardRelinkRequired.start());
  }, [dispatch, has3ds]);
  useEffect(refreshRelinkCardCheck, [refreshRelinkCardCheck]);

  /** Leads to the screen that links a card. The payment sheet closes, and opens again when the customer comes back. */
  const linkCardAgain = (subject: PaymentSubject, option?: PayOptionName) => {
    ddInfo('Pay Now: Card details update required, navigating to Add Cad Details screen');
    navigate(...destinations.addDebitCard({ navigatedFrom: RouteNames.PAYMENT_DETAILS }));
    if (option) dispatch(setPayNowOptionSelected(option));
    dispatch(setPayNowModalOpened(subject));
  };
  return { needToLinkCardAgain: has3ds && isRequired, isLoading, refreshRelinkCardCheck, linkCardAgain };
}
