interface Tracking {
  /** Otherwise only a few kinds of mistakes count. */
  allRejections: boolean;
  onUnhandled: (id: number, error: unknown) => void;
}

type Global = { HermesInternal?: { enablePromiseRejectionTracker?: (tracking: Tracking) => void } };

/** Tells `listener` of promises that fail while nobody waits for them. In development React Native reports these. */
export function hearForgottenPromises(listener: (error: unknown) => void) {
  if (__DEV__) return;
  const { HermesInternal } = globalThis as Global;
  const onUnhandled = (_id: number, error: unknown) => listener(error);
  HermesInternal?.enablePromiseRejectionTracker?.({ allRejections: true, onUnhandled });
}
