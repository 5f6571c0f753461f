import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { usePushProv } from '@/domains/card/wallet/usePushProv';
import { newDebitCardDueSelector } from '@/state/customer/selectors';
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
 * What the dashboard does besides drawing itself. It is a component of its own so that its updates don't draw the
 * whole screen again. Dialogs and screens that open by themselves come one at a time, and only while the dashboard is
 * in front.
 */
export function DashboardBehaviour() {
  useInitialRoute();
  useRefetch();
  useBankEvents();
  useNews();

  const { isVisible } = useModal();
  const isCovered = useIsCovered() || isVisible;
  const isInFront = useIsFocused() && !isCovered;
  // Waits a moment: a link, or the choice of a passcode, may still open its screen over the dashboard.
  const isSettled = useIsSettled(isInFront, true);
  const isFree = isInFront && isSettled;
  const isSuggestionDone = useBiometricsSuggestion(isFree);
  const isTurnOfOthers = isFree && isSuggestionDone;
  usePushProv({ mayWelcome: isTurnOfOthers });
  const isCardDue = useSelector(newDebitCardDueSelector);
  useUnmatchedRefunds(isTurnOfOthers && !isCardDue);

  const [hasSheet, setHasSheet] = useState(false);
  if (isTurnOfOthers && !hasSheet) setHasSheet(true);
  return hasSheet && <LinkCardBottomSheet />;
}
