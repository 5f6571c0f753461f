import type { SharedValue } from 'react-native-reanimated';
import { useCurrentStorefront } from '@/domains/storefront/currentStorefront';
import { StoresEnum } from '@/state/customer/types';
import { useWhen } from '@/ui/hooks/useWhen';
import { useToolTip } from '@/ui/overlays/tooltips/useToolTip';
import { useIsPast } from './useIsPast';

/** Removes the hint at the credit limit once the customer scrolls or opens the in-store tab: they have seen it. */
export function useHintEnd(scrollY: SharedValue<number>) {
  const { removeToolTip } = useToolTip();
  const isInStore = useCurrentStorefront() === StoresEnum.INSTORE;
  const hasGoneOn = useIsPast(scrollY, 0) || isInStore;

  useWhen(hasGoneOn, () => removeToolTip({ label: 'credit-limit', markAsSeen: true }));
}
