import { type ReactNode, useState } from 'react';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { lazyComponent } from '@/shared/ui/lazyComponent';
import { ECJContext } from './ECJContext';
import { loadDrawer } from './loadDrawer';

const ECJDrawer = lazyComponent(loadDrawer, 'ECJDrawer');

/** Holds the drawer in which a purchase is set up. It lies over every screen. */
export function ECJBottomDrawerProvider({ children }: { children: ReactNode }) {
  const [{ count, params }, setOpening] = useState<Opening>({ count: 0, params: null });

  // Each opening has a drawer of its own: one that comes while the last is closing takes its place.
  const setECJParams = (next: ECJParams) => setOpening((last) => ({ count: last.count + 1, params: next }));
  const closed = () => setOpening((last) => (last.count === count ? { count, params: null } : last));

  return (
    <ECJContext value={{ params, setECJParams }}>
      {children}
      {params && <ECJDrawer key={count} params={params} onClosed={closed} />}
    </ECJContext>
  );
}

interface Opening {
  count: number;
  params: ECJParams | null;
}
