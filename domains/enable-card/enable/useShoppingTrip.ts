import { useRef } from 'react';
import { useStore } from 'react-redux';
import { isDeviceCheckOpen } from '@/domains/card/reveal/deviceCheck';
import { globalLoaderSelector } from '@/state/globalLoader';
import type { RootState } from '@/state/rootState';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';

interface ShoppingTrip {
  onLeave?: () => void;
  onReturn: () => void;
}

/**
 * Tells when the customer goes to another app, and when they are back. The device's check before the card is shown, and
 * the wallet to which the card is added, can also come in front of the app, but don't count.
 */
export function useShoppingTrip({ onLeave, onReturn }: ShoppingTrip) {
  const { getState } = useStore<RootState>();
  const hasLeft = useRef(false);

  useBackgroundState(
    () => {
      if (hasLeft.current) onReturn();
      hasLeft.current = false;
    },
    () => {
      const isWalletOpen = globalLoaderSelector(getState());
      if (isDeviceCheckOpen() || isWalletOpen) return;
      hasLeft.current = true;
      onLeave?.();
    },
  );
}
