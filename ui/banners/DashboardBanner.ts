import type { ReactElement } from 'react';

/** A banner at the top of the dashboard. */
export interface DashboardBanner {
  /** Draws the banner. Call it as a function: as an element, each new `Component` would start the banner afresh. */
  Component: () => ReactElement;
  /** While the banner shows, nothing else on the dashboard can be used. */
  blockScreen?: boolean;
}
