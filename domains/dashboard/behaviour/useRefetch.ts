import { useNavigation } from '@react-navigation/native';
import type { AppStateStatus } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { afterFrame } from '@/shared/device/afterFrame';
import { fetchCustomerPlan, fetchCustomerSpend, fetchTransactionDetail } from '@/state/customer/actions';
import { transactionDetailSelector } from '@/state/customer/purchaseSelectors';
import {
  activePurchaseUnlockSelector,
  customerPlanSelector,
  customerSpendSelector,
} from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { refreshStartupData } from '@/state/init';
import { fetchDynamicGroups } from '@/state/retailer/actions';
import { useAppStateHook } from '@/ui/hooks/useAppStateHook';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { useNavigationListener } from './useNavigationListener';

/**
 * Fetches the dashboard's records again at each return to the dashboard, since the customer may have paid or bought
 * something on another screen. With the flag on, that return only fetches the spend record, and each return to the app
 * fetches the others.
 */
export function useRefetch() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isOffloaded = useLDFlag(BooleanFlag.OFFLOAD_DATA_REFETCH);
  const isCardEnabled = useSelector(activePurchaseUnlockSelector)?.currentlyActive === true;
  const records = [
    useSelector(customerSpendSelector),
    useSelector(customerPlanSelector),
    useSelector(transactionDetailSelector),
  ];
  const isCovered = useIsCovered();

  const refetch = () => {
    dispatch(fetchCustomerSpend.start());
    if (isOffloaded) return;
    dispatch(fetchCustomerPlan.start());
    dispatch(fetchTransactionDetail.start());
    dispatch(fetchDynamicGroups.start());
  };
  // If the app opens on the dashboard, the first `focus` event precedes this listener, so nothing is fetched twice.
  // `afterFrame` lets the tab respond to the tap before the records are fetched.
  useNavigationListener('focus', () => afterFrame(refetch));

  useAppStateHook((state: AppStateStatus) => {
    if (state !== 'active') return;
    if (isOffloaded) dispatch(refreshStartupData.start());
    // While the app was in the background, the customer may have made the purchase for which the card is enabled. After
    // a bad connection, a record may also still be missing.
    const isDue = isCardEnabled || records.includes(undefined);
    if (isDue && !isCovered && navigation.isFocused()) refetch();
  });
}
