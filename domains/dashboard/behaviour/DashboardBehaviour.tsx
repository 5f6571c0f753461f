import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { usePushProv } from '@/domains/card/wallet/usePushProv';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { useModal } from '@/ui/overlays/ModalProvider';
import { LinkCardBottomSheet } from '../modals/LinkCardBottomSheet';
import { useBankEvents } from './useBankEvents';
import { useBiometricsSuggestion } from './useBiometricsSuggestion';
import { useInitialRoute } from './useInitialRoute';
import { useNews } from './useNews';
import { useRefetch } from './useRefetch';
import { useUnmatchedRefunds } from './useUnmatchedRefunds';

/**
 * What the dashboard does beside showing itself. Nothing of this draws the screen anew. What it brings up by itself comes
 * one thing at a time, and never while the customer is elsewhere.
 */
export function DashboardBehaviour() {
  useInitialRoute();
  useRefetch();
  useBankEvents();
  useNews();

  const { isVisible } = useModal();
  const isCovered = useIsCovered() || isVisible;
  const isInFront = useIsFocused() && !isCovered;
  // A link, or the choice of a passcode, opens its screen a moment after the dashboard has come to the front.
  const isSettled = useIsSettled(isInFront, true);
  const isFree = isInFront && isSettled;
  const isSuggestionDone = useBiometricsSuggestion(isFree);
  const isTurnOfOthers = isFree && isSuggestionDone;
  usePushProv({ mayWelcome: isTurnOfOthers });
  useUnmatchedRefunds(isTurnOfOthers);

  const [hasSheet, setHasSheet] = useState(false);
  if (isTurnOfOthers && !hasSheet) setHasSheet(true);
  return hasSheet && <LinkCardBottomSheet />;
}
