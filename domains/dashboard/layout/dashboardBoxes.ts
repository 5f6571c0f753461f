import { Pressable } from 'react-native';
import styled from 'styled-components/native';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import type { BoxStyleProps } from '@/ui/layout/BoxStyle';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { AbsoluteFillStyle, CardStyle } from '@/ui/layout/styleFragments';

// The boxes from which the dashboard is built.

/** Lies behind the status bar of an iPhone. */
export const IOSScreenBox = styled(ScreenBox).attrs({ colorMode: 'light', insetTopEnabled: true })`
  ${AbsoluteFillStyle}
`;

/** Holds the banners, above `DisabledOverlay`: they can be tapped while the rest is blocked. */
export const BannerContainer = styled(Box).attrs({ zIndex: 2 })``;

/** Catches the taps on a blocked dashboard. */
export const DisabledOverlay = styled(Pressable).attrs({ accessible: false, tabIndex: -1 })`
  ${AbsoluteFillStyle}
  z-index: 1;
`;

/** Holds the balance card, over which the lists scroll. */
export const FixedBalanceCardBox = styled(AnimatedBox)`
  position: absolute;
  width: 100%;
`;

/** Heads each list. Its shadow falls on the balance card. */
export const FlashListHeader = styled(Box).attrs<BoxStyleProps>({ colorMode: 'light' })`
  ${CardStyle}
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.white};
  box-shadow: 0 -6px 6px ${({ theme }) => theme.colors.black}0D;
`;

/** Stays at the top while a list scrolls. */
export const AnimatedHeaderBox = styled(AnimatedBox)`
  z-index: 2;
  position: absolute;
  width: 100%;
  overflow: hidden;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.lightGrey};
`;

/** Lets an iPhone's list shine through the sticky header. */
export const BoxWithOpacityContainer = styled(Box)`
  background-color: ${({ theme }) => theme.colors.medOpacity.white};
`;
