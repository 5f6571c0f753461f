import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { Box } from './Box';

/** A browser tells when the finger or the mouse is let go, wherever that happens. */
export function KeepsTab({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const view = useRef<HostInstance>(null);

  useEffect(() => {
    const leaving = new AbortController();
    const listen = { capture: true, signal: leaving.signal };
    let isHeld = false;
    const note = (isHeldNow: boolean) => () => {
      if (isHeld !== isHeldNow) navigation.setOptions({ swipeEnabled: !isHeldNow });
      isHeld = isHeldNow;
    };
    (view.current as HTMLElement | null)?.addEventListener('pointerdown', note(true), listen);
    window.addEventListener('pointerup', note(false), listen);
    window.addEventListener('pointercancel', note(false), listen);
    return () => leaving.abort();
  }, [navigation]);
  return <Box ref={view}>{children}</Box>;
}
