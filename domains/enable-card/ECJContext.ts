import { createContext } from 'react';
import type { ECJParams } from '@/shared/domain/ecjParams';

interface ECJDrawer {
  /** Null while the drawer is closed. */
  params: ECJParams | null;
  /** Opens the drawer. */
  setECJParams: (params: ECJParams) => void;
}

/** The drawer in which a purchase is set up. Null outside of `ECJBottomDrawerProvider`. */
export const ECJContext = createContext<ECJDrawer | null>(null);
