import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { hasSignedAnyRcaSelector } from '@/state/spend/agreements/selectors';
import { useScreenBackButton } from '@/ui/hooks/useScreenBackButton';
import { useWhen } from '@/ui/hooks/useWhen';

/** Leaves the agreement, only once: as soon as the customer has signed, or when they turn back. */
export function useOutcome() {
  const { goBack } = useNavigation();
  const { runWhenDone } = useRouteParams<'RCAAgreementTerms'>();
  const hasSigned = useSelector(hasSignedAnyRcaSelector);
  const isInFront = useIsFocused();
  const isDone = useRef(false);

  const leave = (isSigned: boolean) => {
    if (isDone.current) return;
    isDone.current = true;
    if (runWhenDone) runWhenDone(isSigned);
    else goBack();
  };

  useWhen(hasSigned && isInFront, () => leave(true));

  const turnBack = () => leave(false);
  useScreenBackButton(() => {
    turnBack();
    return true;
  });

  return { hasSigned, turnBack };
}
