import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { useCurrentStorefront } from '@/domains/storefront/currentStorefront';
import { customerAvailableToSpendSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { useWhen } from '@/ui/hooks/useWhen';
import { useToolTipDispatch } from '@/ui/overlays/tooltips/toolTipContexts';
import { Actions } from '@/ui/overlays/tooltips/toolTipState';
import { useToolTip } from '@/ui/overlays/tooltips/useToolTip';
import { useIsPast } from './useIsPast';

/**
 * The hint at the credit limit is for customers who can spend something. It shows only where they see the limit: neither
 * over another screen nor over the shops. Once they scroll or open the in-store tab, they have seen it.
 */
export function useHint(scrollY: SharedValue<number>) {
  const dispatchToToolTips = useToolTipDispatch();
  const { removeToolTip } = useToolTip();
  const available = useSelector(customerAvailableToSpendSelector);
  const isInStore = useCurrentStorefront() === StoresEnum.INSTORE;
  const isScrolled = useIsPast(scrollY, 0);
  const isInFront = useIsFocused();

  const enabled = isInFront && !isScrolled && available !== undefined && available > 0;
  useEffect(
    () => dispatchToToolTips({ type: Actions.SET_ENABLED, payload: { enabled } }),
    [dispatchToToolTips, enabled],
  );

  useWhen(isScrolled || isInStore, () => removeToolTip({ label: 'credit-limit', markAsSeen: true }));
}
