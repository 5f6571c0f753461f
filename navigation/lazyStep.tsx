import { type ComponentType, useEffect } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';
import { lazyScreen } from './lazyScreen';

/** All steps, in the order in which `screens.ts` names them. */
const steps: { preload: () => Promise<void> }[] = [];

/** From a list of tasks, one tap can lead to any of so many steps. */
const AHEAD = 10;

/** Like `lazyScreen`, for a step of an application. While it shows, the steps named after it are loaded. */
export function lazyStep<Name extends string>(
  load: () => Promise<Record<Name, ComponentType<object>>>,
  name: Name,
): ComponentType<object> {
  const Screen = lazyScreen(load, name);
  const place = steps.push(Screen);
  const loadNext = () => {
    for (const { preload } of steps.slice(place, place + AHEAD)) preload();
  };
  return () => {
    useEffect(() => afterFrame(loadNext), []);
    return <Screen />;
  };
}
