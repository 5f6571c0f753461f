import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { StoresEnum } from '@/state/customer/types';
import { useCurrentStorefrontSoon } from '../currentStorefront';
import { FadingBox } from '../FadingBox';

interface OnlineOnlyProps {
  style: ViewStyle;
  /** Laid over the style while the other tab is in front. */
  away: ViewStyle;
  children: ReactNode;
}

/** Makes way while the in-store tab is in front. Its content isn't drawn anew for that. */
export function OnlineOnly({ style, away, children }: OnlineOnlyProps) {
  const isOnline = useCurrentStorefrontSoon() === StoresEnum.ONLINE;
  return (
    <FadingBox shown={isOnline} style={isOnline ? style : { ...style, ...away }}>
      {children}
    </FadingBox>
  );
}
