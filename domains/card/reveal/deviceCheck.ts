import { ddInfo } from '@/services/logging';
import { guardSecureAction } from '@/session/guardSecureAction';
import { SecureActionStore } from '@/session/secureActions';
import { SecureAction } from '@/state/settings/types';

let isOpen = false;

/**
 * Whether the device's check is on the screen. If it asks for a PIN, the app seems to be in the background, but
 * the customer hasn't left it.
 */
export const isDeviceCheckOpen = () => isOpen;

/** Whether the card may be shown, after the biometric check if one is set. A refusal is logged with `source`. */
export async function passDeviceCheck(source: string): Promise<boolean> {
  isOpen = true;
  try {
    await guardSecureAction(SecureAction.SHOW_CARD);
    return true;
  } catch (error) {
    const reason = error instanceof Error ? error.message : error;
    ddInfo(`${source}: secure action guard failed with: ${reason}`, { feature: SecureAction.SHOW_CARD });
    return false;
  } finally {
    isOpen = false;
  }
}

/** Whether the card may be shown without the device's biometric check. Never starts that check. */
export async function isShownFreely(): Promise<boolean> {
  try {
    return !(await SecureActionStore.isActionSecured(SecureAction.SHOW_CARD));
  } catch {
    return false;
  }
}
