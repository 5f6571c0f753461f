/** Hears the browser's back button, where the browser tells of it. True keeps the page where it is. */
export function hearBrowserBack(answer: () => boolean | undefined, signal: AbortSignal) {
  listen(answer, { signal });
}

/** For what lies over the whole app: nothing beneath hears of the button. */
export function takeBrowserBack(close: () => void, signal: AbortSignal) {
  const take = (event: NavigateEvent) => {
    event.stopImmediatePropagation();
    close();
    return true;
  };
  listen(take, { signal, capture: true });
  // The app beneath may go back to its first page meanwhile.
  window.navigation?.addEventListener('currententrychange', () => standOnPage(window.navigation), { signal });
}

function listen(answer: (event: NavigateEvent) => boolean | undefined, options: AddEventListenerOptions) {
  if (!window.navigation) return;
  standOnPage(window.navigation);
  const keep = (event: NavigateEvent) => {
    // The app's own steps back come here too.
    const isPressed = event.navigationType === 'traverse' && event.userInitiated;
    if (isPressed && event.cancelable && answer(event)) event.preventDefault();
  };
  window.navigation.addEventListener('navigate', keep, options);
}

/** Nothing keeps a browser from leaving the app at its first page. */
function standOnPage(navigation: Navigation) {
  const before = navigation.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  if (!before?.sameDocument) history.pushState(history.state, '');
}
