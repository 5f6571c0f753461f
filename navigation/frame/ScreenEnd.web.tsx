import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

/**
 * Stands before what is on a screen. What fades out when it goes would otherwise do so over the next screen, once its
 * own has gone.
 */
export function ScreenEnd() {
  const mark = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    const screen = (mark.current as HTMLElement | null)?.parentElement;
    if (!screen) return;
    screen.style.display = '';
    return () => {
      screen.style.display = 'none';
    };
  }, []);
  return <View ref={mark} style={{ display: 'none' }} />;
}
