import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useDeepLinkEnv } from '@/navigation/links/useDeepLinkEnv';
import { useDeepLinkNotification } from '@/navigation/notifications/useDeepLinkNotification';
import { useOneSignalInitialization } from '@/navigation/notifications/useOneSignalInitialization';
import { AnimatedSplashScreen } from '@/navigation/splash/AnimatedSplashScreen';
import { setAppReady } from '@/state/auth/actions';
import { appInitialisation, appSDKsReadySelector } from '@/state/init';
import { AppTree } from './AppTree';
import { useUpdateReadiness } from './useUpdateReadiness';

export function App() {
  const dispatch = useDispatch();
  const areSDKsReady = useSelector(appSDKsReadySelector);

  useLayoutEffect(() => {
    dispatch(setAppReady(false));
  }, [dispatch]);

  const { loaded: isPushReady } = useOneSignalInitialization();
  useDeepLinkEnv();
  useDeepLinkNotification();

  useEffect(() => {
    dispatch(appInitialisation.start());
  }, [dispatch]);

  useUpdateReadiness();

  return (
    <>
      {areSDKsReady && isPushReady && <AppTree />}
      <AnimatedSplashScreen />
    </>
  );
}
