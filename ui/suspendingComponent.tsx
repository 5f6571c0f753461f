import { type ComponentType, lazy } from 'react';

const failures = new Set<() => void>();

/** As `lazyComponent`, but the `Suspense` around it waits with it. After `preload` nothing waits. */
export function suspendingComponent<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
): ComponentType<Props> & { preload: () => Promise<void> } {
  let isWanted = false;
  const start = (): ComponentType<Props> =>
    lazy(async () => {
      isWanted = true;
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

  /** What fails here is tried again when it is shown. */
  const preload = async () => {
    const module = await load().catch(() => undefined);
    // On the screen it would be taken for another component, and begin anew.
    if (module && !isWanted) current = module[name];
  };
  return Object.assign(
    (props: Props) => {
      const Component = current;
      return <Component {...props} />;
    },
    { preload },
  );
}

/** What could not be loaded is tried again when it is next shown. To be called once the failure is on the screen. */
export function forgetFailures() {
  for (const forget of failures) forget();
  failures.clear();
}
