/**
 * Calls `answer` when the customer presses the browser's back button. If it returns true, the page stays open. After a
 * second press without a tap in between, the browser goes back without asking.
 */
export function hearBrowserBack(answer: () => boolean | undefined, signal: AbortSignal) {
  listen(answer, { signal });
}

/** For a page or dialog over the whole app: the browser's back button calls `close`, and the app beneath stays. */
export function takeBrowserBack(close: () => void, signal: AbortSignal) {
  const take = (event: NavigateEvent) => {
    event.stopImmediatePropagation();
    close();
    return true;
  };
  listen(take, { signal, capture: true });
  // The app beneath may go back to its first page meanwhile. From there the button would leave the app.
  window.navigation?.addEventListener('currententrychange', () => standOnPage(window.navigation), { signal });
}

function listen(answer: (event: NavigateEvent) => boolean | undefined, options: AddEventListenerOptions) {
  if (!window.navigation) return;
  standOnPage(window.navigation);
  const keep = (event: NavigateEvent) => {
    // The app's own steps back come here too: only the customer's press counts.
    const isPressed = event.navigationType === 'traverse' && event.userInitiated;
    if (isPressed && event.cancelable && answer(event)) event.preventDefault();
  };
  window.navigation.addEventListener('navigate', keep, options);
}

/** On the app's first page, the back button always leaves the app. So this adds a second page to the history. */
function standOnPage(navigation: Navigation) {
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (!before?.sameDocument) history.pushState(history.state, '');
}
