import type { ComponentType } from 'react';
import { Box } from '@/shared/ui/layout/Box';
import { lazyComponent } from '@/shared/ui/lazyComponent';

/** A module that holds a screen and nothing else. */
type ScreenModule = Record<string, ComponentType<never>>;

/** The screen of a module that is loaded when it is first shown. */
export const lazyScreen = (load: () => Promise<ScreenModule>): ComponentType<object> =>
  lazyComponent(load as () => Promise<Record<string, ComponentType>>, <Box expanded colorMode="light" />);
