import { useNavigation } from '@react-navigation/native';
import type { AppStateStatus } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { afterFrame } from '@/shared/device/afterFrame';
import { fetchCustomerPlan, fetchCustomerSpend, fetchTransactionDetail } from '@/state/customer/actions';
import { activePurchaseUnlockSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { refreshStartupData } from '@/state/init';
import { fetchDynamicGroups } from '@/state/retailer/actions';
import { useAppStateHook } from '@/ui/hooks/useAppStateHook';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { useNavigationListener } from './useNavigationListener';

/**
 * Keeps what the dashboard shows up to date: at each return to it, or, with the flag on, mostly when the customer comes
 * back to the app. Where it opens in front, everything has just been fetched. Behind another screen, that may have taken
 * a payment or a purchase since.
 */
export function useRefetch() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isOffloaded = useLDFlag(BooleanFlag.OFFLOAD_DATA_REFETCH);
  const isCardEnabled = useSelector(activePurchaseUnlockSelector)?.currentlyActive === true;
  const isCovered = useIsCovered();

  const refetch = () => {
    dispatch(fetchCustomerSpend.start());
    if (isOffloaded) return;
    dispatch(fetchCustomerPlan.start());
    dispatch(fetchTransactionDetail.start());
    dispatch(fetchDynamicGroups.start());
  };
  // The navigators load late: a screen that opens in front hears nothing of it. The tab answers first.
  useNavigationListener('focus', () => afterFrame(refetch));

  useAppStateHook((state: AppStateStatus) => {
    if (state !== 'active') return;
    if (isOffloaded) dispatch(refreshStartupData.start());
    // The purchase that the card was enabled for may have been made.
    if (isCardEnabled && !isCovered && navigation.isFocused()) refetch();
  });
}
