import { useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setPurchaseDefaultSettingOrigin } from '@/state/spend/unlock/actions';
import { purchaseDefaultSettingOriginSelector } from '@/state/spend/unlock/selectors';
import { TitleNavHeader } from '@/ui/headers/TitleNavHeader';
import { useScreenBackButton } from '@/ui/hooks/useScreenBackButton';
import { purchaseSettingsMessages as messages } from './messages';

/** Takes customers who came from the dashboard straight back to it, past My Account, which lies beneath this screen. */
export function useWayBackToDashboard() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFromDashboard = useSelector(purchaseDefaultSettingOriginSelector) === RouteNames.DASHBOARD;

  const leave = useCallback(() => {
    dispatch(setPurchaseDefaultSettingOrigin(null));
    navigate(...destinations.dashboard());
  }, [dispatch]);

  useLayoutEffect(() => {
    if (!isFromDashboard) return;
    const header = () => <TitleNavHeader title={messages.purchaseSettings} onBack={leave} />;
    navigation.setOptions({ header, gestureEnabled: false });
  }, [navigation, isFromDashboard, leave]);

  useScreenBackButton(() => {
    if (!isFromDashboard) return false;
    leave();
    return true;
  });
}
