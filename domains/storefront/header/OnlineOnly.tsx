import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { StoresEnum } from '@/state/customer/types';
import { useCurrentStorefrontSoon } from '../currentStorefront';
import { FadingBox } from '../FadingBox';

interface OnlineOnlyProps {
  style: ViewStyle;
  /** Added to `style` while the in-store tab is in front. */
  away: ViewStyle;
  children: ReactNode;
}

/** Fades its content out while the in-store tab is in front, without rendering the content again. */
export function OnlineOnly({ style, away, children }: OnlineOnlyProps) {
  const isOnline = useCurrentStorefrontSoon() === StoresEnum.ONLINE;
  return (
    <FadingBox shown={isOnline} style={isOnline ? style : { ...style, ...away }}>
      {children}
    </FadingBox>
  );
}
