import type { ReactNode } from 'react';
import { ElevatedBox } from '@/ui/layout/ElevatedBox';

/** One of the tips for a photo that passes. */
export const TipBox = ({ children }: { children: ReactNode }) => (
  <ElevatedBox horizontal centered alignSelf="stretch" mt="none" mb="s" role="listitem">
    {children}
  </ElevatedBox>
);
