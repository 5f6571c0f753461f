import { type ReactNode, useState } from 'react';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { ECJContext } from './ECJContext';
import { useDrawer } from './useDrawer';

interface Opening {
  count: number;
  params: ECJParams | null;
}

/** Holds the drawer in which a purchase is set up. It lies over every screen. */
export function ECJBottomDrawerProvider({ children }: { children: ReactNode }) {
  const [{ count, params }, setOpening] = useState<Opening>({ count: 0, params: null });

  // Each opening gets a new drawer. If the last drawer is still closing, the new one replaces it.
  const setECJParams = (next: ECJParams) => setOpening((last) => ({ count: last.count + 1, params: next }));
  const closed = () => setOpening((last) => (last.count === count ? { count, params: null } : last));
  const Drawer = useDrawer(params !== null, closed);

  return (
    <ECJContext value={{ params, setECJParams }}>
      {children}
      {params && Drawer && <Drawer key={count} params={params} onClosed={closed} />}
    </ECJContext>
  );
}
