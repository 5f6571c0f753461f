import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

/**
 * Hides a screen as soon as it is closed. Otherwise, parts of it that fade out would still show over the next screen.
 * It is the first element on the screen, so that its clean-up runs before all others.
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
