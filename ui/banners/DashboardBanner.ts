import type { ReactElement } from 'react';

/** What the dashboard tells the customer above everything else. */
export interface DashboardBanner {
  /** Gives the whole banner. Called where that is to stand. */
  Component: () => ReactElement;
  /** Meanwhile nothing else on the dashboard can be used. */
  blockScreen?: boolean;
}
