// A browser gives a screen that lies behind another one no size. Told so, long lists would throw their rows away, and draw
// them all anew when the customer comes back.
const isShown = ({ target }: ResizeObserverEntry) => target.getClientRects().length > 0;

window.ResizeObserver = class extends ResizeObserver {
  constructor(onResize: ResizeObserverCallback) {
    super((entries, observer) => onResize(entries.filter(isShown), observer));
  }
};

export {};
