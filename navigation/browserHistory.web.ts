import { goBack, navigationRef } from '@/shared/navigation/navigation';

interface State {
  routes: readonly { state?: State }[];
  index?: number;
  /** Only tab navigators have this list: the tabs that the customer can go back to, then the open one. */
  history?: unknown[];
}

/** How many times the customer can go back in the app. */
function countWaysBack(state?: State): number {
  if (!state) return 0;
  const { routes, history, index = routes.length - 1 } = state;
  return (history ? history.length - 1 : index) + countWaysBack(routes[index]?.state);
}

/** How many entries the app has in the browser's history before the current one. All have the same address. */
const stepsTaken = (): number => window.history.state?.step ?? 0;
const enter = (step: number) => [{ step }, '', '/'] as const;

let isMoving = false;

function move(steps: number) {
  isMoving = steps !== 0;
  if (isMoving) window.history.go(steps);
}

/**
 * Keeps one entry in the browser's history for each step that the customer can go back in the app. So the browser's
 * back button does what a phone's does, and never leads back into what is finished.
 */
export function followInBrowser() {
  if (isMoving) return;
  const taken = stepsTaken();
  const offered = countWaysBack(navigationRef.current?.getRootState());
  // Only the first time: writing an entry would cancel a press of the back button that is under way.
  if (!window.history.state) window.history.replaceState(...enter(taken));
  for (let step = taken + 1; step <= offered; step++) window.history.pushState(...enter(step));
  if (offered < taken) move(offered - taken);
}

window.addEventListener('popstate', () => {
  if (isMoving) {
    isMoving = false;
    followInBrowser();
    return;
  }
  const waysBack = () => countWaysBack(navigationRef.current?.getRootState()) - stepsTaken();
  for (let step = waysBack(); step > 0; step--) goBack();
  // Undoes the browser's step where the app hasn't followed it: some screens let nobody go back, and a screen that was
  // left can't be reached by going forward.
  move(waysBack());
});
