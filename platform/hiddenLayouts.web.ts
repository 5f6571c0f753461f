// A browser reports that a screen behind another one has no size. Long lists must not hear of it: they would drop their
// rows, and draw them all anew when the customer comes back.
const isShown = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;

window.ResizeObserver = class extends ResizeObserver {
  constructor(onResize: ResizeObserverCallback) {
    super((entries, observer) => onResize(entries.filter(isShown), observer));
  }
};

export {};
