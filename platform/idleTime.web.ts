// Safari doesn't say when it has nothing else to do.
window.requestIdleCallback ??= (run) => window.setTimeout(run);
window.cancelIdleCallback ??= window.clearTimeout;

export {};
