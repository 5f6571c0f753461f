import { type ComponentType, useEffect } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';
import { lazyScreen } from './lazyScreen';

interface Preloaded {
  preload: () => Promise<void>;
}

/** Like `lazyScreen`, for a step of a journey: while the customer is on it, the steps in `next` are loaded. */
export function lazyStep<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<object>>>,
  name: Name,
  ...next: Preloaded[]
): ComponentType<object> & Preloaded {
  const Screen = lazyScreen(load, name);
  return Object.assign(
    () => (
      <>
        <Screen />
        <LoadAhead steps={next} />
      </>
    ),
    { preload: Screen.preload },
  );
}

function LoadAhead({ steps }: { steps: Preloaded[] }) {
  useEffect(
    () =>
      afterFrame(() => {
        for (const { preload } of steps) preload();
      }),
    [steps],
  );
  return null;
}
