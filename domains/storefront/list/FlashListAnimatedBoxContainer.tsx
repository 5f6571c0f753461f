import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { StoresEnum } from '@/state/customer/types';
import { AbsoluteFillStyle } from '@/ui/layout/styleFragments';
import { useCurrentStorefrontSoon } from '../currentStorefront';
import { FadingBox } from '../FadingBox';

interface FlashListAnimatedBoxContainerProps {
  /** The tab whose list it holds. */
  storefront: StoresEnum;
  children: ReactNode;
}

/** Holds the list of one tab. The in-store list lies on top and fades, so the online list beneath needs no fade. */
export function FlashListAnimatedBoxContainer({ storefront, children }: FlashListAnimatedBoxContainerProps) {
  const shown = useCurrentStorefrontSoon() === storefront;
  const isOnTop = storefront === StoresEnum.INSTORE;
  const atOnce = { transitionTimingFunction: shown ? 'step-start' : 'step-end' } as const;
  return (
    <Layer
      shown={shown}
      style={isOnTop ? undefined : atOnce}
      testID={isOnTop ? 'storefront-in-store' : 'storefront-online'}
    >
      {children}
    </Layer>
  );
}

/** Only the rows have a background, so that the balance card behind the list shows above the first row. */
const Layer = styled(FadingBox)`
  ${AbsoluteFillStyle}
`;
