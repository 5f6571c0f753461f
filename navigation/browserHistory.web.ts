import { goBack, navigationRef } from '@/shared/navigation/navigation';

interface State {
  routes: readonly { state?: State }[];
  index?: number;
  /** Of tabs. */
  history?: unknown[];
}

/** How often the customer can go back from here. */
function countWaysBack(state?: State): number {
  if (!state) return 0;
  const { routes, history, index = routes.length - 1 } = state;
  return (history ? history.length - 1 : index) + countWaysBack(routes[index]?.state);
}

/** How many entries of the browser's history the app has before this one. Its page keeps its address. */
const stepsTaken = (): number => window.history.state?.step ?? 0;
const enter = (step: number) => [{ step }, '', '/'] as const;

let isMoving = false;

function move(steps: number) {
  isMoving = steps !== 0;
  if (isMoving) window.history.go(steps);
}

/**
 * Gives each way back that the app has an entry in the browser's history, and no other: the browser's button does what
 * a phone's does, and never leads back into what is finished.
 */
export function followInBrowser() {
  if (isMoving) return;
  const taken = stepsTaken();
  const offered = countWaysBack(navigationRef.current?.getRootState());
  // Only once: any entry that is written calls off a press of the back button that is under way.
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
  // Some screens let nobody go back, and there is no way forward to what has been left.
  move(waysBack());
});
