import { type ComponentType, lazy } from 'react';

const failures = new Set<() => void>();

/** Like `lazyComponent`, but the `Suspense` around it shows that it is loading. After `preload` it shows at once. */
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

  /** A failure does no harm: the module is loaded again when the component is shown. */
  const preload = async () => {
    const module = await load().catch(() => undefined);
    // Not if the component shows already: React would take `module[name]` for a different one and reset its state.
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

/** Lets components that failed to load try again when next shown. Call it once the failure is on the screen. */
export function forgetFailures() {
  for (const forget of failures) forget();
  failures.clear();
}
