import type { ReactNode } from 'react';
import { NavHeader } from '@/ui/headers/NavHeader';
import { LogoBgScreenBox } from '@/ui/layout/LogoBgScreenBox';
import { SplashRelease } from '../frame/SplashRelease';

/** Stands in place of the whole app. */
export const Notice = ({ children }: { children: ReactNode }) => (
  <LogoBgScreenBox logoPosition="middle" colorMode="light">
    <SplashRelease />
    <NavHeader logo transparent />
    {children}
  </LogoBgScreenBox>
);
