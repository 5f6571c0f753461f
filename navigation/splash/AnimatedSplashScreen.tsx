import { useState } from 'react';
import { useSelector } from 'react-redux';
import { appSplashScreenHiddenSelector } from '@/state/app/selectors';
import { framePhone } from '../phoneFrame';
import { SplashView } from './SplashView';

framePhone();

/** Takes over from the native splash screen, and comes back whenever the app marks it as shown again. */
export function AnimatedSplashScreen() {
  const isHidden = useSelector(appSplashScreenHiddenSelector);
  const [isLoaded, setLoaded] = useState(false);
  const [isGone, setGone] = useState(false);

  if (isGone && isLoaded && !isHidden) setGone(false);
  if (isGone) return null;
  return (
    <SplashView
      isLoaded={isLoaded}
      isLeaving={isHidden}
      onLoad={() => setLoaded(true)}
      onGone={() => setGone(true)}
    />
  );
}
