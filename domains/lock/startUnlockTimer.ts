import { startTimer } from '@/platform/performanceProfiler';
import { RouteNames } from '@/shared/navigation/routeNames';

/** Measures how long the app takes to open. The limit is higher than usual, since the session is restored first. */
export const startUnlockTimer = () =>
  startTimer({ source: RouteNames.PASSCODE_ENTER, renderTimeoutMillis: 45_000 });
