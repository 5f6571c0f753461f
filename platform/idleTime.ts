// Nothing to do on phones: they have `requestIdleCallback`, which only Safari lacks.
export {};
