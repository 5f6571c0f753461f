import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';

/**
 * Hides the box around it, such as a screen or a sheet's content, as soon as that is taken away. Otherwise, parts of it
 * that fade out would still show over what comes next. It is the first element in the box, so that its clean-up runs
 * before all others.
 */
export function HideOnClose() {
  const mark = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    const box = (mark.current as HTMLElement | null)?.parentElement;
    if (!box) return;
    box.style.display = '';
    return () => {
      box.style.display = 'none';
    };
  }, []);
  return <View ref={mark} style={{ display: 'none' }} />;
}
