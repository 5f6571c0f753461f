import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { Box } from './Box';

/** The tabs can't be swiped while finger or mouse hold the content, even if they move outside of it. */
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
