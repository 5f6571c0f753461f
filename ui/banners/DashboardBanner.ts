import type { ReactElement } from 'react';

/** What the dashboard tells the customer above everything else. */
export interface DashboardBanner {
  /** Draws the banner. It is called as a function, not used as an element. */
  Component: () => ReactElement;
  /** While the banner shows, nothing else on the dashboard can be used. */
  blockScreen?: boolean;
}
