import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useMixpanelExperiment } from '@/services/useMixpanelExperiment';
import { RouteNames } from '@/shared/navigation/routeNames';
import { customerSpendSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { useWhen } from '@/ui/hooks/useWhen';
import { Stack } from '../Stack';
import { screens } from '../screens';
import { screensOf } from '../screensOf';
import { tabStackOptions } from '../tabStackOptions';
import { transitions } from '../transitions';

export function ShopNavigator() {
  const isExpressOn = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const isNewFlowOn = useLDFlag(BooleanFlag.NEW_ECJ_FLOW_ENABLED);
  useMixpanelExperiment(true, {
    experimentName: 'Varbo Express',
    variantName: isExpressOn ? 'mvp' : 'none',
  });
  useMixpanelExperiment(true, { experimentName: 'New ECJ Flow', variantName: isNewFlowOn ? 'New' : 'Old' });

  const isScreenDue = useSelector(customerSpendSelector) !== undefined && !isNewFlowOn;
  useWhen(isScreenDue, () => screens[RouteNames.RETAILER_ANYWHERE].preload?.());

  return (
    <Stack.Navigator screenOptions={tabStackOptions}>
      {screensOf(RouteNames.SHOP_STACK, {
        [RouteNames.DASHBOARD]: { options: { headerShown: false, gestureEnabled: false } },
        [RouteNames.SEARCH_RETAILERS]: { options: { headerShown: false, ...transitions.fade } },
      })}
    </Stack.Navigator>
  );
}
