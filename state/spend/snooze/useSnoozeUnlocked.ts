import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { customerHasMadeAPurchaseSelector } from '@/state/customer/purchaseSelectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { isSnoozeRCASignedSelector } from './selectors';
import { useSnoozeConfig } from './useSnoozeConfig';

/** Whether to offer snoozing to a customer who still has to sign the credit agreement for it. */
export function useSnoozeUnlocked() {
  const isOffered = useLDFlag(BooleanFlag.SNOOZE_UNLOCKED_ENABLED) === true;
  const config = useSnoozeConfig();
  const isSigned = useSelector(isSnoozeRCASignedSelector);
  const hasPurchase = useSelector(customerHasMadeAPurchaseSelector);
  const isLocked = isOffered && config?.snoozeEnabled === true && hasPurchase && !isSigned;
  return { showSnoozeUnlockedSetting: isLocked, showSnoozeUnlockedBanner: isLocked };
}
