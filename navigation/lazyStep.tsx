import { type ComponentType, useEffect } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';
import { lazyScreen } from './lazyScreen';

const steps: { preload: () => Promise<void> }[] = [];

/** In milliseconds. */
const FRAME = 16;

/**
 * Like `lazyScreen`, for a step of an application. As soon as one step shows, all others are loaded, one in each frame:
 * that way the screen that slides in doesn't falter.
 */
export function lazyStep<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<object>>>,
  name: Name,
): ComponentType<object> {
  const Screen = lazyScreen(load, name);
  steps.push(Screen);
  return () => {
    useEffect(() => {
      const loads = steps.map(({ preload }, index) => afterFrame(preload, index * FRAME));
      return () => {
        for (const cancel of loads) cancel();
      };
    }, []);
    return <Screen />;
  };
}
