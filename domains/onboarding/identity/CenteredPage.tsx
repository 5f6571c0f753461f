import type { ReactNode } from 'react';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';

/** A white page with its content in the middle. What doesn't fit scrolls. */
export const CenteredPage = ({ children }: { children?: ReactNode }) => (
  <ScreenBox colorMode="light" expanded insetBottomEnabled>
    <ScrollableBox bounces={false} flexGrow={1} centered justifyContent="center" ph="l" pv="l">
      {children}
    </ScrollableBox>
  </ScreenBox>
);
