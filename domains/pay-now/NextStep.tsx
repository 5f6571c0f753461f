import type { ReactNode } from 'react';
import { View } from 'react-native';
import { noFocusRing } from '@/ui/controls/focusRing';
import { useNextStep } from '@/ui/hooks/useNextStep';

interface NextStepProps {
  /** What is new in this part of the sheet; false while nothing is. By default the whole part is new as it appears. */
  news?: string | false;
  children: ReactNode;
}

/** Where a step of the sheet begins: screen readers say what is new there. */
export const NextStep = ({ news, children }: NextStepProps) => (
  <View ref={useNextStep(news)} tabIndex={-1} collapsable={false} style={[noFocusRing, { gap: 24 }]}>
    {children}
  </View>
);
