import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { customerHasMadeAPurchaseSelector } from '@/state/customer/purchaseSelectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { isSnoozeEnabledSelector, isSnoozeRCASignedSelector } from './selectors';

/** Whether a customer who can't snooze payments yet is told how to. */
export function useSnoozeUnlocked() {
  const isOffered = useLDFlag(BooleanFlag.SNOOZE_UNLOCKED_ENABLED) === true;
  const isEnabled = useSelector(isSnoozeEnabledSelector) === true;
  const hasPurchase = useSelector(customerHasMadeAPurchaseSelector);
  const isSigned = useSelector(isSnoozeRCASignedSelector) === true;
  const isLocked = isOffered && isEnabled && hasPurchase && !isSigned;
  return { showSnoozeUnlockedSetting: isLocked, showSnoozeUnlockedBanner: isLocked };
}
