import { startTimer } from '@/platform/performanceProfiler';
import { RouteNames } from '@/shared/navigation/routeNames';

/** Measures how long the app takes to open. The session is restored in that time, too. */
export const startUnlockTimer = () =>
  startTimer({ source: RouteNames.PASSCODE_ENTER, renderTimeoutMillis: 45_000 });
