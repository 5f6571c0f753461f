import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';

interface OutcomePageProps {
  children: ReactNode;
  /** Stay at the bottom, however much there is to read. */
  buttons: ReactNode;
}

/** A whole screen that tells whether a debit card was linked. */
export function OutcomePage({ children, buttons }: OutcomePageProps) {
  // Guests see a header above the page, which keeps clear of the status bar already.
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  return (
    <ScreenBox colorMode="light" expanded insetTopEnabled={isInApp} insetBottomEnabled>
      <ScrollableBox expanded ph="m" pv="l">
        {children}
      </ScrollableBox>
      <Box m="m" gap={8}>
        {buttons}
      </Box>
    </ScreenBox>
  );
}
