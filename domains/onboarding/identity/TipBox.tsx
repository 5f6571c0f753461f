import type { ReactNode } from 'react';
import { ElevatedBox } from '@/ui/layout/ElevatedBox';

/** The frame of one tip for taking a good photo. */
export const TipBox = ({ children }: { children: ReactNode }) => (
  <ElevatedBox horizontal centered alignSelf="stretch" mt="none" mb="s" role="listitem">
    {children}
  </ElevatedBox>
);
