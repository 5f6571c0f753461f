import { type ComponentType, lazy } from 'react';

const failures = new Set<() => void>();

/** As `lazyComponent`, but the `Suspense` around it waits with it. */
export function suspendingComponent<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> {
  const start = () =>
    lazy(async () => {
      try {
        return { default: (await load())[name] as ComponentType<object> };
      } catch (error) {
        failures.add(() => {
          current = start();
        });
        throw error;
      }
    });
  let current = start();
  return (props) => {
    const Component = current;
    return <Component {...props} />;
  };
}

/** What could not be loaded is tried again when it is next shown. To be called once the failure is on the screen. */
export function forgetFailures() {
  for (const forget of failures) forget();
  failures.clear();
}
