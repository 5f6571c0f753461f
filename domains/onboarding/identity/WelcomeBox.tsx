import type { ReactNode } from 'react';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';

/** The frame of each welcome page of the identity check. */
export const WelcomeBox = ({ testID, children }: { testID: string; children: ReactNode }) => (
  <ScrollableBox bounces={false} flexGrow={1} centered justifyContent="center" ph="l" pv="m" testID={testID}>
    {children}
  </ScrollableBox>
);
