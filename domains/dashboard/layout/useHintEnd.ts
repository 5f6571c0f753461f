import { useEffect, useEffectEvent, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useCurrentStorefront } from '@/domains/storefront/currentStorefront';
import { useToolTip } from '@/shared/ui/overlays/tooltips/useToolTip';
import { StoresEnum } from '@/state/customer/types';

/** The hint at the credit limit has been seen by whoever goes on to the shops. */
export function useHintEnd(scrollY: SharedValue<number>) {
  const { removeToolTip } = useToolTip();
  const [isScrolled, setScrolled] = useState(false);
  const isInStore = useCurrentStorefront() === StoresEnum.INSTORE;
  const hasGoneOn = isScrolled || isInStore;

  useAnimatedReaction(
    () => scrollY.get() > 0,
    (scrolled, before) => {
      if (scrolled !== (before ?? false)) scheduleOnRN(setScrolled, scrolled);
    },
  );

  const remove = useEffectEvent(() => removeToolTip({ label: 'credit-limit', markAsSeen: true }));
  useEffect(() => {
    if (hasGoneOn) remove();
  }, [hasGoneOn]);
}
