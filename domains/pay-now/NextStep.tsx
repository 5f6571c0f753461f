import type { ReactNode } from 'react';
import { View } from 'react-native';
import { noFocusRing } from '@/ui/controls/focusRing';
import { useNextStep } from '@/ui/hooks/useNextStep';

export const NextStep = ({ children }: { children: ReactNode }) => (
  <View ref={useNextStep()} tabIndex={-1} collapsable={false} style={[noFocusRing, { gap: 24 }]}>
    {children}
  </View>
);
