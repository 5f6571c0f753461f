import type { ReactElement } from 'react';

/** The banner at the top of the dashboard. */
export interface DashboardBanner {
  /** Draws the banner. It is called as a function, not used as an element. */
  Component: () => ReactElement;
  /** While the banner shows, nothing else on the dashboard can be used. */
  blockScreen?: boolean;
}
