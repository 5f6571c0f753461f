import { type ComponentType, useEffect } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';
import { lazyScreen } from './lazyScreen';

interface Preloaded {
  preload: () => Promise<void>;
}

/** As `lazyScreen`, for a step of a journey: while its customer is there, what may come next is loaded. */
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
