import type { SecureAction } from '@/state/settings/types';
import { SecureActionStore } from './secureActions';

/** Asks for the device's biometric check where the action is secured. Fails if the check isn't passed. */
export async function guardSecureAction(action: SecureAction) {
  const isSecured = await SecureActionStore.isActionSecured(action);
  if (isSecured) await SecureActionStore.authenticate();
}
