import { ddInfo } from '@/services/logging';
import { guardSecureAction } from '@/session/guardSecureAction';
import { SecureActionStore } from '@/session/secureActions';
import { SecureAction } from '@/state/settings/types';

let isOpen = false;

/** A PIN covers the app as if the customer had left it. */
export const isDeviceCheckOpen = () => isOpen;

/** Whether the card may be shown. Customers who have chosen so are asked. `source` names a refusal in the log. */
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

/** Whether the card may be shown to a customer who hasn't asked for it. Nobody is asked for anything then. */
export async function isShownFreely(): Promise<boolean> {
  try {
    return !(await SecureActionStore.isActionSecured(SecureAction.SHOW_CARD));
  } catch {
    return false;
  }
}
