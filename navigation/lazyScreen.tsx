import { type ComponentType, lazy, Suspense } from 'react';
import { Box } from '@/shared/ui/layout/Box';

/** A module that holds a screen and nothing else. */
type ScreenModule = Record<string, ComponentType<never>>;

/** The screen of a module that is loaded when it is first shown. */
export function lazyScreen(load: () => Promise<ScreenModule>): ComponentType<object> {
  const Screen = lazy(async () => {
    const [screen] = Object.values(await load());
    return { default: screen as ComponentType<object> };
  });
  return (props) => (
    <Suspense fallback={<Box expanded colorMode="light" />}>
      <Screen {...props} />
    </Suspense>
  );
}
