import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { noFocusRing } from '@/ui/controls/focusRing';
import { useNextStep } from '@/ui/hooks/useNextStep';
import { RefreshControl } from '@/ui/layout/RefreshControl';
import { LogoImage } from './LogoImage';
import { ScrollBlock } from './ScrollBlock';

interface DetailsContainerProps {
  onRefresh: () => void;
  /** Missing for a Varbo Anywhere purchase, which isn't tied to a shop. */
  logoUrl?: string;
  isLoading: boolean;
  isAutoBillingScreen: boolean;
  isCrowded: boolean;
  /** Changes whenever the page shows something else, such as the next step. The page then scrolls to its top. */
  view: string;
  banner: ReactNode;
  children: ReactNode;
}

/** The part of the page that scrolls: the banner, the logo and the step. */
export function DetailsContainer({
  onRefresh,
  logoUrl,
  isLoading,
  isAutoBillingScreen,
  isCrowded,
  view,
  banner,
  children,
}: DetailsContainerProps) {
  const scroll = useRef<ComponentRef<typeof ScrollBlock>>(null);
  // Moves the focus to the top. If it stayed on the button, a second press would answer the next step unread.
  const top = useNextStep(view, { preventScroll: true });

  // biome-ignore lint/correctness/useExhaustiveDependencies: it scrolls up for each new view.
  useEffect(() => scroll.current?.scrollTo({ y: 0, animated: false }), [view]);

  return (
    <ScrollBlock
      ref={scroll}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      accessible={false}
      testID="merchant-scrollblock"
    >
      <View ref={top} tabIndex={-1} collapsable={false} style={CONTENT}>
        {banner}
        {!isAutoBillingScreen && (
          <LogoImage isLoading={isLoading} isCrowded={isCrowded} retailerImageUrl={logoUrl} />
        )}
        {children}
      </View>
    </ScrollBlock>
  );
}

const CONTENT = { ...noFocusRing, flexGrow: 1 };
