import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';

/** The one component of a module that is loaded when it is first shown. */
export function lazyComponent<Props extends object>(
  load: () => Promise<Record<string, ComponentType<Props>>>,
  fallback?: ReactNode,
): ComponentType<Props> {
  const Component = lazy(async () => {
    const [component] = Object.values(await load());
    return { default: component as ComponentType<object> };
  });
  return (props) => (
    <Suspense fallback={fallback}>
      <Component {...props} />
    </Suspense>
  );
}
