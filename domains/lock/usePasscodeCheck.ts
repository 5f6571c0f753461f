import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { announce } from '@/platform/screenReader';
import { toast } from '@/shared/device/toast';
import { useRequestState } from '@/shared/store/useRequestState';
import { checkPasscode } from '@/state/auth/actions';
import { authIsPasscodeMatchSelector, authRestoreErrorSelector } from '@/state/auth/selectors';
import { messages } from './messages';
import { PASSCODE_LENGTH } from './passcodeLength';
import { startUnlockTimer } from './startUnlockTimer';
import { useNextFrame } from './useNextFrame';
import { useRoom } from './useRoom';

/** Checks each passcode as soon as it is complete, and counts those that are wrong. */
export function usePasscodeCheck() {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const check = useRequestState(checkPasscode.loadingKey);
  const isMatch = useSelector(authIsPasscodeMatchSelector);
  const restoreError = useSelector(authRestoreErrorSelector);
  const room = useRoom();
  const [passcode, setPasscode] = useState('');
  const [misses, setMisses] = useState(0);
  const isComplete = passcode.length === PASSCODE_LENGTH;

  useNextFrame(isComplete, () => {
    startUnlockTimer();
    dispatch(checkPasscode.start({ passcodeAttempt: passcode, attemptNumber: misses + 1 }));
  });

  // A passcode that couldn't be checked counts as wrong. After a match the dots stay filled until the app opens.
  useNextFrame(check.error || (check.success && !isMatch), () => {
    setPasscode('');
    setMisses(misses + 1);
    impactAsync(ImpactFeedbackStyle.Light);
    announce(formatMessage(messages.incorrect));
    if (misses > 0 && room.forToast) toast.error(formatMessage(messages.incorrect));
  });

  // The passcode was right, but the session couldn't be restored: the customer types it again.
  useNextFrame(restoreError !== undefined, () => {
    setPasscode('');
    setMisses(0);
  });

  return {
    enteredLength: passcode.length,
    isComplete,
    misses,
    error: misses > 0 ? messages.incorrect : restoreError,
    enterDigit: (digit: number) => {
      toast.hide();
      setPasscode((entered) => (entered.length < PASSCODE_LENGTH ? entered + digit : entered));
    },
    removeDigit: () => setPasscode((entered) => entered.slice(0, -1)),
  };
}
