import { BooleanFlag } from '@/services/flags/flagKeys';
import { useLDFlag } from '@/state/flags/useLDFlag';

/** Whether instalments of several purchases can be paid from here. */
export function usePayOffered(): boolean {
  const isOn = useLDFlag(BooleanFlag.UPCOMING_SCREEN_PAY_NOW);
  const has3ds = useLDFlag(BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE);
  return isOn === true && has3ds === true;
}
