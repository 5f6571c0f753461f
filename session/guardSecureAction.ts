import type { SecureAction } from '@/state/settings/types';
import { SecureActionStore } from './secureActions';

/** Comes back once the customer may go on, and fails when the device doesn't recognise them. */
export async function guardSecureAction(action: SecureAction) {
  const isSecured = await SecureActionStore.isActionSecured(action);
  if (isSecured) await SecureActionStore.authenticate();
}
