import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ECJBottomDrawerProvider } from '@/domains/enable-card/ECJBottomDrawerProvider';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddOnNavigationContainerReady } from '@/services/logging';
import { navigationRef } from '@/shared/navigation/navigation';
import { colors } from '@/shared/theme/colors';
import { setPerformanceReporting } from '@/state/app/actions';
import { appStartAuth } from '@/state/auth/actions';
import { authIsAppReadySelector } from '@/state/auth/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { globalLoaderRequest } from '@/state/globalLoader';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { ModalProvider } from '@/ui/overlays/ModalProvider';
import { followInBrowser } from './browserHistory';
import { ScreenFrame } from './frame/ScreenFrame';
import { RootNavigator } from './RootNavigator';
import { Scene } from './scene';
import { useBrokenOff } from './useBrokenOff';
import { useCountryProperties } from './useCountryProperties';
import { useScene } from './useScene';
import { useScreenViews } from './useScreenViews';

/** Gives the screens no web addresses. With addresses, a browser would turn the tabs into links. */
const NO_ADDRESSES = { enabled: false, prefixes: [] };

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.white } };

/** Chooses the scene. Navigation starts afresh when the scene changes, or a sign-out ends an application for credit. */
export function RootRouter() {
  const dispatch = useDispatch();
  const scene = useScene();
  const brokenOff = useBrokenOff();
  const isAppReady = useSelector(authIsAppReadySelector);
  const isMeasured = useLDFlag(BooleanFlag.PERFORMANCE_REPORTING);
  const screenViews = useScreenViews();
  useCountryProperties();

  useEffect(() => {
    dispatch(appStartAuth());
    mixpanelTrack('app_init');
  }, [dispatch]);

  useWhen(isAppReady, () => dispatch(globalLoaderRequest(false)));

  useEffect(() => {
    if (isMeasured !== undefined) dispatch(setPerformanceReporting(isMeasured));
  }, [dispatch, isMeasured]);

  if (scene === Scene.NONE) return null;
  return (
    <NavigationContainer
      key={`${scene} ${brokenOff}`}
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      linking={NO_ADDRESSES}
      navigationInChildEnabled
      onReady={() => {
        ddOnNavigationContainerReady();
        screenViews.start();
        followInBrowser();
      }}
      onStateChange={() => {
        screenViews.update();
        followInBrowser();
      }}
    >
      <Box expanded role="main">
        <ScreenFrame name="App">
          <ModalProvider>
            <ECJBottomDrawerProvider>
              <RootNavigator scene={scene} />
            </ECJBottomDrawerProvider>
          </ModalProvider>
        </ScreenFrame>
      </Box>
    </NavigationContainer>
  );
}
