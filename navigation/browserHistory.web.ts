import { answerBack, watchHearing } from '@/platform/browserBack';
import { goBack, navigationRef } from '@/shared/navigation/navigation';

interface State {
  routes: readonly { key?: string; state?: State }[];
  index?: number;
  /** Only tab navigators have this list: the tabs that the customer can go back to, then the open one. */
  history?: readonly { key?: string }[];
}

/** How many times the customer can go back in the app. */
function countWaysBack(state?: State): number {
  if (!state) return 0;
  const { routes, history, index = routes.length - 1 } = state;
  const reached = history
    ? routes.filter(({ key }) => history.some((tab) => tab.key === key))
    : routes.slice(0, index + 1);
  return reached.reduce((count, route) => count + countWaysBack(route.state), reached.length - 1);
}

/** How many presses of the browser's back button the app has a use for. Each open dialog takes one. */
const countSteps = () =>
  countWaysBack(navigationRef.current?.getRootState() as State | undefined) +
  document.querySelectorAll('[aria-modal]').length;

/** How many entries the app has in the browser's history before the current one. All have the same address. */
const stepsTaken = (): number => window.history.state?.step ?? 0;
const enter = (step: number) => [{ step }, '', '/'] as const;

/** While the app itself moves through the history: how many entries will lie before the one where it arrives. */
let goal: number | undefined;
/** Whether the customer has touched the app since they last pressed the browser's back button. */
let isTouched = true;

function move(steps: number) {
  goal = stepsTaken() + steps;
  const pages = window.navigation;
  const target = pages?.entries()[(pages.currentEntry?.index ?? 0) + steps];
  // `go` would also count the pages that were opened in a frame, such as the articles of the help centre.
  if (target) pages?.traverseTo(target.key).committed?.catch(() => {});
  else window.history.go(steps);
}

/**
 * Keeps one entry in the browser's history for each step that the customer can go back in the app. So the browser's
 * back button does what a phone's does, and never leads back into what is finished.
 */
export function followInBrowser() {
  if (goal !== undefined) return;
  const taken = stepsTaken();
  const offered = countSteps();
  // Only the first time: writing an entry would cancel a press of the back button that is under way.
  if (!window.history.state) window.history.replaceState(...enter(taken));

  if (offered < taken) move(offered - taken);
  // The entry that the customer has just left by going back can be used again.
  else if (!isTouched && taken === 0 && offered > 0) move(1);
  // The back button passes over entries that were written before a touch. It could leave the app.
  else if (isTouched && navigator.userActivation?.hasBeenActive !== false)
    for (let step = taken + 1; step <= offered; step++) window.history.pushState(...enter(step));
}

function noteTouch() {
  isTouched = true;
  followInBrowser();
}

window.addEventListener('pointerup', noteTouch, { capture: true });
window.addEventListener('keydown', noteTouch, { capture: true });
// Later, when the dialog has been drawn or has gone.
watchHearing(() => setTimeout(followInBrowser));

window.addEventListener('popstate', () => {
  const isOwn = stepsTaken() === goal;
  goal = undefined;
  if (!isOwn) {
    isTouched = false;
    // The forward button does nothing: a screen that was left can't be reached again.
    const isBack = stepsTaken() < countSteps();
    // One step, however far the browser went: some pass over entries on which the customer has touched nothing.
    if (isBack && !answerBack()) goBack();
  }
  followInBrowser();
});
