import { type ComponentType, Suspense } from 'react';
import { suspendingComponent } from './suspendingComponent';

/** A component whose module is loaded when it is first shown: `lazyComponent(() => import('./Map'), 'Map')` */
export function lazyComponent<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  const Component = suspendingComponent(load, name);
  return (props) => (
    <Suspense>
      <Component {...props} />
    </Suspense>
  );
}
