import type { ReactNode } from 'react';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import type { PurchaseDefault } from './usePurchaseDefault';

interface PurchaseDefaultPageProps extends Pick<PurchaseDefault, 'isKnown' | 'isLoading' | 'retry'> {
  children: ReactNode;
}

/** The page of a purchase setting. It shows nothing to choose before the saved setting is known. */
export function PurchaseDefaultPage({ isKnown, isLoading, retry, children }: PurchaseDefaultPageProps) {
  if (isLoading) return <LoadingIndicator fullscreen colorMode="light" testID="loading-overlay" />;
  if (!isKnown) return <LoadFailure fullscreen onRetry={retry} />;
  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox p="m" insetBottomEnabled>
        {children}
      </ScrollableBox>
    </ScreenBox>
  );
}
