import { type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, Platform, View } from 'react-native';
import { noFocusRing } from '@/shared/ui/controls/focusRing';

/** What had the focus has gone: whoever goes by the keyboard goes on from here. */
export function NextStep({ children }: { children: ReactNode }) {
  const area = useRef<HostInstance>(null);
  useEffect(() => {
    if (Platform.OS === 'web') area.current?.focus();
  }, []);
  return (
    <View ref={area} tabIndex={-1} style={[noFocusRing, { gap: 24 }]}>
      {children}
    </View>
  );
}
