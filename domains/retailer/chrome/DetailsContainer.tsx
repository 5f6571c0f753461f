import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { type HostInstance, Platform, View } from 'react-native';
import { noFocusRing } from '@/shared/ui/controls/focusRing';
import { Box } from '@/shared/ui/layout/Box';
import { RefreshControl } from '@/shared/ui/layout/RefreshControl';
import { LogoImage } from './LogoImage';
import { ScrollBlock } from './ScrollBlock';

interface DetailsContainerProps {
  onRefresh: () => void;
  /** Missing for a purchase anywhere. */
  logoUrl?: string;
  isLoading: boolean;
  isAutoBillingScreen: boolean;
  /** What the customer sees of the purchase. Each begins at its top. */
  view: string;
  banner: ReactNode;
  children: ReactNode;
}

/** The part of the page that scrolls: what there is to know at once, the logo, and below it the step. */
export function DetailsContainer({
  onRefresh,
  logoUrl,
  isLoading,
  isAutoBillingScreen,
  view,
  banner,
  children,
}: DetailsContainerProps) {
  const scroll = useRef<ComponentRef<typeof ScrollBlock>>(null);
  const top = useRef<HostInstance>(null);

  // The keyboard goes along: on the same button, a second press would answer the next step unread.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the view is what moves it.
  useEffect(() => {
    if (Platform.OS === 'web') (top.current as HTMLElement | null)?.focus({ preventScroll: true });
    scroll.current?.scrollTo({ y: 0, animated: false });
  }, [view]);

  return (
    <ScrollBlock
      ref={scroll}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      accessible={false}
      testID="merchant-scrollblock"
    >
      <View ref={top} tabIndex={-1} style={CONTENT}>
        {banner}
        {!isAutoBillingScreen && (
          <Box centered pt="l" testID="logo-image">
            <LogoImage isLoading={isLoading} retailerImageUrl={logoUrl} />
          </Box>
        )}
        {children}
      </View>
    </ScrollBlock>
  );
}

const CONTENT = { ...noFocusRing, flexGrow: 1 };
