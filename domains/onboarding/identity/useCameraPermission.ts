import { StackActions, useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { openDeviceSettings } from '@/platform/deviceSettings';
import { PermissionStatus } from '@/platform/permissionStatus';
import { permissions } from '@/platform/permissions';
import { mixpanelTrack } from '@/services/analytics';
import { ddError } from '@/services/logging';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { useAppStateHook } from '@/ui/hooks/useAppStateHook';
import { useLeaveCheck } from './useLeaveCheck';

/** Leads back to the start of the identity check once the customer has allowed the camera in the device's settings. */
export function useCameraPermission() {
  const navigation = useNavigation();
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  const leave = useLeaveCheck();

  useAppStateHook(async () => {
    const camera = await permissions.checkCamera().catch(() => PermissionStatus.UNAVAILABLE);
    if (camera === PermissionStatus.GRANTED)
      navigation.dispatch(StackActions.popTo(RouteNames.ONFIDO_WELCOME));
  });

  return {
    openSettings: () =>
      openDeviceSettings().then(
        () => mixpanelTrack('onfido_flow_settings_opened'),
        (error) => {
          ddError('Onfido', { message: 'Failed to go to settings', error });
          mixpanelTrack('onfido_flow_settings_failed');
        },
      ),
    defer() {
      mixpanelTrack('onfido_flow_camera_deferred');
      if (isInApp) navigate(...destinations.dashboard());
      else leave();
    },
  };
}
