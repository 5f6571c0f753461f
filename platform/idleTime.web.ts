// Safari has no `requestIdleCallback`, so there the callback runs as soon as a timer can call it.
window.requestIdleCallback ??= (run) => window.setTimeout(run);
window.cancelIdleCallback ??= window.clearTimeout;

export {};
